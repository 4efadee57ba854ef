/*
 * Switches one screen between a list of cards and the details of one. turn() sets the visible part
 * and the title bar together, while the stored card id outlives the switch until goBack() clears
 * it.
 */
#include "ui/CardsScreen.h"

#include "ui/Com_UiTitle.h"
#include "ui/Page_help.h"
#include "ui/UIManager.h"
#include "ui/chosen_tab.h"

void CardsScreen::showDetails(std::string_view title, std::int32_t card) {
  chosenTab<std::int32_t>(*this) = card;
  turn(true, title);
}

// Returns 0 while details are open, so a refresh doesn't open them again.
std::int32_t CardsScreen::cardToReopen() const { return detailsShow_ ? 0 : chosenTab<std::int32_t>(*this); }
std::int32_t CardsScreen::openCard() const { return detailsShow_ ? chosenTab<std::int32_t>(*this) : 0; }

void CardsScreen::leave() { MainManager::UI().CloseUI(*this); }

void CardsScreen::goBack() {
  if (!detailsShow_ || cameForDetails_) return leave();
  // Cleared before the list returns; otherwise cardToReopen() would lead straight back to the
  // details.
  chosenTab<std::int32_t>(*this) = 0;
  backToCards();
}

void CardsScreen::turn(bool details, std::string_view title) {
  detailsShow_ = details;
  cards_.setActive(!details);
  details_.setActive(details);
  std::function<void()> cross;
  if (frame_.closesOnlyItself) cross = [this] { leave(); };
  ShowTitle(
      *title_, title, [this] { goBack(); }, [this] { Page_help::Open(frame_.help); }, cross)
      .Btn_Help.setActive(!details && !frame_.help.empty());
}
