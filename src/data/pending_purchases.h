#pragma once
// What the store sells for real money, from the tap that buys it until the server has told how its offer stands since.
#include <string_view>
#include <vector>

#include "app/news.h"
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

// What is on its way to the player isn't for sale: he would pay for it twice. Offers are rows of ConfigRecharge.
struct OffersChanged {};
enum class ERechargeType;

namespace OfferSales {

bool underWay(int offer);
void paying(int offer);          // at the store; 0: no longer
void delivered(int offer);       // but its screen still shows how it stood before
void shown(ERechargeType type);  // the server has told how all of that kind stand

}  // namespace OfferSales
