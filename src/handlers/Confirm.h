#pragma once
// Waits until the server has worked off everything sent before. The guides do so before their next step.

namespace DispatcherName {
inline constexpr char Page_NewbieGuide_All_Base_Confirm[] = "Page_NewbieGuide_All_Base_Confirm";
inline constexpr char Page_SystemGuide_All_Base_Confirm[] = "Page_SystemGuide_All_Base_Confirm";
}  // namespace DispatcherName

namespace GameMsgHandler {

void Send_All_Base_Confirm(int pinNum);  // that many, one after the other; then both guides are told

}  // namespace GameMsgHandler
