/*
 * Shows a price as a split between gold and ingots, and runs the caller's callback once the player
 * confirms. The Load functions return the window, so calls can be chained in any order.
 * LoadIngotInfo() decides whether the player can pay, and OnSureBtnClick() reads that result.
 * Without a call to LoadIngotInfo(), confirming only closes the window and shows the prompt.
 */
#include "ui/Com_PurchaseWindow.h"

#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/payments.h"
#include "data/player_news.h"
#include "data/tables/items.h"
#include "ui/Com_PropIcon.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/award_tip.h"

void Com_PurchaseWindow::OnLoadedUIObj() {
  LoadTitle("QuickPurchase_tips_11");
  // Both parts stay hidden until LoadItemInfo() or LoadWarningTips() shows them.
  Tran_Item.setActive(false);
  Tran_Warning.setActive(false);
  setOnClick([this] { OnSureBtnClick(); }, Btn_Sure);
  listen<LordChanged>([this] {  // the player's gold or ingots may have changed
    if (price_) LoadIngotInfo(*price_);
  });
  for (const ControlBase* away : std::initializer_list<const ControlBase*>{&Btn_Cancel, &Btn_Close, &Img_Shade})
    setOnClick([this] { CloseWindow(); }, *away);
}

Com_PurchaseWindow& Com_PurchaseWindow::LoadTitle(std::string_view title) {
  Txt_Title.say(title);
  return *this;
}

Com_PurchaseWindow& Com_PurchaseWindow::LoadItemInfo(std::int32_t itemId, EAwardType awardType, std::int64_t num) {
  Tran_Item.setActive(true);
  auto& icon = MainManager::UI().createUI<Com_PropIcon>(*this, Tran_ItemIcon.node());
  icon.SetIcon(itemId, awardType, Com_PropIcon::ClickType::click, num,
               [this, awardType, &icon](const auto&, Node& tapped) { openAwardTip(*this, tapped, awardType, icon.getPropId()); });
  // Only 道具 uses `itemId` to find the name; for other types, the award type alone selects the row.
  const auto* item =
      awardType == EAwardType::道具 ? ConfigUtil::mConfigItemData[itemId] : UIDataManager::GetItemConfigByAwardType(awardType);
  if (item) Txt_ItemName.say(item->Name);
  return *this;
}

Com_PurchaseWindow& Com_PurchaseWindow::LoadWarningTips(std::string_view tips) {
  Tran_Warning.setActive(true);
  Txt_Warning.say(tips);
  return *this;
}

Com_PurchaseWindow& Com_PurchaseWindow::LoadIngotInfo(std::int64_t boundIngotCost) {
  price_ = boundIngotCost;
  const auto [gold, ingots] = paymentOf(boundIngotCost);
  IsIngotEnough = UserDataManagerClient::GetUserGem() >= ingots;
  // A price of 0 still shows the gold part with 0. If gold is 0 and ingots are 20, only the ingot
  // part is visible.
  Tran_BoundIngot.setActive(gold > 0 || ingots == 0);
  Tran_Ingot.setActive(ingots > 0);
  Txt_Ingot_Cost_Bound.show(gold);
  Txt_Ingot_Cost.show(ingots);
  Txt_Ingot_Cost->setColor(TextColorManager::GetColorByIndex(IsIngotEnough ? textColor::white : textColor::red));
  return *this;
}

Com_PurchaseWindow& Com_PurchaseWindow::SetSureBtnClickCallback(Action sure) {
  HandleSureBtnClick = std::move(sure);
  return *this;
}

void Com_PurchaseWindow::OnSureBtnClick() {
  // The copy keeps the callback usable whatever happens to the member once the window is closed.
  const auto sure = HandleSureBtnClick;
  CloseWindow();
  if (!IsIngotEnough) return prompt("Ins_20190829_017");
  if (sure) sure();
}

void Com_PurchaseWindow::CloseWindow() {
  MainManager::UI().removeUI(*this);  // hides the window at once, so that a second tap can't pay again
}
