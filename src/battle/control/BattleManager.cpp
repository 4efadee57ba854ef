#include "battle/control/BattleManager.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/UCamera.h"
#include "app/UTLog.h"
#include "battle/control/BattleAuxiliary.h"
#include "battle/control/BattleData.h"
#include "battle/control/BattleRecord.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/control/PvPMode.h"
#include "battle/control/PveMode.h"
#include "battle/control/battle_constants.h"
#include "battle/control/battle_kinds.h"
#include "battle/control/battle_scene.h"
#include "battle/screens/SolSoldierHpItem.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/view/BattleView.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/levels.h"
#include "engine/engine.h"
#include "engine/world/camera.h"
#include "handlers/Profile.h"
#include "resources/ObjectPoolManager.h"
#include "stores/StoryLevelData.h"
#include "ui/Gesture.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

using namespace Battle;

// The functions in this file start a battle and run it until it is decided. BattleManager_result.cpp reports the result.

void BattleManager::EnterBattleScene(BattleType type, BattleInitData data) {
  enter(type, std::move(data), std::make_unique<PveMode>(), true);
}
void BattleManager::EnterBattleSceneNPC(BattleType type, BattleInitData data) {
  enter(type, std::move(data), std::make_unique<PveMode>(), false);
}
void BattleManager::EnterBattleScenePVP(BattleType type, BattleInitData data) {
  enter(type, std::move(data), std::make_unique<PvPMode>(), false);
}
void BattleManager::EnterBattleSceneTeaching(BattleType type, BattleInitData data) {
  enter(type, std::move(data), std::make_unique<PveMode>(), false);
}

void BattleManager::enter(BattleType type, BattleInitData data, std::unique_ptr<PvXManager> mode, bool canSpeedUp) {
  const auto scene = GetSceneNameByBattoleType(type, data);
  if (scene.empty()) return UTLog::Error("未找到对应的战斗场景> {} 战斗编号:{}", nameOf(type), data.id);
  if (Instance) Instance->Clear();

  auto& node = engine().activeScene().addChild("BattleManager");
  engine().keep(node);
  auto& battle = node.add<BattleManager>();
  Instance = battle;
  battle.mBattleType = type;
  battle.mInitData = std::move(data);
  battle.gPvxCtr = std::move(mode);
  battle.TimeCtr.gIsCanSpeedUp = canSpeedUp;
  battle.InitBattleData();

  battle.loadField(scene);
}

// Loads the battlefield. First waits for a scene that is already loading: if the player has just lost the city that he was in, his
// fief loads.
void BattleManager::loadField(const std::string& scene) {
  const auto begin = [battle = Ref(this)] {
    if (battle) battle->showStory();
  };
  if (!MainManager::Scene().LoadScene(scene, GameSceneManager::SceneType::BattleScene, begin))
    engine().scheduler.after(scope(), 0.1, [=, this] { loadField(scene); });
}

void BattleManager::InitBattleData() {
  using battle_constants::number;
  BattleData::gMaxAnger = int(number(EGlobalId::max_RagePower));
  gPvxCtr->InitBattleData(mInitData);
  gBattleInfo.gCityHPSpeed = int(number(EGlobalId::营帐单次伤害, 1));
  gInspire.gFreeCount = 1;
  gFocus.gFreeCount = mInitData.gFreeFocusCount;
  for (GlobalBuff* item : std::initializer_list<GlobalBuff*>{&gInspire, &gFocus}) item->gCanUseCount = item->gFreeCount + 1;

  TimeCtr.Init(mBattleType == BattleType::Teaching ? 300 : number(kindOf(mBattleType).length, 180));
}

