#pragma once
// Rules for the server's rankings.
#include "protocol/core/WarriorRecords.h"
#include "protocol/social/Top.h"

namespace rules {

// Returns the type of equipment that a ranking compares, such as helmets. `type` must be a ranking of equipment.
inline EEquipType rankedSlot(ETopType type) {
  switch (type) {
    case ETopType::装备武将衣服: return EEquipType::武将铠甲;
    case ETopType::装备武将头盔: return EEquipType::武将头盔;
    case ETopType::装备武将鞋子: return EEquipType::武将战靴;
    default: return EEquipType::武将武器;
  }
}

// Returns the strength with which equipment enters its ranking.
inline std::int64_t equipPower(const CLS_EquipInfo& equip) {
  using enum EPassiveType;
  static constexpr std::pair<EPassiveType, float> weights[]{
      {兵力, 1},     {攻击, 25},    {防御, 25},    {谋略, 25},    {攻城, 25},    {出场怒气, 25}, {怒气恢复, 100}, {命中, 0.25f},
      {抵抗, 0.25f}, {暴击, 0.25f}, {韧性, 0.25f}, {破击, 0.25f}, {格挡, 0.25f}, {暴伤, 0.5f},   {格免, 0.5f}};
  float power = 0;
  for (const auto& [attribute, weight] : weights) power += equip.CombatProperty.get(std::int32_t(attribute)) * weight;
  return std::int64_t(power);
}

}  // namespace rules
