#pragma once
// Between the store and the game server. data/pending_purchases.h has the check that comes after a while.
#include "sdk/KestoSDK.h"

namespace UIDataManager {

void SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data);
void CheckRecentOrderState();  // also fills the product list, if that is empty

}  // namespace UIDataManager
