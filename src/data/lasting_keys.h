#pragma once
// Keys of stored data that stays on the device when the player logs out or changes the account, because he would otherwise lose
// what he has paid for or won. The lord's id (data/LordId.h) is stored with the data, so that no other lord gets it.
#include <array>
#include <string_view>

namespace LastingKeys {

// Each account's last order in an app store (sdk/open_orders.h), in preferences(). An order begins with the account's id.
inline constexpr std::string_view orders = "randomDataKeyForPlayerPrefs";
// The lords who have made the latest orders (sdk/open_orders.h), in preferences().
inline constexpr std::string_view orderBuyers = "orderBuyers";
// Paid purchases that the game server hasn't confirmed (data/pending_purchases.h), in protectedStore().
inline constexpr std::string_view paidPurchases = "paidPurchases";
// Battle results that the game server hasn't answered (net/AwaitedRequests.h), in protectedStore().
inline constexpr std::string_view battleResults = "battleResult";

inline constexpr std::array all{orders, orderBuyers, paidPurchases, battleResults};

}  // namespace LastingKeys
