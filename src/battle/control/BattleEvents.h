#pragma once
// Reports the events of a battle: runs the passive skills that react to them, and notifies the screens.
#include "battle/control/battle_types.h"
#include "engine/object.h"

class BattleBuffInfo;
class Formation;
class SkillInfo;
struct CitadelData;
struct ConfigBuff;

// --- data of some events on the event bus
struct CampHpChange {  // a camp's HP have changed by `num`; data of the event UI_Battle_ArmyHp_Event
  Battle::BattleCamp camp;
  int num;
};
struct InspireStart {  // a side has used the buff Inspire; data of the event UI_Battle_OnInspireStart
  Battle::BattleCamp camp;
  int buffId;
};
struct SkillUse {  // an army has used a skill; data of the event Page_BattleUI_SkillLog
  Ref<Formation> army;
  const SkillInfo* skill;
};

class BattleEvents {
public:
  // --- hits

  // The first parameter is the army whose passive skills react. These skills may change the hit, so use the returned HurtInfo.
  HurtInfo OnFormation_Attack(Formation& src, Formation& target, HurtInfo hurt, const SkillInfo& skill) const;
  HurtInfo OnFormation_BeAttack(Formation& attacked, Formation& attacker, HurtInfo hurt, const SkillInfo& skill) const;
  HurtInfo OnFormation_Treatment(Formation& healer, Formation& healed, HurtInfo hurt) const;
  HurtInfo OnFormation_BeTreatment(Formation& healed, Formation& healer, HurtInfo hurt) const;
  void OnFormation_BeatTarget(Formation& killer, Formation& killed) const;
  void OnAttack_Formation(Formation& target) const;  // counts a hit on `target`

  // --- events of one army
  void OnCreated_OneArmy(Formation& ft) const;
  void OnFormation_Reborn(Formation& ft) const;
  // Runs passive skills that react to low HP, or to a number of attacks made or hits received.
  void OnPassiveCheck(Formation& ft) const;
  bool OnWarriorDeading(Formation& ft) const;  // false: the army doesn't fall yet, because a passive skill may revive it
  void OnFormation_Fial(Formation& fallen) const;
  void OnWarriorDeaded(Formation& ft) const;
  void OnDoSkilling_Fomation(Formation& ft, const SkillInfo& skill) const;
  // `num`: healing, or damage as a negative number. `src`: the attacker, or null.
  void OnChange_FormationHP(Formation& ft, Battle::AttackResultType type, int num, Formation* src) const;
  void OnChange_FormationMP(Formation& ft) const;
  void OnChange_FormationBuffs(Formation& ft) const;

  // --- the whole battle
  void OnReadyFinished_Battlefield() const;
  void OnBattleStarted() const;
  void OnChange_TentHP(CitadelData& citade, int num) const;
  void NewBuffed_Global(const ConfigBuff& buff) const;
  void BuffedEnd_Global() const;                    // the buff Inspire has ended: sends UI_Battle_OnInspire with an empty text
  void OnUseing_SkillBaging(int combatType) const;  // applies the buff `combatType`: GlobalBuff::Inspire or GlobalBuff::Focus
};
