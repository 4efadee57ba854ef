#pragma once
// Purchases that the store was paid for. The game server delivers the goods once it has been told.
#include "sdk/KestoSDK.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Preference_RefreshTotalUp[] = "UI_G2C_Preference_RefreshTotalUp";
}  // namespace DispatcherName

namespace GameMsgHandler {

void SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data);
void KeepPurchase(const KestoSDK::PurchaseCompleteData& data, std::int64_t player);  // until his next login
void ReportPaidPurchases();                // after a login: those that were never answered
bool isNewReward(EProtocolId told);        // of the purchase that is being reported: the server tells it with each report
void RefreshPageByConfigId(int configId);  // shows what has changed with the offer, a row of ConfigRecharge

}  // namespace GameMsgHandler
