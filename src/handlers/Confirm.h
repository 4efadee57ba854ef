#pragma once
// A request that changes nothing. Guides (tutorials) wait for its answer: when it arrives, the server has processed all earlier
// requests.

namespace DispatcherName {
inline constexpr char Page_NewbieGuide_All_Base_Confirm[] = "Page_NewbieGuide_All_Base_Confirm";
inline constexpr char Page_SystemGuide_All_Base_Confirm[] = "Page_SystemGuide_All_Base_Confirm";
}  // namespace DispatcherName

namespace GameMsgHandler {

void Send_All_Base_Confirm(int pinNum);  // sends `pinNum` requests, one after another, then notifies the guides

}  // namespace GameMsgHandler
