/*
 * Instantiates Codec for the sign-in messages.
 */
#include "protocol/activity/Sign.h"

#include "protocol/codec.h"

template struct Codec<C2G_Sign_Info>;
template struct Codec<G2C_Sign_Info>;
template struct Codec<C2G_Sign_Sign>;
template struct Codec<G2C_Sign_Sign>;
template struct Codec<C2G_Sign_ReSign>;
template struct Codec<G2C_Sign_ReSign>;
template struct Codec<C2G_Sign_OnlineReward>;
// Returns OnlineRewardInfo instead of the SignInfo in the other replies.
template struct Codec<G2C_Sign_OnlineReward>;
