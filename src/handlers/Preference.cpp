/*
 * Handles the answers about offers, claimed rewards and store purchases. Answers about an offer's
 * state update the flags in BoonsManager or mark the offer as refreshed in OfferSales. Answers
 * with a reward open the award window, and many then request the offer's state again, so that the
 * screens get the new state through the first group of handlers. Rewards of purchases pass through
 * a check for repetition first.
 */
#include "handlers/Preference.h"

#include <algorithm>

#include "data/pending_purchases.h"
#include "data/tables/offers.h"
#include "handlers/Purchase.h"
#include "net/Handlers.h"
#include "net/ScreenRequests.h"
#include "stores/BoonsManager.h"
#include "ui/OpenUIManager.h"

namespace {

using namespace GameMsgHandler;
using enum ERechargeType;

// Generic, so that one lambda serves every answer type whose body has a ListAward. Using it for an
// answer without that member fails to compile.
constexpr auto rewarded = [](const auto& answer) { MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward); };

// Shows the reward of a purchase, but only once. The server sends the reward again if the client has reported the purchase twice.
constexpr auto bought = [](const auto& answer) {
  // The check uses the message's ProtocolId, so each kind of purchase is judged by its own message
  // type.
  if (isNewReward(answer.header.ProtocolId)) rewarded(answer);
};

// Returns a handler that shows the reward and then requests the offer's new state.
template <class Request, class Show = decltype(rewarded)>
auto rewardedThen(const Sender<Request>& ask, Show show = rewarded) {
  // Keeps a reference to the Sender, which must therefore outlive the handler. The Senders passed
  // here are named objects, not temporaries; a temporary would leave a dangling reference. The
  // function show is copied instead.
  return [&ask, show](const auto& answer) {
    show(answer);
    // Runs even if show displays nothing. When bought skips a repeated reward, the offer's state
    // is still requested.
    ask();
  };
}

// The offer's type is a template argument, so the lambda needs no capture and each type gets its
// own handler.
template <ERechargeType Type>
constexpr auto offerRefreshed = [](const auto&) { OfferSales::markRefreshed(Type); };

void offersReceived(const Received<G2C_Preference_Info>& answer) {
  auto& offers = BoonsManager::Instance();
  // The table is keyed by plain integers, so the enum value has to be cast.
  const auto begun = answer.body.ListInfo.get(int(EPreferenceId::袁绍来袭)).TimeOpen;
  // std::exchange stores the new start time and returns the old one for the comparison. If 100 was
  // stored and 200 arrives, the flag is cleared; if 200 arrives again, the flag keeps its value.
  // Without this comparison, each refresh would discard what timedBag has found out.
  if (std::exchange(offers.TimeLimitOpen, begun) != begun) offers.TimeLimitHaveDown = false;  // a new timed offer has begun
}

void timedBag(const Received<G2C_TimedBag_Info>& answer) {
  constexpr int claimed = 3;
  // True only if no bag has a state other than 3. The states 3, 3 and 1 give false. An empty
  // DictInfo gives true, because all_of accepts an empty range.
  BoonsManager::Instance().TimeLimitHaveDown =
      std::ranges::all_of(answer.body.DictInfo, [](const auto& bag) { return bag.second == claimed; });
}

void cumulativeBuy(const Received<G2C_CumulativeBuy_Info>& answer) {
  // A NextId of 0 means that no further purchase follows; any other value sets the flag back to
  // false.
  BoonsManager::Instance().ToTaltopDown = answer.body.NextId == 0;
}

