#pragma once
// What players change of themselves, and the flags that the client has the server keep for it.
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
inline const Sender<C2G_Help_Fast> Send_Help_Fast{"Send_Help_Fast"};  // what runs in the fief and on the map

// --- flags. One has changed when the server answers.
void Send_ModifyFlag(EUserInfoMiscFlag type, int index, int vale);
void SendGuide(int value);  // the step that the newcomer's guide has reached

// Each story plays once for a player. False: nothing is shown, and `rFunc` won't be called.
bool PlayStoryLine(int storylineid, std::function<void()> rFunc, bool showBtn);

}  // namespace GameMsgHandler
