#include "ui/Page_BatchResolve.h"

#include "ui/UIManager.h"

static const Screen<Page_BatchResolve> screen{EUIOderType::TopUI};

void Page_BatchResolve::open(Confirm confirm) {
  MainManager::UI().open<Page_BatchResolve>();
  MainManager::UI().refreshUI<Page_BatchResolve>(confirm);
}

void Page_BatchResolve::OnLoadedUIObj() {
  const auto close = [this] { MainManager::UI().CloseUI(*this); };
  setOnClick(close, Btn_Cancle);
  setOnClick(close, Btn_Close);
  setOnClick([this] { OnConfirmBtnClick(); }, Btn_Confirm);
}

void Page_BatchResolve::OnConfirmBtnClick() {
  std::vector<std::int32_t> chosen;
  for (int i = 0; i < int(std::size(qualities_)); ++i)
    if (qualities_[i]->on()) chosen.push_back(i + 1);
  if (chosen.empty()) return;
  MainManager::UI().CloseUI(*this);
  if (HandleConfirm) HandleConfirm(std::move(chosen));
}
