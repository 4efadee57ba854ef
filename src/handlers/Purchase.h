#pragma once
// Purchases paid in the phone's app store. The client reports them to the game server, which then delivers the goods.
#include "sdk/KestoSDK.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Preference_RefreshTotalUp[] = "UI_G2C_Preference_RefreshTotalUp";
}  // namespace DispatcherName

namespace GameMsgHandler {

// Stores a paid purchase on the device, and reports it to the server as soon as its buyer is logged in.
void SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data);
// Asks the player to contact the support, because the publisher refuses the receipt of a paid purchase.
void ShowRefusedPurchase(const KestoSDK::PurchaseCompleteData& data);
void ReportPaidPurchases();  // call it after a login; reports the lord's stored purchases
// Call it when `message` brings the reward of a purchase. Returns false if the player has already seen this reward.
bool isNewReward(EProtocolId message);
void RefreshPageByConfigId(int configId);  // refreshes the page of a bought offer; configId is a ConfigRecharge::Id

}  // namespace GameMsgHandler
