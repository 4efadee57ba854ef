#pragma once
// The running battle. There is one at a time, from the server's answer until the player leaves the settlement: Instance is
// none outside of it. README.md tells how it goes.
#include <array>
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "battle/control/BattleArmyData.h"
#include "battle/control/BattleEvents.h"
#include "battle/control/BattleInitData.h"
#include "battle/control/BattleTime.h"
#include "battle/control/CitadelData.h"
#include "battle/control/FightLog.h"
#include "battle/control/PvXManager.h"
#include "battle/units/BuffManager.h"
#include "battle/units/GlobalBuff.h"
#include "engine/component.h"
#include "engine/signal.h"

class Bartizan;
class BattleState;
class Gesture;
class SyncManager;
struct ConfigCityBOSS;
struct ConfigStage;

struct BattleInfo {            // the facts of the battle
  std::int64_t gPlayerID = 0;  // the first general of the line-up
  std::int64_t gBattleKey = 0;
  static constexpr int gMainPosNum = 6;  // positions from here on are reserves
  int gCityHPSpeed = 1;                  // the most that a hit takes from a camp
  const ConfigStage* stage = nullptr;    // none against another player's generals
  float gMaxBattleTime = 0;
  Battle::ADCampType gUserADCampType = Battle::ADCampType::Act;  // this player's side
};

struct GuideData {  // a step of the newcomer's first battle
  Battle::GuideType mType = Battle::GuideType::Null;
  std::string mTalk;
  bool mRun = false;
};

class BattleManager : public Component {
public:
  static inline Ref<BattleManager> Instance;

  // --- entering
  static void EnterBattleScene(Battle::BattleType type, BattleInitData data);
  static void EnterBattleSceneNPC(Battle::BattleType type, BattleInitData data);  // as it is, at normal speed
  static void EnterBattleScenePVP(Battle::BattleType type, BattleInitData data);
  static void EnterBattleSceneTeaching(Battle::BattleType type, BattleInitData data);

  BattleInitData mInitData;
  BattleInfo gBattleInfo;
  Battle::BattleType GetBattleType() const { return mBattleType; }
  static bool is(Battle::BattleType type) { return Instance && Instance->mBattleType == type; }

  // --- its parts
  std::unique_ptr<PvXManager> gPvxCtr;
  BattleEvents mEvents;
  BuffManager BuffCtr;
  BattleTime TimeCtr;
  InspireBuff gInspire;
  FocusBuff gFocus;
  FightLog gFightLog;
  SyncManager& SyncCtr() const { return *mSyncManager; }
  std::vector<GuideData> mGuideList;

  // --- the way it goes
  Signal<> mBattleOnUpdate, mBattleOnFixedUpdate;  // while it isn't paused
  void GoBattleStart();
  void GoBattleIng();
  void GoBattleEnd();
  Battle::BattleSceneState gBattleSceneState = Battle::BattleSceneState::None;
  bool IsBattleIng() const { return gBattleSceneState == Battle::BattleSceneState::BattleIng; }

  bool gPause = false;
  void PauseGame(bool pause);  // the armies, for a look at one of them
  void PauseGame();            // the armies, for a guide
  void ContinueGame();
  void PauseBattle();  // the time
  void ContinueBatle();

  bool gIsCanSpeedUp = false;
  static constexpr std::array<float, 2> gSpeedList{1, 1.5f};
  int GetSpeedUpIndex() const;
  void SetBattleSpeed() const;
  void SetNextSpeed();

  // --- its end
  bool mBattleEnd = false, mVictory = false;
  bool exitGame = false;  // the player gave up
  void EndBattle(bool victory, bool report = true);
  void EndBattleMsg(bool victory);
  void PassEnd();  // skipped: the stronger one wins
  static void ExitBattle();
  void Clear();

  // --- armies
  BattleArmyData* GetArmyData(Battle::BattleCamp camp) const { return armies_[camp == Battle::BattleCamp::CampYellow].get(); }
  BattleArmyData* GetSlefArmyData() const;  // this player's
  BattleArmyData* GetEnemyArmyData() const;
  BattleArmyData* GetfArmyDataByPUID(std::int64_t puid) const;
  void AddPlayerToCache(std::unique_ptr<BattleArmyData> army);

  std::vector<Ref<Formation>> mBlueFightingTroops, mYellowFightingTroops;  // on the field
  std::vector<Ref<Formation>>& FightingTroops(Battle::BattleCamp camp) {
    return camp == Battle::BattleCamp::CampYellow ? mYellowFightingTroops : mBlueFightingTroops;
  }
  const BattleArmyData::Groups& GetOwnFightingList() const { return GetSlefArmyData()->mSoldierGroupList; }
  const BattleArmyData::Groups& GetOwnVicegList() const { return GetSlefArmyData()->mViceToWarTemps; }
  int SoldierNum(Battle::BattleCamp camp);
  Formation* GetFormationById(std::int64_t id, Battle::BattleCamp camp) const;
  Formation* GetFormatonForMaxHP(Battle::BattleCamp camp) const;
  bool isGeneralAt(glm::vec3 pos, const Formation* but) const;  // one stands there already
  int GetPowerNumByCamp(const Formation& src) const;

  void AutoCreateAllCamp();
  bool AddArmyToFieldByType(Battle::BattleCamp camp);  // the next who waits; false if nobody does
  void CreateSelfGeneral(std::int64_t id, glm::vec3 pos);
  void CreateEnemyGeneral(std::int64_t id, glm::vec3 pos);
  void RemoveWarData(const Formation& ft);  // it has fallen
  Node* TryShowFormationBirthRange();
  void HideFormationBirthRange();
  bool IsInBirthRange(glm::vec3) const { return true; }

  // --- camps
  std::vector<CitadelData> mCitadelDatas;
  CitadelData* GetCitadelDataByCamp(Battle::BattleCamp camp);  // the blue side has none against a bank or a boss
  int GetArmyHP(Battle::BattleCamp camp);                      // of the camp
  int GetOwnArmyHP() { return GetArmyHP(Battle::BattleCamp::CampBlue); }
  int GetEnemyArmyHP() { return GetArmyHP(Battle::BattleCamp::CampYellow); }
  std::vector<Ref<Bartizan>> mBartizans;

  // --- items of the whole side
  void TryUseItem(int itemId, int buffId);  // from the bag: the server must agree
  void UseFocusAttack(int buffId);
  void UseInspireBuff(int configId);
  void UseInspireEnemyBuff(int configId);
  void TryFocusTarget(std::int64_t formationId);
  void HideAllFocus();

protected:
  void onDestroy() override;

private:
  Battle::BattleType mBattleType = Battle::BattleType::Null;
  std::array<std::unique_ptr<BattleArmyData>, 2> armies_;
  std::unique_ptr<SyncManager> mSyncManager;
  std::unique_ptr<BattleState> battleState;
};
