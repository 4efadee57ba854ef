#pragma once
// Purchases for real money, from the player's tap until the server has sent the offer's new state.
#include <string_view>
#include <vector>

#include "app/news.h"
#include "protocol/activity/Purchase.h"

namespace UIDataManager {

// Key of the preference that stores the latest order of each account, to find purchases that were paid but not delivered.
inline constexpr char pendingOrder[] = "randomDataKeyForPlayerPrefs";

// After `seconds`, searches the store for purchases that were paid but not delivered.
void CheckRecentOrderState(float seconds);

}  // namespace UIDataManager

// Purchases that were paid in the store but that the game server hasn't confirmed yet, oldest first. They are saved on the device
// for each player, so neither a lost connection nor the end of the app loses a purchase.
namespace PaidPurchases {

inline constexpr char key[] = "paidPurchases";  // key in the protected store

std::vector<CLS_PurchaseData> ofPlayer();  // purchases of the logged-in player
void add(const CLS_PurchaseData& purchase, std::int64_t player);
void remove(std::string_view purchaseId);

}  // namespace PaidPurchases

// Offers that are being paid or delivered. Until the delivery, these offers can't be bought again, so that the player doesn't pay
// twice. An offer is a row of ConfigRecharge.
struct OffersChanged {};
enum class ERechargeType;

namespace OfferSales {

bool underWay(int offer);
void paying(int offer);          // the player is paying for `offer` in the store; 0: the payment has ended
void delivered(int offer);       // the offer was delivered, but screens still show the old state
void shown(ERechargeType type);  // the server has sent the current state of all offers of this type

}  // namespace OfferSales
