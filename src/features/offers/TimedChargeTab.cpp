// Tab with awards for the total amount of real money that the player pays during a limited time.
#include <algorithm>

#include "app/Util.h"
#include "data/tables/offers.h"
#include "features/offers/BoonsTab.h"
#include "features/offers/OfferChests.h"
#include "handlers/Preference.h"

namespace {

// The chests, steps_ and the thresholds of the bar share one order, so the index of a tapped chest
// leads straight to its step. A message redraws everything, while a tap only shows another step
// from the stored message.
class TimedChargeTab : public BoonsTab {
  OfferChests Tran_AddBoxGift{this, "Tran_AddBoxGift"};
  Text Txt_HasTopupMon{this, "Txt_HasTopupMon"};
  Text Txt_AddInfoNotice{this, "Tran_AddReceivePos/Txt_AddInfoNotice"}, Txt_AddNotice{this, "Tran_AddReceivePos/Txt_AddNotice"};
  AwardIcons Tran_AddTopIConPos{this, "Tran_AddReceivePos/Tran_AddTopIConPos"};
  OfferButton Btn_AddToReceive{this, "Tran_AddReceivePos/Btn_AddToReceive", "Txt_AddToReceive"};

  // Kept because taps and button clicks need the states and the paid amount after the message has
  // been handled.
  G2C_TimedCharge_Info msg;
  std::vector<const ConfigLimitRecharge*> steps_ = ConfigUtil::mConfigLimitRechargeData.rows();
  std::int32_t RecNum = 0;  // id of the step whose award is visible

  void OnLoadedUIObj() override {
    listen(&TimedChargeTab::GetLImitInfo);
    setOnClick([this] { BuyLimitAddClick(); }, Btn_AddToReceive.button);
    Tran_AddBoxGift.tapped = [this](int index) { AddReceivePosShow(index); };
    // progress() needs ascending thresholds, and the chests must follow the same order. Sorting
    // once is enough, since steps_ doesn't change afterwards.
    std::ranges::stable_sort(steps_, {}, &ConfigLimitRecharge::Price);
  }

  void onSelected() override { GameMsgHandler::Send_C2G_TimedCharge_Info(); }

  void GetLImitInfo(const G2C_TimedCharge_Info& info) {
    // nextStep() would return -1 for an empty list, which is no valid index into steps_.
    if (steps_.empty()) return;
    open();
    // Stored before AddReceivePosShow() runs, which reads the state and the paid amount from it.
    msg = info;
    Txt_HasTopupMon.say("ChargeLimit_dec4", info.Schedule);
    std::vector<OfferChests::Step> chests;
    std::vector<std::int32_t> prices;
    for (const auto* step : steps_) {
      chests.push_back({Util::StringFormat("ChargeLimit_dec1", step->Price), info.DictInfo.get(step->Id)});
      prices.push_back(step->Price);
    }
    // With prices of 1000 and 3000 and 2000 paid, one step is passed and half of the next is done,
    // so the bar is at (1 + 0.5) / 2 = 0.75.
    Tran_AddBoxGift.show(chests, OfferChests::progress(prices, info.Schedule));
    AddReceivePosShow(Tran_AddBoxGift.nextStep(chests));
  }

  void AddReceivePosShow(int index) {
    const auto& step = *steps_[std::size_t(index)];
    RecNum = step.Id;
    Tran_AddBoxGift.pointAt(index);
    Txt_AddInfoNotice.say("ChargeLimit_dec2", step.Price);
    Tran_AddTopIConPos.show(step.Reward);
    // Only Claimed disables the button. In the default case it leads to the payment, and the
    // notice names the missing amount: 1000 for a price of 3000 with 2000 paid.
    switch (msg.DictInfo.get(step.Id)) {
      case Claimed: Txt_AddNotice.say("ChargeLimit_dec7"); return Btn_AddToReceive.showClaimed();
      case Claimable:
        Txt_AddNotice.say("ChargeLimit_dec6");
        return Btn_AddToReceive.show(ButtonType::yellow5, true, "major_section_btn_get");
      default:
        Txt_AddNotice.say("ChargeLimit_dec3", formatText("<color=#fe2f2f>{0}</color>", step.Price - msg.Schedule));
        return Btn_AddToReceive.show(ButtonType::yellow5, true, "ChargeLimit_dec5");
    }
  }

  void BuyLimitAddClick() {
    // The same button claims or leads to the payment. The state of the visible step decides at the
    // time of the click.
    if (msg.DictInfo.get(RecNum) == Claimable) GameMsgHandler::Send_C2G_TimedCharge_GetAward(RecNum);
    else goRecharge();
  }
};

const BoonsTab::Registration<TimedChargeTab> registration{EPreferenceId::限时累计充值礼包, "Tran_AddLimitTopUp"};

}  // namespace
