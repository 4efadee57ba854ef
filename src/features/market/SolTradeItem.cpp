/*
 * Shows an order and, for the player's own orders, a time left that is updated every second.
 * SetInfo() stores the expiry time, and showTimeLeft() works from it on each tick.
 */
#include "features/market/SolTradeItem.h"

#include <algorithm>

#include "data/server_clock.h"
#include "engine/ui/second_tap.h"
#include "protocol/economy/Exchange.h"

void SolTradeItem::OnLoadedUIObj() {
  everySecond([this] { showTimeLeft(); });
}

void SolTradeItem::SetInfo(const CLS_DesignInfo& order, std::int64_t groupSize, std::string_view kind, bool own) {
  node().getOrAdd<ui::TapContext>().version = order.Id;
  Txt_Trade_Type.say(kind);
  // Counts whole groups only: 250 units in groups of 100 are 2 groups. A group size of 0 gives 0
  // instead of a division by zero.
  Txt_Trade_Item_Num.say("Exchange_groups", groupSize > 0 ? order.Count / groupSize : 0);
  Txt_Trade_Item_Money.say("Exchange_price", order.Price);
  Txt_Trade_Name->setPlain(order.Name);
  expires_ = order.DtExpire;
  showTimeLeft();
  Txt_Trade_Name.setActive(!own);
  for (const ControlBase* control : std::initializer_list<const ControlBase*>{&Txt_Trade_Item_Time, &Btn_Trade_Item_Delete})
    control->setActive(own);
}

void SolTradeItem::showTimeLeft() {
  // An expired order stays at zero instead of showing a negative time.
  const auto left = std::max(expires_ - UIDataManager::ServerDateTime(), TimeSpan());
  Txt_Trade_Item_Time.say("Exchange_timeLeft", left.Days(), left.Hours(), left.Minutes());
}
