#pragma once
// The mailbox.
#include "net/Sender.h"
#include "protocol/social/Mail.h"

namespace GameMsgHandler {

inline const Sender<C2G_Mail_List> sendGetmaillist{"sendGetmaillist"};
inline const Sender<C2G_Mail_Read> sendReadMail{"sendReadMail"};
inline const Sender<C2G_Mail_Get> getAword{"getAword"};  // what is attached
inline const Sender<C2G_Mail_GetAll> GetAll{"GetAll"};
inline const Sender<C2G_Mail_Delete> sendDeleteMail{"sendDeleteMail"};
inline const Sender<C2G_Mail_DeleteReaded> deleteRead{"deleteRead"};
inline const Sender<C2G_Mail_Save> sendSaveMail{"sendSaveMail"};
inline const Sender<C2G_Mail_Send> sendMailSend{"sendMailSend"};

}  // namespace GameMsgHandler
