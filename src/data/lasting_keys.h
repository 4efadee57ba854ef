#pragma once
// Keys of stored data that stays on the device when the player logs out or changes the account, because he would otherwise lose
// what he has paid for or won. Each entry names its account, so the data is never used for another one.
#include <array>
#include <string_view>

namespace LastingKeys {

// Each account's last order in an app store (sdk/open_orders.h), in preferences(). An order begins with the account's id.
inline constexpr std::string_view orders = "randomDataKeyForPlayerPrefs";
// Paid purchases that the game server hasn't confirmed (data/pending_purchases.h), in protectedStore(). The field "player"
// contains the lord's id.
inline constexpr std::string_view paidPurchases = "paidPurchases";
// Battle results that the game server hasn't answered (net/AwaitedRequests.h), in protectedStore(). The field "player" contains
// the lord's id.
inline constexpr std::string_view battleResults = "battleResult";

inline constexpr std::array all{orders, paidPurchases, battleResults};

}  // namespace LastingKeys