// The entries for claimed rewards use rewardedThen with the Sender that requests the same offer's
// state. The level bag differs: its handler only requests the state and doesn't open the award
// window itself. Purchases use bought instead of rewarded, because the same reward can arrive
// twice. For a new offer, add both the state entry and the reward entry, or the screens will keep
// showing the state from before the claim.
const Handlers handlers{
    // --- state of an offer
    on<G2C_Preference_Info>("Recive_Preference_Info", offersReceived).reads().announce("UI_G2C_Preference_Info"),
    on<G2C_Preference_SpiritInfo>("Recive_Preference_SpiritInfo").reads().announce("UI_G2C_Preference_SpiritInfo"),
    on<G2C_DailyBag_Info>("ReceiveDailyGiftMsg", offerRefreshed<充值获得每日礼包>).reads().announce("UI_G2C_DailyGiftInfo"),
    on<G2C_LevelBag_Info>("Recive_LevelBag_Info").reads().announce("Page_Boons_C2G_LevelBag_Info"),
    on<G2C_TimedBag_Info>("Receive_G2C_TimedBag_Info", timedBag).reads().announce("UI_Page_Boons_G2C_TimedBag_Info"),
    on<G2C_MonthlyBag_Info>("Receive_G2C_MonthlyBag_Info", offerRefreshed<充值获得每月礼包>)
        .reads()
        .announce("Page_Boons_C2G_MonthlyBag_Info"),
    on<G2C_MustBuy_Info>("Receive_G2C_MustBuy_Info", offerRefreshed<充值获得必买礼包>)
        .reads()
        .announce("UI_Page_Boons_G2C_MustBuy_Info"),
    on<G2C_LvFund_Info>("Receive_G2G_LvFund_Info", offerRefreshed<充值获得基金>)
        .reads()
        .announce("UI_Page_Boons_G2G_LvFund_Info"),
    on<G2C_CumulativeCharge_Info>("Receive_G2C_CumulativeCharge_Info")
        .reads()
        .announce("UI_Page_Boons_G2C_CumulativeCharge_Info"),
    on<G2C_CumulativeBuy_Info>("Receive_G2C_CumulativeBuy_Info", cumulativeBuy)
        .reads()
        .announce("UI_Page_Boons_G2C_CumulativeBuy_Info"),
    on<G2C_TimedCharge_Info>("Receive_G2C_TimedCharge_Info").reads().announce("UI_Page_Boons_G2C_TimedCharge_Info"),

    // --- claimed rewards
    on<G2C_Preference_SpiritGet>("Recive_Preference_SpiritGet", rewardedThen(Send_Preference_SpiritInfo)),
    on<G2C_Preference_SpiritGetadd>("Recive_Preference_SpiritGetadd", rewardedThen(Send_Preference_SpiritInfo)),
    on<G2C_LevelBag_GetAward>("Recive_LevelBag_GetAwar", [](const auto&) { Send_LevelBag_Info(); })
        .gives()
        .announce("Page_Boons_C2G_LevelBag_GetAward"),
    on<G2C_TimedBag_GetAward>("Receive_G2C_TimedBag_GetAward", rewardedThen(Send_C2G_TimedBag_Info)),
    on<G2C_FirstCharge_GetAward>("Receive_G2C_FirstCharge_GetAward", rewarded).announce("UI_Page_Boons_G2C_FirstCharge"),
    on<G2C_LvFund_GetSelfAward>("Receive_G2C_LvFund_GetSelfAward", rewardedThen(Send_C2G_LvFund_Info)),
    on<G2C_LvFund_GetGlobalAward>("Receive_G2C_LvFund_GetGlobalAward", rewardedThen(Send_C2G_LvFund_Info)),
    on<G2C_CumulativeCharge_GetAward>("Receive_G2C_CumulativeCharge_GetAward", rewardedThen(Send_C2G_CumulativeCharge_Info)),
    on<G2C_CumulativeBuy_Buy>("Receive_G2C_CumulativeBuy_Buy", rewardedThen(Send_C2G_CumulativeBuy_Info)),
    on<G2C_TimedCharge_GetAward>("Receive_G2C_TimedCharge_GetAward", rewardedThen(Send_C2G_TimedCharge_Info)),

    // --- purchases in the store
    on<G2C_DailyBag_PushAward>("ReceivePurchaseDailyGift", bought)
        .request(C2G_DailyBag_GetAward::ProtocolId)  // request that claims the free daily bag
        .noLock()                                    // some servers don't answer this request
        .givesUnanswered()
        .lost([] { ScreenRequests::Instance().refresh(); })
        .announce("UI_G2C_PurchaseDailyGiftInfo"),
    on<G2C_MustBuy_PushAward>("Receive_G2C_MustBuy_PushAward", rewardedThen(Send_C2G_MustBuy_Info, bought)).push(),
    on<G2C_MonthlyBag_PushAward>("Receive_G2C_MonthlyAward_Info", rewardedThen(Send_C2G_MonthlyBag_Info, bought)).push(),
    on<G2C_Vip_PushAward>("Receive_G2C_Vip_PushAward", bought).push().announce(" UI_Page_Boons_G2C_Vip_PushAward"),
    on<G2C_MonthlyCard_PushAward>("Receive_G2C_MonthlyCard_PushAward", bought)
        .push()
        .announce("UI_Page_Boons_G2C_MonthlyCard_PushAward"),
    on<G2C_LvFund_PushAward>("Receive_G2C_LvFund_PushAward", bought).push().announce("UI_Page_Boons_G2G_LvFund_RefreshPage"),
};

}  // namespace
