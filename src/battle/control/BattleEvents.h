#pragma once
// What happens in a battle is told here. Passive skills answer it, and the screens hear of it.
#include "battle/control/battle_types.h"
#include "engine/object.h"

class BattleBuffInfo;
class Formation;
class SkillInfo;
struct CitadelData;
struct ConfigBuff;

// --- what goes with the events on the bus, beside Ref<Formation>
struct CampHpChange {  // UI_Battle_ArmyHp
  Battle::BattleCamp camp;
  int num;
};
struct InspireStart {  // UI_Battle_OnInspireStart
  Battle::BattleCamp camp;
  int buffId;
};
struct SkillUse {  // Page_BattleUI_SkillLog
  Ref<Formation> army;
  const SkillInfo* skill;
};

class BattleEvents {
public:
  // --- hits. Passive skills of the one who is named first may change them: the answer holds.
  HurtInfo OnFormation_Attack(Formation& src, Formation& target, HurtInfo hurt, const SkillInfo& skill) const;
  HurtInfo OnFormation_BeAttack(Formation& attacked, Formation& attacker, HurtInfo hurt, const SkillInfo& skill) const;
  HurtInfo OnFormation_Treatment(Formation& healer, Formation& healed, HurtInfo hurt) const;
  HurtInfo OnFormation_BeTreatment(Formation& healed, Formation& healer, HurtInfo hurt) const;
  void OnFormation_BeatTarget(Formation& killer, Formation& killed) const;
  void OnAttack_Formation(Formation& target) const;  // it was hit once more

  // --- an army's way
  void OnCreated_OneArmy(Formation& ft) const;
  void OnFormation_Reborn(Formation& ft) const;
  void OnPassiveCheck(Formation& ft) const;    // once a second, while it fights
  bool OnWarriorDeading(Formation& ft) const;  // false where a passive skill saves it
  void OnFormation_Fial(Formation& fallen) const;
  void OnWarriorDeaded(Formation& ft) const;
  void OnDoSkilling_Fomation(Formation& ft, const SkillInfo& skill) const;
  void OnChange_FormationHP(Formation& ft, Battle::AttackResultType type, int num,
                            Formation* src) const;  // num: below 0 for a loss
  void OnChange_FormationMP(Formation& ft) const;
  void OnChange_FormationBuffs(Formation& ft) const;

  // --- the whole battle
  void OnReadyFinished_Battlefield() const;
  void OnBattleStarted() const;
  void OnChange_TentHP(CitadelData& citade, int num) const;
  void NewBuffed_Global(const ConfigBuff& buff) const;
  void BuffedEnd_Global() const;                    // its text goes
  void OnUseing_SkillBaging(int combatType) const;  // an item of the whole side
};
