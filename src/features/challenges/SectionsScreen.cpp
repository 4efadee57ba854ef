#include "features/challenges/SectionsScreen.h"

#include "battle/control/BattleManager.h"
#include "features/challenges/AutumnManager.h"
#include "ui/levels.h"

void SectionsScreen::show(std::string_view title, bool stations) {
  AutumnManager::Instance().AutumnBattle = true;
  Tran_ActiveDic.setActive(!stations);
  Tran_Phases.setActive(stations);
  ShowTitle(
      *Tran_UIHead, title, [this] { BackCannel(); }, {}, [this] { CloseCannel(); });
}

void SectionsScreen::fight(ETeamType team, std::function<void(std::int32_t)> begin, std::function<void()> reopen) {
  BattleManager::gMapId = stations_->chosen();
  levels::goToBattle(team, std::bind_front(std::move(begin), stations_->chosen()), std::move(reopen));
}

void SectionsScreen::BackCannel() {
  if (!Tran_Phases->activeSelf()) return CloseCannel();
  AutumnManager::Instance().ResertAutumnID();
  refresh();
}

void SectionsScreen::CloseCannel() {
  AutumnManager::Instance().ResertAutumnID();
  MainManager::UI().CloseUI(*this);
}
