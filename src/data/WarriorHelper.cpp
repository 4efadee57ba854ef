#include "data/WarriorHelper.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/warriors.h"

bool WarriorHelper::CheckIsInArmy(const CLS_WarriorInfo& warrior) {
  return warrior.InAffairs || warrior.InGrab || warrior.InBandits || warrior.InExileAtt;
}

std::optional<CLS_WarriorInfo> WarriorHelper::GenerateWarriorInfo(std::int32_t configId, EAwardType type) {
  const auto* row = ConfigUtil::mConfigWarriorData[configId];
  const auto* growth = ConfigUtil::mConfigWarriorStarData[configId];
  if (!row || !growth) return {};
  CLS_WarriorInfo warrior{.Id = 1,
                          .ConfigId = configId,
                          .Level = 1,
                          .MarkName = LanguageManager::GetTextByKey(row->Name),
                          .Binding = type == EAwardType::绑定武将,
                          .Satr = growth->StarLv};
  for (const auto skill : {row->NormalAttack, row->Skill, row->PassiveSkill1, row->PassiveSkill2})
    if (skill != 0) warrior.ListSkill.push_back({.SkillId = skill / 1000, .Level = 1});
  const auto attributes = growth->at(growth->StarLv);
  using enum EPassiveType;
  warrior.CombatProperty = {{int(攻击), float(attributes.Atk)},
                            {int(防御), float(attributes.Def)},
                            {int(谋略), float(attributes.Inte)},
                            {int(攻城), float(attributes.Break)},
                            {int(兵力), float(attributes.Army)}};
  return warrior;
}
