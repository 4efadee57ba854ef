#include "ui/CardsScreen.h"

#include "ui/Com_UiTitle.h"
#include "ui/Page_help.h"
#include "ui/UIManager.h"

void CardsScreen::leave() { MainManager::UI().CloseUI(*this); }

void CardsScreen::goBack() {
  if (detailsShow_ && !cameForDetails_) backToCards();
  else leave();
}

void CardsScreen::turn(bool details, std::string_view title) {
  detailsShow_ = details;
  cards_.setActive(!details);
  details_.setActive(details);
  std::function<void()> cross;
  if (frame_.crossLeaves) cross = [this] { leave(); };
  ShowTitle(*title_, title, [this] { goBack(); }, [this] { Page_help::Open(frame_.help); }, cross)
      .Btn_Help.setActive(!details && !frame_.help.empty());
}
