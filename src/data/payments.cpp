/*
 * Splits a price into gold and ingots, using the lord's current gold and the exchange rate from
 * the constants.
 */
#include "data/payments.h"

#include "app/Util.h"
#include "data/features.h"
#include "data/lord.h"

rules::Payment paymentOf(std::int64_t price) {
  return rules::inGold(price, lord().Gold, std::int64_t(GameHelper::GetConvertFactor()));
}

std::string paymentText(std::int64_t price) {
  const auto [gold, ingots] = paymentOf(price);
  // A part that is 0 isn't mentioned. If both are 0, the text names gold.
  return Util::StringFormat(ingots == 0 ? "Price_Gold" : gold == 0 ? "Price_Ingots" : "Price_GoldAndIngots", gold, ingots);
}