// Shows the conversation that precedes some battles, then starts the battle.
void BattleManager::showStory() {
  int story = 0;
  if (mBattleType == BattleType::StoryLevel) {
    const auto* station = ConfigUtil::mConfigStationData.find(StoryLevelData::Instance().mCurrentStationId);
    story = station ? station->StoryBeforeId : 0;
  } else if (mBattleType == BattleType::Teaching) {
    const auto* first = ConfigUtil::mConfigTeachStageData[1];
    story = first ? parseInt(first->StoryBefore).value_or(0) : 0;
  }
  const auto begin = [battle = Ref(this)] {
    if (battle) battle->GoBattleStart();
  };
  if (!story || !GameMsgHandler::PlayStoryLine(story, begin, mBattleType != BattleType::Teaching)) begin();
}

// --- steps of a battle

void BattleManager::GoBattleStart() {
  gBattleSceneState = BattleSceneState::Enter;
  CreatSceneConfig();
  gCitadels.build();
  BattleSceneConfig::Instance->obstacles.survey();
  // Shows what earlier attacks have done to a city's gates. Comes after survey(), so that broken boards aren't obstacles.
  for (const auto& camp : gCitadels.mCitadelDatas) Citadels::showHit(camp);
  watchTaps();
  InitCamera();
  MainManager::UI().open("Page_BattleUI");
}

void BattleManager::GoBattleIng() {
  if (mBattleEnd) return;  // the result has arrived before the fight
  gBattleSceneState = BattleSceneState::BattleIng;
  if (BattleRecord::isRecord) BattleRecord::begin();
  // Makes the armies search for enemies. Doesn't stop armies of the other player that are already marching, because his client
  // may have started earlier.
  everyArmy([this](Formation& army) {
    if (army.canDecide() || army.CurrentState()->State() == FState::Birth) gPvxCtr->GoIdle(army);
  });
  TimeCtr.BeginTimer();
  mEvents.OnBattleStarted();
  // A prompt on the layer NetUI that is still open from the previous scene pauses a battle against the computer.
  if (const auto* prompt = MainManager::UI().GetTargetUI<Page_popUp>())
    MainManager::UI().refreshUI<Page_popUp>(PopUpData(prompt->request()));
}

void BattleManager::GoBattleEnd() {
  isDecided_ = true;
  if (gBattleSceneState != BattleSceneState::End) gPvxCtr->endFight();
}

void BattleManager::endFight() {
  if (gBattleSceneState == BattleSceneState::End) return;
  gBattleSceneState = BattleSceneState::End;
  everyArmy([this](Formation& army) { gPvxCtr->GoIdle(army); });
  gCitadels.showRuins();
  mVictory = attackerWins() == (gBattleInfo.gUserADCampType == ADCampType::Act);
  engine().scheduler.after(scope(), 0.5, [this] { EndBattle(mVictory); });
}

bool BattleManager::running() const {
  return !gPause && (gBattleSceneState == BattleSceneState::Enter || gBattleSceneState == BattleSceneState::BattleIng);
}

void BattleManager::onUpdate() {
  if (!running()) return;
  mBattleOnUpdate();
  if (IsBattleIng()) {
    CheckEnd();
    CheckEvent();
  }
  gPvxCtr->OnUpdate();
  BuffCtr.OnUpdate();
  TimeCtr.OnUpdate();
}

void BattleManager::onFixedUpdate() {
  if (!running()) return;
  mBattleOnFixedUpdate();
  BuffCtr.OnLateUpdate();
  TimeCtr.OnLateUpdate();
}

// Calls `call` for each living army on the field. `call` may remove armies from the field.
void BattleManager::everyArmy(const std::function<void(Formation&)>& call) {
  for (const auto* troops : {&mBlueFightingTroops, &mYellowFightingTroops})
    for (const auto& army : std::vector(*troops))
      if (army && army->alive()) call(*army);
}

// --- end

// Ends the battle when a camp has fallen or both sides have lost all armies. If the attackers have no camp, the battle also ends
// when they have lost all armies.
void BattleManager::CheckEnd() {
  const bool blueGone = GetArmyData(BattleCamp::CampBlue)->wipedOut(),
             yellowGone = GetArmyData(BattleCamp::CampYellow)->wipedOut();
  const bool hopeless = blueGone && (yellowGone || !GetCitadelDataByCamp(BattleCamp::CampBlue));
  if (hopeless || gCitadels.fallen(BattleCamp::CampBlue) || gCitadels.fallen(BattleCamp::CampYellow)) GoBattleEnd();
}

