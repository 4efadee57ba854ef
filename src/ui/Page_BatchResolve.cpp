/*
 * Lets the player tick qualities and hands the ticked ones to the caller's callback. The confirm
 * button follows the toggles, so an empty choice can't be confirmed.
 */
#include "ui/Page_BatchResolve.h"

#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_BatchResolve> screen{EUIOderType::TopUI};

void Page_BatchResolve::open(Confirm confirm) {
  MainManager::UI().open<Page_BatchResolve>();
  MainManager::UI().refreshUI<Page_BatchResolve>(confirm);
}

void Page_BatchResolve::OnLoadedUIObj() {
  setOnClick(closer(), Btn_Cancle);
  setOnClick(closer(), Btn_Close);
  setOnClick([this] { OnConfirmBtnClick(); }, Btn_Confirm);
  const auto showWhetherAnyChosen = [this](bool) { UIDataManager::setButtonEnable(*Btn_Confirm, !chosen().empty()); };
  for (const auto& quality : qualities_) quality->changed.add(scope(), showWhetherAnyChosen);
  // The toggles report only changes, so this call sets the button's first state. The argument is
  // ignored.
  showWhetherAnyChosen(true);
}

std::vector<std::int32_t> Page_BatchResolve::chosen() const {
  std::vector<std::int32_t> qualities;
  // Index 0 stands for quality 1: with toggles 0 and 2 on, the result is {1, 3}.
  for (int i = 0; i < int(std::size(qualities_)); ++i)
    if (qualities_[i]->on()) qualities.push_back(i + 1);
  return qualities;
}

void Page_BatchResolve::OnConfirmBtnClick() {
  MainManager::UI().CloseUI(*this);
  if (HandleConfirm) HandleConfirm(chosen());
}
