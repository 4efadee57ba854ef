/*
 * Sets up one of two modes when the screen loads and keeps it for as long as the screen exists.
 * The mode's listeners are registered before refresh() requests the data, so the answer finds them
 * and fills the cards.
 */
#include "features/challenges/Page_AutumnAtk.h"

#include "features/challenges/AutumnManager.h"
#include "handlers/Challenge.h"

static const Screen<Page_AutumnAtk> screen;

void Page_AutumnAtk::OnLoadedUIObj() {
  showsChallenges_ = AutumnManager::Instance().nowType == OpenStytle::BeatLevel;
  Tran_BeatAdd.setActive(showsChallenges_);
  Tran_Danger.setActive(!showsChallenges_);
  if (showsChallenges_) loadChallenges();
  else loadBarbarians();
  refresh();
}

void Page_AutumnAtk::refresh() {
  // While these are null, the methods that fill in the details return early, so messages can't
  // draw a section that is no longer open.
  challenge = nullptr;
  barbarian = nullptr;
  showCards(showsChallenges_ ? "Challenge_01" : "Season_desc_3");
  if (showsChallenges_) GameMsgHandler::Send_C2G_Challenge_Info();
  else GameMsgHandler::Send_C2G_Barbarian_Info();
}

void Page_AutumnAtk::reopen() { MainManager::UI().open<Page_AutumnAtk>(); }
