#pragma once
// Keys of stored data that stays on the device when the player logs out or changes the account, because he would otherwise lose
// what he has paid for or won. Each entry names its account, so the data is never used for another one.
#include <array>
#include <string_view>

namespace LastingKeys {

// In preferences(). Orders in an app store (sdk/open_orders.h). An order begins with the account's id at the publisher.
inline constexpr std::string_view orders = "randomDataKeyForPlayerPrefs";
// In protectedStore(). Paid purchases that the game server hasn't confirmed (data/pending_purchases.h). "player": the lord's id.
inline constexpr std::string_view paidPurchases = "paidPurchases";
// In protectedStore(). Battle results that the game server hasn't answered (net/AwaitedRequests.h). "player": the lord's id.
inline constexpr std::string_view battleResults = "battleResult";

inline constexpr std::array all{orders, paidPurchases, battleResults};

}  // namespace LastingKeys
