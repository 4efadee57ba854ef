/*
 * Works out why a general can't be chosen in the current list and draws the reason on his
 * portrait. The state depends on the global purpose of the list, so the same general can have
 * different states in different lists.
 */
#include "ui/warrior_looks.h"

#include <map>

#include "app/CommonTool.h"
#include "app/combat_property.h"
#include "data/WarriorHelper.h"
#include "data/warrior_lists.h"
#include "ui/UIBase.h"

WarriorState stateInRoster(const CLS_WarriorInfo& warrior) {
  const float troops = Util::GetCombatProperty(int(EPassiveType::兵力), warrior.CombatProperty);
  switch (UIDataManager::CurrentWarrioDataSyste) {
    case WarriorPackType::StartWarSystem:
      // With room for 500 troops, a general who has 450 is short of forces.
      return troops > float(warrior.CurrentHp) ? WarriorState::ForcesInsufficient : WarriorState::Normal;
    case WarriorPackType::RecruitSystem:
      // Only an exact match counts as full.
      return troops == float(warrior.CurrentHp) ? WarriorState::ForcesMax : WarriorState::Normal;
    case WarriorPackType::Market: return warrior.Lock ? WarriorState::Lock : WarriorState::Normal;
    default: return WarriorState::Normal;
  }
}

void WarriorStateMarks::show(WarriorState state) const {
  struct Look {
    const char* text;
    bool ring;
  };
  using enum WarriorState;
  static const std::map<WarriorState, Look> looks{
      {Normal, {"", false}},        {ForcesInsufficient, {"LangIns20190522_001", false}},
      {War, {"出征", true}},        {ForcesMax, {"兵力已满", false}},
      {Lock, {"已上锁", false}},    {LockSynthet, {"锁定", true}},
      {NoSyn, {"不可合成", false}}, {NoEvolve, {"不可进化", false}},
  };
  const auto look = looks.find(state);
  // States without an entry, such as Shelves or Recruit, leave the marks as the previous call set
  // them.
  if (look == looks.end()) return;
  UIBase::ChangeSpriteToGray(*picture, state != Normal);
  CommonTool::SetString(*text, look->second.text);
  text.setActive(state != Normal);
  background.setActive(state != Normal);
  ring.setActive(look->second.ring);
}

void WarriorHelper::DoCheckInArmy(const CLS_WarriorInfo& warrior, const Image& inArmy, const Image& inDefend, bool show) {
  inArmy.setActive(show && CheckIsInArmy(warrior));
  // The army takes precedence, so a general who is in both places gets only the army mark.
  inDefend.setActive(show && warrior.InExileDef && !CheckIsInArmy(warrior));
}
