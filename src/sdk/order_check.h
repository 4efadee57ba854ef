#pragma once
// Sends paid purchases to the game server, and searches for purchases that were paid but not delivered. The overload of
// CheckRecentOrderState() with a delay is in data/pending_purchases.h.
#include "sdk/KestoSDK.h"

namespace UIDataManager {

void SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data);
void CheckRecentOrderState();  // searches for paid purchases that weren't delivered; loads the product list if it is empty

}  // namespace UIDataManager
