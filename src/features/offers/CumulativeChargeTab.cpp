// Tab with awards for the total amount of real money that the player has paid. When he has claimed an award, the next one
// appears.
#include "app/Util.h"
#include "data/tables/offers.h"
#include "features/offers/BoonsTab.h"
#include "features/offers/Page_Boons.h"
#include "handlers/Preference.h"
#include "protocol/core/player_flags.h"

namespace {

class CumulativeChargeTab : public BoonsTab {
  Text Txt_TotalRecNot{this, "Txt_TotalRecNot"};
  AwardIcons Tran_TotalGiftPos{this, "Tran_TotalGiftPos"};
  OfferButton Btn_TotalReceivbut{this, "Btn_TotalReceivbut", "Txt_TotalReceivbut"};

  void OnLoadedUIObj() override {
    listen(&CumulativeChargeTab::CreatCumulativeInfo);
    setOnClick([this] { ToBugTotalTop(); }, Btn_TotalReceivbut.button);
  }

  // The reply to this request opens the tab and fills it, through CreatCumulativeInfo().
  void onSelected() override { GameMsgHandler::Send_C2G_CumulativeCharge_Info(); }

  void CreatCumulativeInfo(const G2C_CumulativeCharge_Info& info) {
    const auto* step = stepOrLast(ConfigUtil::mConfigRechargeGiftData, info.NextId);
    if (!step) return;
    open();
    Tran_TotalGiftPos.show(step->Reward);
    // NextId 0 means that the last award has been claimed. Returning here skips the calculation of
    // a missing amount, which makes sense only for a step that is still ahead.
    if (info.NextId == 0) {
      Txt_TotalRecNot.say("ChargeLimit_dec7");
      return Btn_TotalReceivbut.showClaimed();
    }
    // Price is the total to reach and Schedule the total so far. With 100 and 70, 30 is missing
    // and the text names that amount; at 0 or below, the button shows the claim caption.
    const auto missing = step->Price - info.Schedule;
    Txt_TotalRecNot.say(missing > 0 ? Util::StringFormat("RechargeGift_title_desc_1", std::to_string(missing) + " ")
                                    : "ChargeLimit_dec6");
    Btn_TotalReceivbut.show(ButtonType::yellow5, true, missing > 0 ? "ChargeLimit_dec5" : "Fund_dec_3");
  }

  // Follows the player's flag, not the latest info message: 1 claims the award, 0 leads to the
  // recharge page, and other values do nothing. The flag is read once, so one tap can't do both.
  void ToBugTotalTop() {
    const auto mark = Page_Boons::mark(EFlagInt::累计充值领取标识);
    if (mark == 1) GameMsgHandler::Send_C2G_CumulativeCharge_GetAward();
    if (mark == 0) goRecharge();
  }
};

const BoonsTab::Registration<CumulativeChargeTab> registration{EPreferenceId::累计充值礼包, "Tran_TotalTop"};

}  // namespace
