#pragma once
// The current battle. `Instance` is null if there is none; it is still set while the battle's result is shown.
// src/battle/README.md describes the steps of a battle.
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

struct BattleInfo {                      // data of the whole battle
  static constexpr int gMainPosNum = 6;  // generals at positions from 6 on are reserves
  // The battle's row in ConfigStage. Null in fights against another player's generals that the computer controls.
  const ConfigStage* stage = nullptr;
  int gCityHPSpeed = 1;                                          // damage that one hit does to a camp, except in sieges
  Battle::ADCampType gUserADCampType = Battle::ADCampType::Act;  // side of this client's player: attacker or defender
};

class BattleManager : public Behaviour {
public:
  static inline Ref<BattleManager> Instance;
  static inline int gMapId = 0;  // id of the tower floor or challenge that the player has chosen, such as ConfigTower::Id

  // --- start
  static void EnterBattleScene(Battle::BattleType type, BattleInitData data);
  static void EnterBattleSceneNPC(Battle::BattleType type, BattleInitData data);  // the player can't speed up this battle
  static void EnterBattleScenePVP(Battle::BattleType type, BattleInitData data);
  static void EnterBattleSceneTeaching(Battle::BattleType type, BattleInitData data);

  BattleInitData mInitData;
  BattleInfo gBattleInfo;
  Battle::BattleType GetBattleType() const { return mBattleType; }

  // --- parts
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

  // --- steps of a battle
  void GoBattleStart();  // prepares the field and opens the battle screen; call when the scene has loaded
  void GoBattleIng();    // starts the fight; call when the battle screen is open and both sides are ready
  void GoBattleEnd();    // ends the fight; between players, when the fight server has forwarded this decision
  void endFight();       // stops all armies, and reports the result
  Battle::BattleSceneState gBattleSceneState = Battle::BattleSceneState::None;
  bool IsBattleIng() const { return gBattleSceneState == Battle::BattleSceneState::BattleIng; }
  Signal<> mBattleOnUpdate, mBattleOnFixedUpdate;  // not sent while gPause is true, and not after the end of the battle

  bool gPause = false;
  void PauseGame(bool pause);  // freezes all armies, or lets them move again
  void PauseGame();            // stops the armies while a guide or a dialogue is shown
  void ContinueGame();

  // --- end
  bool mBattleEnd = false, mVictory = false;
  bool exitGame = false;  // the player gave up in the pause menu
  static constexpr char questionToLeave[] = "LangIns20190521_100";
  int HurtSoldier = 0;  // sum of all damage to enemy armies
  void EndBattle(bool victory, bool report = true);
  void EndBattleMsg(bool victory);
  void settle(bool victory);  // applies the server's result, which may arrive before this client's battle has ended
  void PassEnd();             // skips the battle; the player's combat power, without unused reserves, decides if he wins
  static void ExitBattle();
  // After a battle, the client usually sends a request before it opens the next scene. If the server refuses this request, the
  // player returns to his own city, because that needs no request.
  static void goToFiefIfRefused();
  static void ReturnToCity();  // leaves the scene of a finished battle; does nothing before the battle has finished
  void Clear();

  // --- armies
  BattleArmyData* GetArmyData(Battle::BattleCamp camp) const { return armies_[camp == Battle::BattleCamp::CampYellow].get(); }
  BattleArmyData* GetSlefArmyData() const;  // army of this client's player
  BattleArmyData* GetEnemyArmyData() const;
  bool isOwn(Battle::BattleCamp camp) const { return GetArmyData(camp) == GetSlefArmyData(); }
  BattleArmyData* GetfArmyDataByPUID(std::int64_t puid) const;
  void AddPlayerToCache(std::unique_ptr<BattleArmyData> army);

  std::vector<Ref<Formation>> mBlueFightingTroops, mYellowFightingTroops;  // armies on the field
  std::vector<Ref<Formation>>& FightingTroops(Battle::BattleCamp camp) {
    return camp == Battle::BattleCamp::CampYellow ? mYellowFightingTroops : mBlueFightingTroops;
  }
  const BattleArmyData::Groups& GetOwnFightingList() const { return GetSlefArmyData()->mSoldierGroupList; }
  const BattleArmyData::Groups& GetOwnVicegList() const { return GetSlefArmyData()->mViceToWarTemps; }
  Formation* GetFormationById(std::int64_t id, Battle::BattleCamp camp) const { return GetArmyData(camp)->FindFormation(id); }
  Formation* GetFormatonForMaxHP(Battle::BattleCamp camp) const;
  bool GetGeneralByPos(glm::vec3 pos, const Formation* but) const;  // true if a general other than `but` is near `pos`
  int GetPowerNumByCamp(const Formation& src) const;

  void AutoCreateAllCamp() { gPvxCtr->CreateCampsToFiled(); }
  void AddArmyToFieldByType(Battle::BattleCamp camp);      // brings the next waiting general and his soldiers onto the field
  void CreateSelfGeneral(std::int64_t id, glm::vec3 pos);  // brings a reserve onto the field at `pos`
  void CreateEnemyGeneral(std::int64_t id, glm::vec3 pos);
  void everyArmy(const std::function<void(Formation&)>& call);
  void RemoveWarData(const Formation& ft);  // removes a fallen army from the field
  Node* TryShowFormationBirthRange() { return gPvxCtr->ShowBirthRange(); }
  void HideFormationBirthRange() { EffectCtr.HideFormationBirthRange(); }
  Ref<Formation> mSefFormation;  // the army that the player selected

  // --- camps
  CitadelData* GetCitadelDataByCamp(Battle::BattleCamp camp) { return gCitadels.of(camp); }  // null if the side has no camp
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
  bool isDecided_ = false;  // true after GoBattleEnd()

  static void enter(Battle::BattleType type, BattleInitData data, std::unique_ptr<PvXManager> mode, bool canSpeedUp);
  void InitBattleData();
  void loadField(const std::string& scene);
  void showStory();
  bool running() const;

  void CreatSceneConfig();
  void watchTaps();
  void InitCamera();

  void CheckEnd();
  void CheckEvent();
  bool attackerWins();

  void callReserve(BattleArmyData& army, std::int64_t id, glm::vec3 pos);
  void OnAddFightScene(GroupInfo& group);
};

inline BattleManager& battle() { return *BattleManager::Instance; }
