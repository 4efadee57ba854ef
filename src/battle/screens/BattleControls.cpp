/*
 * Connects the buttons of the battle screen to the running battle: automatic fighting, speed,
 * pause, leaving and skipping. Loading chooses the visible buttons by the type and rules of the
 * battle. Clicks on automatic fighting and speed change the battle first and then redraw the
 * button from its state. Skipping has to be prepared by SetPassBtnStart, whose timer unlocks the
 * button; leaving needs the player's confirmation.
 */
#include "battle/screens/BattleControls.h"

#include "app/AppMain.h"
#include "app/CommonTool.h"
#include "app/prompt.h"
#include "battle/control/BattleManager.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/level_row.h"
#include "data/lord.h"
#include "data/screen_state.h"
#include "data/tables/lord.h"
#include "features/guide/GuideManager.h"
#include "handlers/Profile.h"
#include "protocol/core/player_flags.h"
#include "resources/CacheTempManager.h"
#include "stores/StoryLevelData.h"
#include "ui/ClickEffect.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_UpLvPrompt.h"
#include "ui/UIManager.h"

using Battle::BattleType;

namespace {

constexpr int firstStation = 17010101;  // ConfigStation::Id of a battle that new players can't pause
constexpr int secondsBeforeSkip = 5;

// Decides both whether the skip button is visible and whether its countdown starts, so the two
// agree.
bool canBeSkipped() {
  return battle().GetBattleType() == BattleType::StoryLevel || battle().GetBattleType() == BattleType::Dispatch;
}

int vipLevel() { return lord().VipLevel; }

}  // namespace

void BattleControls::load() {
  screen.setOnClick([this] { OnAutoFightClick(); }, screen.Btn_Automatic);
  screen.setOnClick(
      [this] {
        battle().TimeCtr.SetNextSpeed();
        battle().TimeCtr.SetBattleSpeed();
        RefreshSpeedupBtn();
      },
      screen.Btn_Speedup);
  screen.setOnClick([this] { OnPauseClick(); }, screen.Btn_pause);
  screen.setOnClick([this] { hidePause(), battle().TimeCtr.ContinueBatle(); }, screen.Btn_pause_cancel);
  // The battle stays paused while the player is asked whether he wants to leave.
  screen.setOnClick([this] { hidePause(), showExitPop(); }, screen.Btn_pause_exit);
  screen.setOnClick([this] { OnPassClick(); }, screen.Btn_pass);
  screen.setOnClick([] { giveUp(); }, screen.Btn_Close);

  hidePause();
  // In a battle between players, nobody can pause, but both players can give up.
  const bool betweenPlayers = battle().gPvxCtr->rules.betweenPlayers;
  screen.Btn_pause.setActive(!betweenPlayers && GuideManager::Instance().GuideIsEnd());
  screen.Btn_Close.setActive(betweenPlayers);
  screen.Btn_pass.setActive(canBeSkipped());
  // The button starts grey but still takes clicks; OnPassClick answers them with a hint until the
  // wait is over.
  UIBase::ChangeSpriteToGray(screen.Btn_pass.node(), true);
  screen.Tran_PassTime.setActive(false);
  loadAutomatic();
  RefreshSpeedupBtn();
  if (battle().TimeCtr.gIsCanSpeedUp) battle().TimeCtr.SetBattleSpeed();
  loadDeveloperButtons();
}

// --- automatic fighting

void BattleControls::loadAutomatic() {
  // Without the effect, effTuoguan stays empty and AutoTypeByText does nothing.
  if (auto* effect = CacheTempManager::Instance().GetResobj("eff_ui_zidongzhandou")) {
    effect->setParent(screen.Btn_Automatic.node(), Keep::LocalPlace);
    CommonTool::Reset(*effect);
    effTuoguan = *effect;
  }
  const auto* row = levelRow(ConfigUtil::mConfigVipPrivilegeData, vipLevel());
  // The button is grey if the player lacks a VIP privilege, but it still works.
  UIBase::ChangeSpriteToGray(*screen.Btn_Automatic.node().get<ui::Image>(), !row || row->AutoBattle != 1);
  // The player's saved choice is applied before AutoTypeByText, which reads the state from the
  // battle.
  if (UserDataManagerClient::GetFlagValue(EUserInfoMiscFlag::自动战斗, 1) == 1) battle().gPvxCtr->Auto.StartAutoBattle();
  AutoTypeByText();
}

void BattleControls::OnAutoFightClick() {
  auto& ai = battle().gPvxCtr->Auto;
  if (ai.IsAutoBattle()) ai.StopAutoBattle();
  else ai.StartAutoBattle();
  // During the guide the choice isn't sent, so the guide can't change the player's saved setting.
  if (!mIsGuide) GameMsgHandler::Send_ModifyFlag(EUserInfoMiscFlag::自动战斗, 1, ai.IsAutoBattle());
  AutoTypeByText();
}

void BattleControls::AutoTypeByText() {
  if (effTuoguan) effTuoguan->setActive(battle().gPvxCtr->Auto.IsAutoBattle());
}

