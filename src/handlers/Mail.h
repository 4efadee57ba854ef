/*
 * Declares the mailbox's requests as Sender objects, and the names of the events that announce
 * some of their answers.
 */
#pragma once
// The mailbox: reading, sending and deleting mails.
#include "net/Sender.h"
#include "protocol/social/Mail.h"

namespace DispatcherName {
// The text, not the constant's name, identifies the event. It lacks the prefix UI_ and the suffix
// _Event, so code that uses a literal must write "G2C_Mail_List".
inline constexpr char UI_G2C_Mail_List_Event[] = "G2C_Mail_List";
inline constexpr char UI_G2C_Mail_Read_Event[] = "G2C_Mail_Read";
inline constexpr char UI_G2C_Mail_Delete_Event[] = "G2C_Mail_Delete";
inline constexpr char UI_G2C_Mail_Save_Event[] = "G2C_Mail_Save";
inline constexpr char UI_G2C_Mail_Send_Event[] = "G2C_Mail_Send";
}  // namespace DispatcherName

namespace GameMsgHandler {

// Being inline, each Sender is one object shared by all source files that include this header.
inline const Sender<C2G_Mail_List> sendGetmaillist{"sendGetmaillist"};
inline const Sender<C2G_Mail_Read> sendReadMail{"sendReadMail"};
inline const Sender<C2G_Mail_Get> getAword{"getAword"};  // claims the attachments of a mail
inline const Sender<C2G_Mail_GetAll> GetAll{"GetAll"};
inline const Sender<C2G_Mail_Delete> sendDeleteMail{"sendDeleteMail"};
inline const Sender<C2G_Mail_DeleteReaded> deleteRead{"deleteRead"};
inline const Sender<C2G_Mail_Save> sendSaveMail{"sendSaveMail"};
inline const Sender<C2G_Mail_Send> sendMailSend{"sendMailSend"};

}  // namespace GameMsgHandler