// The attacker wins by destroying the enemy's camp. In battles between players, he also wins if he has more soldiers on the
// field when the time is up.
bool BattleManager::attackerWins() {
  if (gCitadels.fallen(BattleCamp::CampBlue)) return false;
  if (GetArmyData(BattleCamp::CampBlue)->wipedOut() && GetArmyData(BattleCamp::CampYellow)->wipedOut()) return false;
  if (gCitadels.fallen(BattleCamp::CampYellow)) return true;
  const auto soldiers = [this](BattleCamp camp) {
    int all = 0;
    for (const auto& army : FightingTroops(camp)) all += army ? army->SoldiersNum() : 0;
    return all;
  };
  return gPvxCtr->rules.betweenPlayers && soldiers(BattleCamp::CampBlue) > soldiers(BattleCamp::CampYellow);
}

// Notifies the battle screen when an army comes near the enemy's walls.
void BattleManager::CheckEvent() {
  constexpr float near = 14;  // slightly more than the range of archers
  if (cameraSys.isRuned) return;
  for (const auto camp : {BattleCamp::CampBlue, BattleCamp::CampYellow}) {
    const auto& walls = BattleSceneConfig::Instance->walls(opposite(camp));
    const bool arrived = std::ranges::any_of(FightingTroops(camp), [&](const Ref<Formation>& army) {
      return army && std::ranges::any_of(walls, [&](const Ref<Node>& wall) {
               return wall && glm::distance(army->mFlockCenter(), wall->worldPosition()) < near;
             });
    });
    if (arrived) return MessageDispatcher::SendMessage(DispatcherName::UI_Battle_ArmyLearBuild_Event, opposite(camp));
  }
}

// --- pausing

void BattleManager::PauseGame(bool pause) {
  gPause = pause;
  everyArmy([&](Formation& army) {
    if (pause) army.OnPauseGame();
    else army.OnResumeGame();
    if (army.mSoldierHpItem && mBattleType != BattleType::Teaching) army.mSoldierHpItem->node().setActive(!pause);
  });
}

void BattleManager::PauseGame() {
  if (!gPvxCtr->rules.betweenPlayers) everyArmy([](Formation& army) { army.Stop(); });
  gPause = true;
}

void BattleManager::ContinueGame() {
  gPause = false;
  if (gPvxCtr->rules.betweenPlayers) return;
  everyArmy([](Formation& army) {
    if (army.CurrentState() && army.CurrentState()->State() == FState::Move) army.SetMove();
  });
}

// --- scene

void BattleManager::CreatSceneConfig() {
  const auto name = "pre_sceneConfig_" + engine().activeScene().name;
  auto* layout = MainManager::Pool().GetObjectPoolRes(name);
  if (!layout) layout = &engine().activeScene().addChild(name);
  layout->getOrAdd<BattleSceneConfig>().ImportConfig("conf_" + name);
}

void BattleManager::watchTaps() {
  auto* camera = world::Camera::main();
  if (!camera) return;
  mCamGesture = camera->node().getOrAdd<Gesture>();
  mCamGesture->OnGestureTap.add(scope(), [this](float moved) {
    if (moved >= 10 || gPause) return;
    BattleAuxiliary::tap(mCamGesture->LastPoint());
  });
}

// If the player is the defender, the camera starts on his side of the field.
void BattleManager::InitCamera() {
  auto* camera = world::Camera::main();
  if (!camera) return;
  camera->node().getOrAdd<BattleView>();
  if (GetSlefArmyData()->Camp != BattleCamp::CampYellow) return;
  const auto* place = BattleSceneConfig::Instance->node().findDeep("cameraLocation_P2");
  auto* rig = camera->node().get<UCamera>();
  if (!rig || !place) return;
  const auto at = place->worldPosition();
  rig->ForcusPos({at.x, rig->LookAt.y, at.z});
}
