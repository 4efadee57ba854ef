#pragma once
// Keys of stored data that stays on the device when the player logs out or changes the account. For orders and battle results, the
// lord's id (data/LordId.h) is stored with the data, so that no other lord gets what the player has paid for or won.
#include <array>
#include <string_view>

namespace LastingKeys {

// The payload of the latest order in an app store (sdk/KestoSDK.h), in preferences().
inline constexpr std::string_view recentOrder = "randomDataKeyForPlayerPrefs";
// Orders in an app store that the game server hasn't delivered (data/pending_purchases.h), in protectedStore().
inline constexpr std::string_view orders = "orders";
// The ids of the orders that the game server delivered last (data/pending_purchases.h), in protectedStore().
inline constexpr std::string_view deliveredOrder = "deliveredOrder";
// Battle results that the game server hasn't answered (net/AwaitedRequests.h), in protectedStore().
inline constexpr std::string_view battleResults = "battleResult";
// 1 if the player wants notifications (sdk/KestoSDK.h), in preferences(). He chooses beside the terms, and in the settings.
inline constexpr std::string_view notifications = "isShowPushMessage";

inline constexpr std::array all{recentOrder, orders, deliveredOrder, battleResults, notifications};

}  // namespace LastingKeys
