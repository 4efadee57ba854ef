/*
 * Instantiates Codec for the purchase report and its reply, both wrapping CLS_PurchaseData.
 */
#include "protocol/activity/Purchase.h"

#include "protocol/codec.h"

template struct Codec<C2G_Purchase_Complete>;
template struct Codec<G2C_Purchase_Complete>;
