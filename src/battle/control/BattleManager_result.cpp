// How a battle ends for the server, and the end of the battle itself.
#include "app/AppMain.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleRecord.h"
#include "battle/control/battle_kinds.h"
#include "battle/units/Formation.h"
#include "data/ConfigUtil.h"
#include "data/screen_state.h"
#include "data/tables/battles.h"
#include "data/tables/levels.h"
#include "engine/engine.h"
#include "features/buildings/CityManager.h"
#include "features/guide/SystemGuideManager.h"
#include "handlers/Profile.h"
#include "resources/CacheTempManager.h"
#include "resources/MusicManager.h"
#include "stores/BattleSettlementData.h"
#include "stores/StoryLevelData.h"
#include "ui/GameGotoManager.h"
#include "ui/UIManager.h"

using namespace Battle;

namespace {

void playOutcome(bool victory) { MainManager::Music().Play(victory ? "battle_ui_win" : "battle_ui_lose"); }

}  // namespace

void BattleManager::EndBattle(bool victory, bool report) {
  if (std::exchange(mBattleEnd, true)) return;
  if (gBattleSceneState == BattleSceneState::End) victory = mVictory;  // decided: who gives up or skips now comes too late
  gBattleSceneState = BattleSceneState::End;
  mVictory = victory;
  engine().timeScale = 1;
  gPvxCtr->OnEnded();
  MainManager::UI().CloseUI("Page_UpLvPrompt");
  MainManager::UI().WithdrawPopUp(questionToLeave);
  MainManager::UI().CloseUI("Page_BattleUI");
  if (AppMain::mode != AppMode::Release) MessageDispatcher::SendMessage("保存战斗记录");
  if (!report) return;
  if (mBattleType == BattleType::Teaching) return EndBattleMsg(true);

  // A station that was won may go on with the story: the result waits for its end.
  const auto* station = mBattleType == BattleType::StoryLevel
                            ? ConfigUtil::mConfigStationData.find(StoryLevelData::Instance().mCurrentStationId)
                            : nullptr;
  const auto tell = [battle = Ref(this)] {
    if (battle) battle->EndBattleMsg(battle->mVictory);
  };
  if (!victory || !station || !station->StoryAfterId || !GameMsgHandler::PlayStoryLine(station->StoryAfterId, tell, true)) tell();
}

void BattleManager::settle(bool victory) {
  constexpr float clocksDiffer = 3;  // seconds
  const bool relayed = gPvxCtr->rules.relayed, isNews = !mBattleEnd || victory != mVictory;
  const auto loser = victory ? GetEnemyArmyData() : GetSlefArmyData();
  const bool fought = loser->wipedOut() || gCitadels.fallen(loser->Camp) || TimeCtr.CurrentTime() < clocksDiffer;
  if (relayed && isNews && !fought) BattleSettlementData::Why = victory ? "Match_OtherGone" : "Match_AwayTooLong";
  EndBattle(victory, false);
  mVictory = victory;
  if (relayed) playOutcome(victory);
}

// They would show for a moment while the scene changes.
void UIDataManager::Close_InterfaceThatMightFlash() {
  for (const auto* screen : {"Page_Changansnatch", "Page_StoryChapt"})
    if (MainManager::UI().checkTargetUIActive(screen)) MainManager::UI().CloseUI(screen);
}

void BattleManager::EndBattleMsg(bool victory) {
  SystemGuideManager::Instance().EndGuide();
  UIDataManager::Close_InterfaceThatMightFlash();
  if (const auto report = kindOf(mBattleType).report) report(*this, victory);
  if (!gPvxCtr->rules.relayed) playOutcome(mVictory);  // between players the server tells it
}

void BattleManager::PassEnd() {
  if (!gBattleInfo.stage) return;
  int power = 0;
  for (const auto& group : GetSlefArmyData()->mAllSoldierMap)
    if (group->formation) power += group->soldierFormation.mBattleAttribute.CombatPower;
  EndBattle(gBattleInfo.stage->JumpGrade < power);
}

void BattleManager::ExitBattle() {
  if (!Instance) return;
  Instance->EndBattle(false, false);
  Instance->Clear();
}

// Most ways home begin with a question to the server. One that is refused leads to the own city, which needs none.
static void leadHomeIfRefused() {
  static Scope way;
  way.end();
  MessageDispatcher::AddListener(way, DispatcherName::SceneSwitchEvent, [](const Message&) { way.end(); });
  MessageDispatcher::AddListener(way, DispatcherName::ServerFailEvent, [](const Message&) {
    const auto& scene = MainManager::Scene();
    if (!scene.IsBattle() || BattleManager::Instance) way.end();
    else if (scene.IsCanLoad()) MainManager::City().EnterCityScene(CityManager::CityType::FIELD);
  });
}

void BattleManager::ReturnToCity() {
  if (!Instance || !Instance->mBattleEnd || !MainManager::Scene().IsBattle()) return;
  leadHomeIfRefused();
  MainManager::Goto().mPlayerGoBattleEvent = {};
  const bool teaching = Instance->mBattleType == BattleType::Teaching;
  Instance->Clear();
  if (teaching) SystemGuideManager::Instance().Guide_BattleOverBackBigMap();
  else if (!MainManager::Goto().DoBattleOverEvent()) MainManager::City().EnterCityScene(CityManager::CityType::FIELD);
}

void BattleManager::Clear() {
  engine().timeScale = 1;
  BattleRecord::isRecord = false;
  BattleRecord::clear();
  CacheTempManager::Instance().CheckClear();
  node().destroy();
  Instance = nullptr;
}

void BattleManager::onDestroy() {
  for (const auto& army : armies_)
    if (army)
      for (const auto& group : army->mAllSoldierMap)
        if (group->formation) group->formation->node().destroy();
}
