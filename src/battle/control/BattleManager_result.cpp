// Ends the battle and reports its result to the server.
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

// Any sound for the end of a battle goes through here. settle() calls it for battles between
// players and EndBattleMsg() for the others, so a battle doesn't play it twice.
void playOutcome(bool victory) { MainManager::Music().Play(victory ? "battle_ui_win" : "battle_ui_lose"); }

}  // namespace

// If the battlefield is still loading, waits for it, because the result screen would close together with the previous scene.
void BattleManager::EndBattle(bool victory, bool report) {
  // This check comes before mBattleEnd is set. Otherwise the repeated call would be taken for a
  // second ending and dropped.
  if (gBattleSceneState == BattleSceneState::None)
    return engine().scheduler.after(scope(), 0.1, [=, this] { EndBattle(victory, report); });
  // Sets the flag and tests its old value in one step, so only the first call gets past this line.
  if (std::exchange(mBattleEnd, true)) return;
  if (isDecided_) endFight();  // between players, the fight server may not have forwarded the end yet
  // Must come before the next line sets the state to End. Otherwise each battle would count as
  // decided, and the argument would be ignored.
  if (gBattleSceneState == BattleSceneState::End) victory = mVictory;  // giving up can't change the result of a decided battle
  gBattleSceneState = BattleSceneState::End;
  mVictory = victory;
  engine().timeScale = 1;
  gPvxCtr->OnEnded();
  MainManager::UI().CloseUI("Page_UpLvPrompt");
  MainManager::UI().WithdrawPopUp(questionToLeave);
  MainManager::UI().CloseUI("Page_BattleUI");
  if (AppMain::mode != AppMode::Release) MessageDispatcher::SendMessage("保存战斗记录");
  // settle() and ExitBattle() pass false, so they send no result and start no conversation.
  if (!report) return;
  // A teaching battle is reported as won, whatever the value of `victory`.
  if (mBattleType == BattleType::Teaching) return EndBattleMsg(true);

  // After some battles, a conversation follows if the player has won. The result is sent after the conversation.
  const auto* station = mBattleType == BattleType::StoryLevel
                            ? ConfigUtil::mConfigStationData.find(StoryLevelData::Instance().mCurrentStationId)
                            : nullptr;
  // Holds a Ref and tests it, because the conversation may outlast the battle. It reads mVictory
  // only when it runs, so a result that settle() stores during the conversation is the one that is
  // sent.
  const auto sendResult = [battle = Ref(this)] {
    if (battle) battle->EndBattleMsg(battle->mVictory);
  };
  // If PlayStoryLine() returns true, it has taken over sendResult. In all other cases the result
  // is sent at once.
  if (!victory || !station || !station->StoryAfterId || !GameMsgHandler::PlayStoryLine(station->StoryAfterId, sendResult, true))
    sendResult();
}

// `victory` overrides a result that is already stored. EndBattle() may return early or prefer the
// old mVictory, so mVictory is assigned again after it.
void BattleManager::settle(bool victory) {
  constexpr float clocksDiffer = 3;  // seconds by which the battle clocks of both clients may differ
  // Computed before EndBattle(), which changes both mBattleEnd and mVictory. If the battle has
  // already ended with the same result, the reason shown to the player stays as it is.
  const bool betweenPlayers = gPvxCtr->rules.betweenPlayers, isNews = !mBattleEnd || victory != mVictory;
  const auto loser = victory ? GetEnemyArmyData() : GetSlefArmyData();
  // The battle counts as fought out if the loser has no army or camp left, or if the clock reads
  // less than 3: 2.5 counts, 3 doesn't. Otherwise a player must have left, and the next line
  // stores that as the reason.
  const bool fought = loser->wipedOut() || gCitadels.fallen(loser->Camp) || TimeCtr.CurrentTime() < clocksDiffer;
  if (betweenPlayers && isNews && !fought) BattleSettlementData::Why = victory ? "Match_OtherGone" : "Match_AwayTooLong";
  EndBattle(victory, false);
  mVictory = victory;
  if (betweenPlayers) playOutcome(victory);
}

// Closes screens that would otherwise appear for a moment when a battle ends.
void UIDataManager::Close_InterfaceThatMightFlash() {
  for (const auto* screen : {"Page_Changansnatch", "Page_StoryChapt"})
    if (MainManager::UI().checkTargetUIActive(screen)) MainManager::UI().CloseUI(screen);
}

void BattleManager::EndBattleMsg(bool victory) {
  SystemGuideManager::Instance().EndGuide();
  UIDataManager::Close_InterfaceThatMightFlash();
  // Kinds of battle without a report function send nothing here.
  if (const auto report = kindOf(mBattleType).report) report(*this, victory);
  if (!gPvxCtr->rules.betweenPlayers) playOutcome(mVictory);  // between players, settle() calls playOutcome()
}

void BattleManager::PassEnd() {
  if (!gBattleInfo.stage) return;
  int power = 0;
  // Only groups that have a formation add to the power. The player wins only with more than
  // JumpGrade: with a JumpGrade of 500, a power of 500 loses and 501 wins.
  for (const auto& group : GetSlefArmyData()->mAllSoldierMap)
    if (group->formation) power += group->soldierFormation.mBattleAttribute.CombatPower;
  EndBattle(gBattleInfo.stage->JumpGrade < power);
}

void BattleManager::ExitBattle() {
  if (!Instance) return;
  Instance->EndBattle(false, false);
  Instance->Clear();
}

void BattleManager::goToFiefIfRefused() {
  // Static, so all calls share one scope. Ending it first removes the listeners of an earlier
  // call, and the lambdas can use it without capturing it.
  static Scope way;
  way.end();
  MessageDispatcher::AddListener(way, DispatcherName::SceneSwitchEvent, [](const Message&) { way.end(); });
  // If the scene can't load yet, nothing happens and the listener stays for the next failure.
  MessageDispatcher::AddListener(way, DispatcherName::ServerFailEvent, [](const Message&) {
    const auto& scene = MainManager::Scene();
    if (!scene.IsBattle() || BattleManager::Instance) way.end();
    else if (scene.IsCanLoad())
      MainManager::Goto().ClearEvent(), MainManager::City().EnterCityScene(CityManager::CityType::FIELD);
  });
}

void BattleManager::ReturnToCity() {
  if (!Instance || !Instance->mBattleEnd || !MainManager::Scene().IsBattle()) return;
  goToFiefIfRefused();
  MainManager::Goto().mPlayerGoBattleEvent = {};
  // Read before Clear(), which sets Instance to null.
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
  // ExitBattle() and ReturnToCity() test Instance, so further calls do nothing.
  Instance = nullptr;
}

void BattleManager::onDestroy() {
  for (const auto& army : armies_)
    if (army)
      for (const auto& group : army->mAllSoldierMap)
        if (group->formation) group->formation->node().destroy();
}
