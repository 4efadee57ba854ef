#include "handlers/Mail.h"

#include "net/Handlers.h"

static const Handlers handlers{
    on<G2C_Mail_List>("Maillist").reads().announce(DispatcherName::UI_G2C_Mail_List_Event),
    on<G2C_Mail_Read>("ReadMail").reads().announce(DispatcherName::UI_G2C_Mail_Read_Event),
    on<G2C_Mail_Get>("MailGet").announce("G2C_Mail_Get"),
    on<G2C_Mail_GetAll>("MailGetAll").announce("G2C_Mail_GetAll"),
    on<G2C_Mail_Delete>("MailDelete").acts().announce(DispatcherName::UI_G2C_Mail_Delete_Event),
    on<G2C_Mail_DeleteReaded>("MailDeleteReaded").acts().announce("Mail_DeleteReaded"),
    on<G2C_Mail_Save>("MailSave").acts().announce(DispatcherName::UI_G2C_Mail_Save_Event),
    on<G2C_Mail_Send>("MailSend").acts().announce(DispatcherName::UI_G2C_Mail_Send_Event, &G2C_Mail_Send::MailInfo),
};
