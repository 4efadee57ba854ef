#pragma once
// Changes to the player's profile, and flags that the server stores for the client.
#include <functional>

#include "net/Sender.h"
#include "protocol/core/Buff.h"
#include "protocol/core/Info.h"
#include "protocol/economy/Help.h"

enum class EUserInfoMiscFlag;

namespace GameMsgHandler {

inline const Sender<C2G_Info_ChangeName> Send_ModifyName{"Send_ModifyName"};
inline const Sender<C2G_Info_ChangeSignature> SendPersonSignature{"SendPersonSignature"};
inline const Sender<C2G_Info_SubmitBug> Send_Feedback{"Send_Feedback"};
inline const Sender<C2G_Buff_InfoAll> SendRequestPersonBuffInfo{"SendRequestPersonBuffInfo"};
inline const Sender<C2G_Help_Fast> Send_Help_Fast{"Send_Help_Fast"};  // requests the list of current work, such as construction

// --- flags. The client's copy of a flag changes when the server answers.
void Send_ModifyFlag(EUserInfoMiscFlag type, int index, int vale);
void SendGuide(int value);  // stores the current step of the beginner's guide

// Plays a part of the story, then calls `rFunc`. Returns false without calling `rFunc` if the player has already seen this part,
// or if the part doesn't exist.
bool PlayStoryLine(int storylineid, std::function<void()> rFunc, bool showBtn);

}  // namespace GameMsgHandler
