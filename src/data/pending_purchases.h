#pragma once
// Purchases whose goods haven't been delivered yet.
#include <string_view>
#include <vector>

#include "protocol/activity/Purchase.h"

namespace UIDataManager {

// The preference that names each account's latest order: with it a purchase that was paid but never delivered can still be found.
inline constexpr char pendingOrder[] = "randomDataKeyForPlayerPrefs";

// Asks the store, after so many seconds, for a purchase that was paid but never delivered, until none is left.
void CheckRecentOrderState(float seconds);

}  // namespace UIDataManager

// What the store has been paid for and the game server hasn't answered yet, in the order in which it was bought. Kept on the
// device, for each player: neither a lost link nor the end of the game loses a purchase.
namespace PaidPurchases {

inline constexpr char key[] = "paidPurchases";  // in the protected store

std::vector<CLS_PurchaseData> ofPlayer();  // of the one who is logged in
void add(const CLS_PurchaseData& purchase, std::int64_t player);
void remove(std::string_view purchaseId);

}  // namespace PaidPurchases
