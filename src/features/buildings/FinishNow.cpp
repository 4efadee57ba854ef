/*
 * Shows what it costs to finish a level at once, in gold or in ingots, and sends the requests.
 * load() connects the buttons. showPrices() stores the site, whether work has begun and the
 * minutes, and the taps use these values, so it must run before a tap can mean anything. Gold is
 * confirmed in a separate purchase window, ingots in a dialog inside the panel that the player can
 * switch off. closeConfirmation() closes both.
 */
#include "features/buildings/FinishNow.h"

#include "data/lord.h"
#include "data/screen_state.h"
#include "engine/ui/second_tap.h"
#include "features/buildings/Com_BuildInfoNew.h"
#include "features/buildings/finish_price.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Speedup.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

void FinishNow::load() {
  closeConfirmation();
  panel.setOnClick([this] { Btn_QuicklyBuildClick(); }, panel.Btn_QuicklyBuild);
  panel.setOnClick([this] { Btn_CompleteImmediatelyClick(); }, panel.Btn_CompleteImmediately);
  panel.setOnClick(
      [this] {
        // The "don't show again" choice is stored only on OK; cancel and close discard it.
        UIDataManager::choices().Btn_CompleteImmediatelyDontTip = panel.Tog_ShowTimeCostTog->on();
        completeImmediately();
      },
      panel.Btn_ShowTimeCostOK);
  for (const auto* away : {&panel.Btn_ShowTimeCostcancel, &panel.Btn_ShowTimeCostclose})
    panel.setOnClick([this] { closeConfirmation(); }, *away);
}

void FinishNow::closeConfirmation() {
  panel.Tran_ShowTimeCost.setActive(false);
  // asking_ is set only when the purchase window has been opened for gold.
  if (asking_) asking_->back();
}

bool FinishNow::isFreeNow() const { return timePrices().isFree(minutes_); }

void FinishNow::showPrices(const CLS_BuildingPlayerInfo& building, float minutes, bool ready, int requiredLordLevel) {
  if (place_ != building.Id || begun_ != building.IsInBuilding) closeConfirmation();  // the dialog's price is outdated
  panel.node().getOrAdd<ui::TapContext>().version = building.Level;
  place_ = building.Id;
  begun_ = building.IsInBuilding;
  minutes_ = minutes;
  // Shared by both buttons: a free price shows the "free" text in place of the currency mark.
  const auto show = [](const Text& price, const Image& mark, const Text& free, bool isFree, int cost, int color) {
    mark.setActive(!isFree);
    free.setActive(isFree);
    price->setText(std::to_string(cost));
    price->setColor(TextColorManager::GetColorByIndex(color));
  };
  const int gold = FreeNumberOfGoldPiecesNeed(minutes_);
  show(panel.Txt_QuicklyBuildIngotcount, panel.Img_QuicklyBuildIngot, panel.Txt_QuicklyBuildIngotfree, isFreeNow(), gold,
       lord().Gold < gold ? textColor::red : textColor::white);
  UIDataManager::SetButtonToGrey(*panel.Btn_QuicklyBuild, ButtonType::yellow5, ready);

  constexpr int opensAtVip = 2;
  const int ingots = timePrices().ingotsToFinish(minutes_, building, lord());
  // The ingot button is free only when its own price is 0. The gold button uses isFreeNow(), which
  // looks at the time alone.
  const bool offered = lord().VipLevel >= opensAtVip, isFree = ingots == 0;
  show(panel.Txt_CompleteImmediatelyIngotcount, panel.Img_CompleteImmediatelyIngot, panel.Txt_CompleteImmediatelyIngotfree,
       isFree, ingots, lord().Gem < ingots ? textColor::red : textColor::green);
  panel.Txt_ShowTimeCostdesc.show(ingots);  // updates the price in the confirmation dialog, which may be open
  panel.Btn_CompleteImmediately.setActive(offered);
  // show() has just made the mark or the "free" text visible, so both must be hidden again after
  // it.
  if (!offered) {
    panel.Img_CompleteImmediatelyIngot.setActive(false);
    panel.Txt_CompleteImmediatelyIngotfree.setActive(false);
  }
  // The lord's level matters only before the work begins. Example: with level 10 required, a lord
  // of level 8 can't use the button, but can once the work is running and he has enough ingots.
  // `ready` plays no part, since ingots also replace resources.
  const bool levelReached = begun_ || lord().Level >= requiredLordLevel;
  UIDataManager::SetButtonToGrey(*panel.Btn_CompleteImmediately, ButtonType::green6, levelReached && lord().Gem >= ingots);
}

void FinishNow::Btn_QuicklyBuildClick() {
  // Copies the site and state at the tap, so that a later confirmation applies to the building the
  // player was asked about. If the work hasn't begun, a request to start it goes out before the
  // one to finish it.
  const auto build = [place = place_, begun = begun_] {
    if (!begun) GameMsgHandler::SendRequestQuicklyBuild(place);
    GameMsgHandler::Send_BuildingPlayer_SpeedupComplete(place, ESpeedupType::快速完成);
  };
  if (isFreeNow()) return build();
  asking_ = GameHelper::ShowComPurchaseWindow()
                .LoadTitle("QuickPurchase_tips_1")
                .LoadWarningTips("QuickPurchase_tips_2")
                .LoadIngotInfo(FreeNumberOfGoldPiecesNeed(minutes_))
                .SetSureBtnClickCallback(build);
}

void FinishNow::Btn_CompleteImmediatelyClick() {
  if (UIDataManager::choices().Btn_CompleteImmediatelyDontTip || isFreeNow()) return completeImmediately();
  panel.Img_ShowTimeCostIcon.show("ui_icon_yuanbao");
  // Takes over the price that showPrices() last wrote on the button; later calls update it while
  // the dialog is open.
  panel.Txt_ShowTimeCostdesc.show(panel.Txt_CompleteImmediatelyIngotcount->text());
  panel.Tog_ShowTimeCostTog->setOn(false);
  panel.Tran_ShowTimeCost.setActive(true);
}

// Reached from the dialog's OK or directly from the button. Unlike the gold button, it sends one
// request whether or not the work has begun.
void FinishNow::completeImmediately() {
  closeConfirmation();
  GameMsgHandler::Send_BuildingPlayer_SpeedupComplete(place_, ESpeedupType::立即完成);
}
