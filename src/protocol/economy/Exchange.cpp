/*
 * Generates the Codec code for the messages of the exchange: listing, creating, revoking and
 * accepting orders, and reading the log of trades.
 */
#include "protocol/economy/Exchange.h"

#include "protocol/codec.h"

template struct Codec<C2G_Exchange_List>;
template struct Codec<G2C_Exchange_List>;
template struct Codec<C2G_Exchange_Shelves>;
template struct Codec<G2C_Exchange_Shelves>;
template struct Codec<C2G_Exchange_Revoke>;
template struct Codec<G2C_Exchange_Revoke>;
template struct Codec<C2G_Exchange_Transaction>;
template struct Codec<G2C_Exchange_Transaction>;
template struct Codec<C2G_GetTransactionLogList>;
template struct Codec<G2C_GetTransactionLogList>;
