/*
 * Compiles the codecs for the chat messages.
 */
#include "protocol/social/Chat.h"

#include "protocol/codec.h"

template struct Codec<C2G_Chat_Send>;
template struct Codec<G2C_Chat_Send>;
// Brings chat messages in without a request of its own.
template struct Codec<G2C_Chat_Receive>;
template struct Codec<C2G_Chat_GetPrivateChat>;
template struct Codec<G2C_Chat_GetPrivateChat>;
template struct Codec<C2G_Chat_Remove>;
template struct Codec<G2C_Chat_Remove>;
