/*
 * Explicitly instantiates Codec for the mail requests and replies, from listing and reading to
 * saving and sending.
 */
#include "protocol/social/Mail.h"

#include "protocol/codec.h"

// Only whole messages are listed; records inside them, such as CLS_MailInfoDetails, get no
// explicit instantiation here.
template struct Codec<C2G_Mail_List>;
template struct Codec<G2C_Mail_List>;
template struct Codec<C2G_Mail_Read>;
template struct Codec<G2C_Mail_Read>;
template struct Codec<C2G_Mail_Get>;
template struct Codec<G2C_Mail_Get>;
template struct Codec<C2G_Mail_GetAll>;
template struct Codec<G2C_Mail_GetAll>;
template struct Codec<C2G_Mail_Delete>;
template struct Codec<G2C_Mail_Delete>;
template struct Codec<C2G_Mail_DeleteReaded>;
template struct Codec<G2C_Mail_DeleteReaded>;
template struct Codec<C2G_Mail_Save>;
template struct Codec<G2C_Mail_Save>;
template struct Codec<C2G_Mail_Send>;
template struct Codec<G2C_Mail_Send>;
