#pragma once
// Sends purchases to the game server, and checks for undelivered ones. data/pending_purchases.h declares the delayed check.
#include "sdk/KestoSDK.h"

namespace UIDataManager {

void SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data);
void CheckRecentOrderState();  // also loads the product list if it is empty

}  // namespace UIDataManager
