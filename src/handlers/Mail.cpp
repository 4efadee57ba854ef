/*
 * Connects the answers about mails with events for the screens. No entry has a handler function of
 * its own, so this code stores nothing itself. For a sent mail, the event gets the MailInfo member
 * instead of the whole answer.
 */
#include "handlers/Mail.h"

#include "net/Handlers.h"

static const Handlers handlers{
    on<G2C_Mail_List>("Maillist").reads().announce(DispatcherName::UI_G2C_Mail_List_Event),
    on<G2C_Mail_Read>("ReadMail").readsWithoutRefresh().announce(DispatcherName::UI_G2C_Mail_Read_Event),
    on<G2C_Mail_Get>("MailGet").announce("G2C_Mail_Get"),
    on<G2C_Mail_GetAll>("MailGetAll").announce("G2C_Mail_GetAll"),
    acts<G2C_Mail_Delete>("MailDelete").announce(DispatcherName::UI_G2C_Mail_Delete_Event),
    acts<G2C_Mail_DeleteReaded>("MailDeleteReaded").announce("Mail_DeleteReaded"),
    acts<G2C_Mail_Save>("MailSave").announce(DispatcherName::UI_G2C_Mail_Save_Event),
    acts<G2C_Mail_Send>("MailSend").announce(DispatcherName::UI_G2C_Mail_Send_Event, &G2C_Mail_Send::MailInfo),
};
