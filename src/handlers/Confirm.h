#pragma once
// Waits until the server has worked off everything sent before. The guides do so before their next step.

namespace GameMsgHandler {

void Send_All_Base_Confirm(int pinNum);  // that many, one after the other; then both guides are told

}  // namespace GameMsgHandler
