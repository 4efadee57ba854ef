#pragma once
// Waits until the server has processed all earlier requests. Guides do this before their next step.

namespace DispatcherName {
inline constexpr char Page_NewbieGuide_All_Base_Confirm[] = "Page_NewbieGuide_All_Base_Confirm";
inline constexpr char Page_SystemGuide_All_Base_Confirm[] = "Page_SystemGuide_All_Base_Confirm";
}  // namespace DispatcherName

namespace GameMsgHandler {

void Send_All_Base_Confirm(int pinNum);  // repeats the request `pinNum` times, then notifies both guides

}  // namespace GameMsgHandler
