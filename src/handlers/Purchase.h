#pragma once
// Purchases paid in the phone's app store. The client reports them to the game server, which then delivers the goods.
#include "sdk/KestoSDK.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Preference_RefreshTotalUp[] = "UI_G2C_Preference_RefreshTotalUp";
}  // namespace DispatcherName

namespace GameMsgHandler {

void SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data);
// Stores a paid purchase until the server has delivered or finally refused it.
void KeepPurchase(const KestoSDK::PurchaseCompleteData& data, std::int64_t player);
void ReportPaidPurchases();                // call it after a login; reports all stored purchases
bool isNewReward(EProtocolId message);     // false if a message of this type has already shown the purchase's reward
void RefreshPageByConfigId(int configId);  // requests the new state of a bought offer, a row of ConfigRecharge

}  // namespace GameMsgHandler