// --- speed

void BattleControls::RefreshSpeedupBtn() {
  screen.Btn_Speedup.setActive(battle().TimeCtr.gIsCanSpeedUp);
  // Index 0 shows the first image and 1 the second; with another index both are hidden.
  const int speed = battle().TimeCtr.GetSpeedUpIndex();
  screen.Tran_Image1.setActive(speed == 0);
  screen.Tran_Image2.setActive(speed == 1);
}

// --- pause and exit

void BattleControls::OnPauseClick() {
  // Both conditions matter: a player who has finished the guide may pause in the first station
  // too.
  const bool newcomer = !GuideManager::Instance().GuideIsEnd() && battle().GetBattleType() == BattleType::StoryLevel;
  if (newcomer && StoryLevelData::Instance().mCurrentStationId == firstStation) return prompt("guide_133");
  showPause();
}

void BattleControls::showPause() {
  screen.Tran_pause.setActive(true);
  if (auto* taps = MainManager::UI().root().getBelow<ClickEffect>()) taps->HideEffects();
  battle().TimeCtr.PauseBattle();
}

void BattleControls::hidePause() { screen.Tran_pause.setActive(false); }

void BattleControls::showExitPop() {
  // Refusing to leave only brings the pause panel back, because the battle was never resumed.
  const auto stay = [this] { screen.Tran_pause.setActive(true); };
  MainManager::UI().ShowPopUp(BattleManager::questionToLeave, ePopUpType::TypeCancelOK, [this] { exitGame(); }, stay);
}

// Unlike the exit from the pause panel, this doesn't pause the battle. It can therefore end while
// the question is open, which is why the answer checks that the manager still exists.
void BattleControls::giveUp() {
  MainManager::UI().ShowPopUp(BattleManager::questionToLeave, ePopUpType::TypeCancelOK, [] {
    if (BattleManager::Instance) battle().EndBattle(false);
  });
}

void BattleControls::exitGame() {
  battle().exitGame = true;
  // This is reached from the pause panel, so the battle is resumed before it is ended.
  battle().TimeCtr.ContinueBatle();
  battle().EndBattle(false);
}

// --- skipping

void BattleControls::SetPassBtnStart() {
  if (!canBeSkipped()) return;
  screen.Tran_PassTime.setActive(true);
  PassDownTime(secondsBeforeSkip);
  // This single timer unlocks the button. PassDownTime only runs the visible countdown beside it,
  // so both must start with the same number of seconds.
  screen.delay(secondsBeforeSkip, [this] {
    isCanPass = true;
    UIBase::ChangeSpriteToGray(screen.Btn_pass.node(), false);
  });
}

// Each call waits one second and then starts the next. Called with 5, it shows 4s, 3s, 2s and 1s,
// and after the fifth second it clears the text and hides it.
void BattleControls::PassDownTime(int seconds) {
  screen.delay(1, [this, left = seconds - 1] {
    screen.Txt_passTime.show(left ? std::to_string(left) + "s" : "");
    screen.Tran_PassTime.setActive(left > 0);
    if (left > 0) PassDownTime(left);
  });
}

void BattleControls::OnPassClick() {
  // The checks run in this order: the wait must be over, then the player needs a VIP level above 0
  // or an earlier win, and only then may the warning appear.
  if (!isCanPass) return prompt("Battle_skiptips3");
  const bool wonBefore = MainManager::Goto().gEStageState == EStationState::已通关;
  if (vipLevel() <= 0 && !wonBefore) return prompt("battle_tips1");
  // A player who has switched the warning off skips at once.
  if (!UIDataManager::choices().gIsShowPassBox) return battle().PassEnd();
  const auto chosen = [](int warnAgain) {
    // The answer decides whether the warning appears next time. The battle may be gone by the time
    // it is given, hence the check below.
    UIDataManager::choices().gIsShowPassBox = warnAgain;
    if (BattleManager::Instance) battle().PassEnd();
  };
  MainManager::OpenUI().OpenWith("Page_UpLvPrompt", PopUpLvData{"Battle_skiptips1", "Battle_skiptips2", "Tips_IKNOW", chosen});
}

// --- developer buttons

void BattleControls::loadDeveloperButtons() {
  // The panel is visible only in Test mode, but its buttons are connected in each mode except
  // Release.
  screen.Tran_GM.setActive(AppMain::mode == AppMode::Test);
  if (AppMain::mode == AppMode::Release) return;
  screen.setOnClick([] { battle().EndBattle(true); }, screen.Btn_v);
  screen.setOnClick([] { battle().PauseGame(true); }, screen.Btn_Record);
  screen.setOnClick(
      [this] {
        // The flag remembers whether the log page is open, so the same button opens and closes it.
        mBattleLog = !mBattleLog;
        if (mBattleLog) MainManager::UI().open("Page_BattleText");
        else MainManager::UI().CloseUI("Page_BattleText");
      },
      screen.Btn_Log);
}
