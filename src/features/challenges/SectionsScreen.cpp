/*
 * Starts battles for the challenge screens and clears the remembered selection when the player
 * goes back to the cards or leaves.
 */
#include "features/challenges/SectionsScreen.h"

#include "battle/control/BattleManager.h"
#include "features/challenges/AutumnManager.h"
#include "ui/levels.h"

void SectionsScreen::fight(ETeamType team, std::function<void(std::int32_t)> begin, std::function<void()> reopen) {
  AutumnManager::Instance().AutumnBattle = true;
  BattleManager::gMapId = stations_->chosen();
  // Binds the station's id now, so a later change of selection doesn't affect the request.
  levels::goToBattle(team, std::bind_front(std::move(begin), stations_->chosen()), std::move(reopen));
}

void SectionsScreen::backToCards() {
  AutumnManager::Instance().ResertAutumnID();
  refresh();
}

void SectionsScreen::leave() {
  AutumnManager::Instance().ResertAutumnID();
  CardsScreen::leave();
}
