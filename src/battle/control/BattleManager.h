#pragma once
// The running battle. There is one at a time, from the server's answer until the player leaves the settlement: Instance is
// none outside of it. README.md tells how it goes.
#include <array>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "battle/control/BattleArmyData.h"
#include "battle/control/BattleEvents.h"
#include "battle/control/BattleInitData.h"
#include "battle/control/BattleTime.h"
#include "battle/control/Citadels.h"
#include "battle/control/FightLog.h"
#include "battle/control/PvXManager.h"
#include "battle/control/SyncManager.h"
#include "battle/units/BuffManager.h"
#include "battle/units/GlobalBuff.h"
#include "battle/view/BattleCameraSys.h"
#include "battle/view/EffectManager.h"
#include "engine/component.h"
#include "engine/signal.h"

class Gesture;
struct ConfigStage;

struct BattleInfo {                                              // the facts of the battle
  static constexpr int gMainPosNum = 6;                          // positions from here on are reserves
  const ConfigStage* stage = nullptr;                            // none against another player's generals
  int gCityHPSpeed = 1;                                          // the most that a hit takes from a camp
  Battle::ADCampType gUserADCampType = Battle::ADCampType::Act;  // this player's side
};

class BattleManager : public Behaviour {
public:
  static inline Ref<BattleManager> Instance;
  static inline int gMapId = 0;  // the floor or level that the player chose

  // --- entering
  static void EnterBattleScene(Battle::BattleType type, BattleInitData data);
  static void EnterBattleSceneNPC(Battle::BattleType type, BattleInitData data);  // at normal speed only
  static void EnterBattleScenePVP(Battle::BattleType type, BattleInitData data);
  static void EnterBattleSceneTeaching(Battle::BattleType type, BattleInitData data);

  BattleInitData mInitData;
  BattleInfo gBattleInfo;
  Battle::BattleType GetBattleType() const { return mBattleType; }

  // --- its parts
  std::unique_ptr<PvXManager> gPvxCtr;
  BattleEvents mEvents;
  BuffManager BuffCtr;
  BattleTime TimeCtr;
  SyncManager SyncCtr;
  InspireBuff gInspire;
  FocusBuff gFocus;
  Citadels gCitadels;
  FightLog gFightLog;
  EffectManager EffectCtr;
  BattleCameraSys cameraSys;

  // --- the way it goes
  void GoBattleStart();  // once the scene stands
  void GoBattleIng();    // once the battle screen has opened, and both sides are ready
  void GoBattleEnd();
  Battle::BattleSceneState gBattleSceneState = Battle::BattleSceneState::None;
  bool IsBattleIng() const { return gBattleSceneState == Battle::BattleSceneState::BattleIng; }
  Signal<> mBattleOnUpdate, mBattleOnFixedUpdate;  // until it ends; not while it is paused

  bool gPause = false;
  void PauseGame(bool pause);  // all figures freeze, for a look at one of them
  void PauseGame();            // the armies stop, for a guide
  void ContinueGame();

  // --- its end
  bool mBattleEnd = false, mVictory = false;
  bool exitGame = false;  // the player gave up
  static constexpr char questionToLeave[] = "LangIns20190521_100";
  int HurtSoldier = 0;  // soldiers that the other side has lost
  void EndBattle(bool victory, bool report = true);
  void EndBattleMsg(bool victory);
  void settle(bool victory);  // the server's word; between players it may come while this client still fights
  void PassEnd();             // skipped: the stronger side wins
  static void ExitBattle();
  static void ReturnToCity();  // where a battle that is over still shows
  void Clear();

  // --- armies
  BattleArmyData* GetArmyData(Battle::BattleCamp camp) const { return armies_[camp == Battle::BattleCamp::CampYellow].get(); }
  BattleArmyData* GetSlefArmyData() const;  // this player's
  BattleArmyData* GetEnemyArmyData() const;
  bool isOwn(Battle::BattleCamp camp) const { return GetArmyData(camp) == GetSlefArmyData(); }
  BattleArmyData* GetfArmyDataByPUID(std::int64_t puid) const;
  void AddPlayerToCache(std::unique_ptr<BattleArmyData> army);

  std::vector<Ref<Formation>> mBlueFightingTroops, mYellowFightingTroops;  // on the field
  std::vector<Ref<Formation>>& FightingTroops(Battle::BattleCamp camp) {
    return camp == Battle::BattleCamp::CampYellow ? mYellowFightingTroops : mBlueFightingTroops;
  }
  const BattleArmyData::Groups& GetOwnFightingList() const { return GetSlefArmyData()->mSoldierGroupList; }
  const BattleArmyData::Groups& GetOwnVicegList() const { return GetSlefArmyData()->mViceToWarTemps; }
  Formation* GetFormationById(std::int64_t id, Battle::BattleCamp camp) const { return GetArmyData(camp)->FindFormation(id); }
  Formation* GetFormatonForMaxHP(Battle::BattleCamp camp) const;
  bool GetGeneralByPos(glm::vec3 pos, const Formation* but) const;  // somebody's general stands there
  int GetPowerNumByCamp(const Formation& src) const;

  void AutoCreateAllCamp() { gPvxCtr->CreateCampsToFiled(); }
  void AddArmyToFieldByType(Battle::BattleCamp camp);      // the next who waits
  void CreateSelfGeneral(std::int64_t id, glm::vec3 pos);  // reserves
  void CreateEnemyGeneral(std::int64_t id, glm::vec3 pos);
  void RemoveWarData(const Formation& ft);  // it has fallen
  Node* TryShowFormationBirthRange() { return gPvxCtr->ShowBirthRange(); }
  void HideFormationBirthRange() { EffectCtr.HideFormationBirthRange(); }
  Ref<Formation> mSefFormation;  // tapped last

  // --- camps
  CitadelData* GetCitadelDataByCamp(Battle::BattleCamp camp) { return gCitadels.of(camp); }  // may be none
  int GetArmyHP(Battle::BattleCamp camp) { return gCitadels.hp(camp); }
  int GetOwnArmyHP() { return GetArmyHP(Battle::BattleCamp::CampBlue); }
  int GetEnemyArmyHP() { return GetArmyHP(Battle::BattleCamp::CampYellow); }

protected:
  void onUpdate() override;
  void onFixedUpdate() override;
  void onDestroy() override;

private:
  Battle::BattleType mBattleType = Battle::BattleType::Null;
  std::array<std::unique_ptr<BattleArmyData>, 2> armies_;
  Ref<Gesture> mCamGesture;

  static void enter(Battle::BattleType type, BattleInitData data, std::unique_ptr<PvXManager> mode, bool canSpeedUp);
  void InitBattleData();
  void tellStory();
  bool running() const;
  void everyArmy(const std::function<void(Formation&)>& call);

  void CreatSceneConfig();
  void watchTaps();
  void InitCamera();

  void CheckEnd();
  void CheckEvent();
  bool attackerWins();

  void call(BattleArmyData& army, std::int64_t id, glm::vec3 pos);
  void OnAddFightScene(GroupInfo& group);
};

inline BattleManager& battle() { return *BattleManager::Instance; }
