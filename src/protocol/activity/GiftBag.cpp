/*
 * Instantiates Codec for the gift bag messages. The Info replies hold counts or states by config
 * id, while awards come in separate messages.
 */
#include "protocol/activity/GiftBag.h"

#include "protocol/codec.h"

template struct Codec<C2G_LevelBag_Info>;
template struct Codec<G2C_LevelBag_Info>;
template struct Codec<C2G_LevelBag_GetAward>;
template struct Codec<G2C_LevelBag_GetAward>;
template struct Codec<C2G_MonthlyBag_Info>;
template struct Codec<G2C_MonthlyBag_Info>;
template struct Codec<C2G_DailyBag_Info>;
template struct Codec<G2C_DailyBag_Info>;
// This request has no G2C message of the same name; awards for daily bags are carried by
// G2C_DailyBag_PushAward.
template struct Codec<C2G_DailyBag_GetAward>;
template struct Codec<C2G_TimedBag_Info>;
template struct Codec<G2C_TimedBag_Info>;
template struct Codec<C2G_TimedBag_GetAward>;
template struct Codec<G2C_TimedBag_GetAward>;
template struct Codec<C2G_MustBuy_Info>;
template struct Codec<G2C_MustBuy_Info>;
template struct Codec<G2C_MustBuy_PushAward>;
template struct Codec<G2C_MonthlyBag_PushAward>;
template struct Codec<G2C_DailyBag_PushAward>;
