#include "features/challenges/Page_AutumnAtk.h"

#include "battle/control/BattleManager.h"
#include "features/challenges/AutumnManager.h"
#include "features/story/levels.h"
#include "handlers/Challenge.h"

static const Screen<Page_AutumnAtk> screen;

void Page_AutumnAtk::OnLoadedUIObj() {
  AutumnManager::Instance().AutumnBattle = true;
  showsChallenges_ = AutumnManager::Instance().nowType == OpenStytle::BeatLevel;
  Tran_BeatAdd.setActive(showsChallenges_);
  Tran_Danger.setActive(!showsChallenges_);
  if (showsChallenges_) loadChallenges();
  else loadBarbarians();
  refresh();
}

// The sections; they are filled when the server has told of them.
void Page_AutumnAtk::refresh() {
  HOTFIX(this);
  challenge = nullptr;
  barbarian = nullptr;
  OpenPanel(Tran_ActiveDic);
  TitleName(showsChallenges_ ? "Challenge_01" : "Season_desc_3");
  if (showsChallenges_) GameMsgHandler::Send_C2G_Challenge_Info();
  else GameMsgHandler::Send_C2G_Barbarian_Info();
}

void Page_AutumnAtk::TitleName(std::string_view titelName) {
  ShowTitle(
      *Tran_UIHead, titelName, [this] { BackCannel(); }, {}, [this] { CloseCannel(); });
}

void Page_AutumnAtk::OpenPanel(const Tran& panel) {
  for (const auto* each : {&Tran_ActiveDic, &Tran_Phases}) each->setActive(each == &panel);
}

void Page_AutumnAtk::BackCannel() {
  HOTFIX(this);
  if (!Tran_Phases->activeSelf()) return CloseCannel();
  AutumnManager::Instance().AutumnSetionId = AutumnManager::Instance().BeatSetionId = 0;
  refresh();
}

void Page_AutumnAtk::CloseCannel() {
  HOTFIX(this);
  AutumnManager::Instance().ResertAutumnID();
  MainManager::UI().CloseUI(*this);
}

void Page_AutumnAtk::fight(ETeamType team, std::function<void(std::int32_t)> begin) {
  BattleManager::gMapId = stations_->chosen();
  levels::goToBattle(team, std::bind_front(std::move(begin), stations_->chosen()),
                     [] { MainManager::UI().OpenUI<Page_AutumnAtk>(EUIOderType::StackUI); });
}
