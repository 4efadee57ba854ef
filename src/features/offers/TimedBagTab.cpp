// Tab with an offer over several days. The player earns a gift bag on each day on which he pays enough real money. When he has
// earned all these bags, he also gets a final one.
#include <algorithm>

#include "app/Util.h"
#include "data/server_clock.h"
#include "data/tables/offers.h"
#include "features/offers/BoonsTab.h"
#include "features/offers/OfferChests.h"
#include "features/offers/Page_Boons.h"
#include "handlers/Preference.h"
#include "ui/TextColorManager.h"

namespace {

// One message fills the whole tab: the chests, the final bag and the selected day. Tapping a chest
// changes only the day shown below, using the states kept from that message.
class TimedBagTab : public BoonsTab {
  AwardIcons Tran_LimitGiftICon{this, "Tran_LimitHead/Tran_LimitGiftICon"};
  Text Txt_jingdu{this, "Tran_LimitHead/Txt_jingdu"};
  OfferButton Btn_Lingqu{this, "Tran_LimitHead/Btn_Lingqu", "Txt_buttonhin"};
  OfferChests Tran_BoxGift{this, "Tran_BoxGift"};
  AwardIcons Tran_LimitGiftPosIcon{this, "Tran_LimitFoot/Tran_LimitGiftPosIcon"};
  Text Txt_TodayLimitTopup{this, "Tran_LimitFoot/Txt_TodayLimitTopup"};
  OfferButton Btn_TopupGo{this, "Tran_LimitFoot/Btn_TopupGo", "Txt_TopUpGo"};

  // In the order of the table. A position here is also the index of the chest and the number of
  // days since the offer began.
  std::vector<const ConfigLimitRechargeDaily*> daily;
  const ConfigLimitRechargeDaily* finalBag_ = nullptr;
  OrderedMap<std::int32_t, std::int32_t> State;
  // The id of the day's table row, not its index, because the request for the award needs the id.
  std::int32_t shownDay_ = 0;

  void OnLoadedUIObj() override {
    listen(&TimedBagTab::CreatTimeLimitInfo);
    setOnClick([this] { GameMsgHandler::Send_C2G_TimedBag_GetAward(finalBag_->Id); }, Btn_Lingqu.button);
    setOnClick([this] { GoTimeClick(); }, Btn_TopupGo.button);
    Tran_BoxGift.tapped = [this](int index) { LimitGiftPosIconshow(index); };
    // The first row of this type becomes the final bag, and further ones are ignored. All other
    // rows are days.
    constexpr int finalType = 2;
    for (const auto& row : ConfigUtil::mConfigLimitRechargeDailyData)
      if (row.Type != finalType) daily.push_back(&row);
      else if (!finalBag_) finalBag_ = &row;
  }

  void onSelected() override { GameMsgHandler::Send_C2G_TimedBag_Info(); }

  void CreatTimeLimitInfo(const G2C_TimedBag_Info& info) {
    // Without days, the division below would be by zero and nextStep() would return -1. Returning
    // before open() leaves the panel closed.
    if (!finalBag_ || daily.empty()) return;
    open();
    // Must be stored before showFinalBag() and LimitGiftPosIconshow(), which read it.
    State = info.DictInfo;
    std::vector<OfferChests::Step> chests;
    for (const auto* day : daily)
      chests.push_back({Util::StringFormat("GiftActivity_dec1", chests.size() + 1), State.get(day->Id)});
    // A bag counts as earned even if it hasn't been claimed yet. With two days claimed and one
    // claimable out of six, the bar is at 3 / 6 = 0.5.
    const auto done =
        std::ranges::count_if(chests, [](const auto& day) { return day.state == Claimable || day.state == Claimed; });
    Tran_BoxGift.show(chests, float(done) / float(daily.size()));
    showFinalBag(int(done));
    Txt_TodayLimitTopup.say("ChargeDec5", info.Schedule);
    LimitGiftPosIconshow(Tran_BoxGift.nextStep(chests));
  }

  void showFinalBag(int done) {
    const int days = int(daily.size());
    const auto colored = [](int color, int count) {
      return TextColorManager::GetHtmlColorStringByIndex(color, std::to_string(count));
    };
    Tran_LimitGiftICon.show(finalBag_->Reward);
    // At 3 of 7 days only the 3 is coloured. At 7 of 7 both numbers are, in another colour.
    Txt_jingdu.show(done < days ? Util::StringFormat("ChargeDec3", colored(11, done), days)
                                : Util::StringFormat("ChargeDec3", colored(10, done), colored(10, days)));
    // The final bag's own state matters only once all days are earned. Then each state except
    // Claimed enables the button.
    if (done < days) Btn_Lingqu.show(ButtonType::green6, false, "ChargeDec4");
    else if (State.get(finalBag_->Id) == Claimed) Btn_Lingqu.showClaimed(ButtonType::green6);
    else Btn_Lingqu.show(ButtonType::green6, true, "Fund_dec_3");
  }

  void LimitGiftPosIconshow(int index) {
    const auto& day = *daily[std::size_t(index)];
    shownDay_ = day.Id;
    Tran_BoxGift.pointAt(index);
    Tran_LimitGiftPosIcon.show(day.Reward);
    const auto* offer = screen().offer(id);
    // Counts full days since the offer began: 30 hours give 1, so index 1 is today and index 2 is
    // still to come. If the offer isn't in the list, -1 turns this check off.
    const int today = offer ? (UIDataManager::ServerDateTime() - offer->TimeOpen).Days() : -1;
    const auto state = State.get(day.Id);
    // A future day is tested first, so its button is disabled whatever its state. For a day that
    // has begun, the button claims the bag or, if the state is NotReached, leads to the payment.
    if (today >= 0 && today < index) Btn_TopupGo.show(ButtonType::yellow5, false, "ChargeDec1");
    else if (state == Claimed) Btn_TopupGo.showClaimed();
    else if (state == Claimable) Btn_TopupGo.show(ButtonType::green6, true, "Fund_dec_3");
    else Btn_TopupGo.show(ButtonType::yellow5, state == NotReached, "ChargeLimit_dec5");
  }

  void GoTimeClick() {
    // Reads the state at the time of the click, so the action follows the latest message.
    if (State.get(shownDay_) == Claimable) GameMsgHandler::Send_C2G_TimedBag_GetAward(shownDay_);
    else goRecharge();
  }
};

const BoonsTab::Registration<TimedBagTab> registration{EPreferenceId::袁绍来袭, "Tran_TimeLimitGift"};

}  // namespace
