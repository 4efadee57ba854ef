#pragma once
// Tracks purchases for real money, from the player's tap until the server has sent the offer's new state.
#include <string_view>
#include <vector>

#include "app/news.h"
#include "data/LordId.h"
#include "protocol/activity/Purchase.h"

namespace UIDataManager {

// After `seconds`, searches the app store for purchases that were paid but not delivered.
void CheckRecentOrderState(float seconds);

}  // namespace UIDataManager

// Purchases that were paid in the app store, but that the game server hasn't confirmed yet. They are saved on the device, so that
// no purchase is lost if the connection breaks or the app ends.
namespace PaidPurchases {

std::vector<CLS_PurchaseData> ofPlayer();  // purchases of the current lord
void add(const CLS_PurchaseData& purchase, const LordId& buyer);
void remove(std::string_view purchaseId);

}  // namespace PaidPurchases

struct OffersChanged {};  // event: an offer may have become available or unavailable
enum class ERechargeType;

// Blocks offers (rows of ConfigRecharge) that the player is buying or has just bought, so that he doesn't buy one twice.
namespace OfferSales {

bool isUnderWay(int offer);              // true if the offer is blocked
void setPaying(int offer);               // sets the offer that the player is buying now; 0: none
void markDelivered(int offer);           // blocks the offer until markRefreshed() is called for its type
void markRefreshed(ERechargeType type);  // unblocks the delivered offers of this type, because the server has sent their state

}  // namespace OfferSales
