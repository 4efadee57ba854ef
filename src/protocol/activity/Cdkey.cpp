/*
 * Instantiates Codec for the gift-code request and its reply here.
 */
#include "protocol/activity/Cdkey.h"

#include "protocol/codec.h"

template struct Codec<C2G_Cdkey_Use>;
template struct Codec<G2C_Cdkey_Use>;
