/*
 * Compiles the Codec of each message in Charge.h into this translation unit. A message added to
 * that header gets no instantiation from this file until it has a line here.
 */
#include "protocol/activity/Charge.h"

#include "protocol/codec.h"

template struct Codec<C2G_LvFund_Info>;
template struct Codec<G2C_LvFund_Info>;
template struct Codec<C2G_LvFund_GetSelfAward>;
// The reply holds only awards; the claim states travel in G2C_LvFund_Info.
template struct Codec<G2C_LvFund_GetSelfAward>;
template struct Codec<C2G_LvFund_GetGlobalAward>;
template struct Codec<G2C_LvFund_GetGlobalAward>;
template struct Codec<C2G_CumulativeBuy_Info>;
template struct Codec<G2C_CumulativeBuy_Info>;
template struct Codec<C2G_CumulativeBuy_Buy>;
// Unlike G2C_CumulativeCharge_GetAward, this reply also brings the next NextId.
template struct Codec<G2C_CumulativeBuy_Buy>;
template struct Codec<C2G_CumulativeCharge_Info>;
template struct Codec<G2C_CumulativeCharge_Info>;
template struct Codec<C2G_CumulativeCharge_GetAward>;
template struct Codec<G2C_CumulativeCharge_GetAward>;
template struct Codec<C2G_FirstCharge_GetAward>;
template struct Codec<G2C_FirstCharge_GetAward>;
template struct Codec<C2G_TimedCharge_Info>;
template struct Codec<G2C_TimedCharge_Info>;
template struct Codec<C2G_TimedCharge_GetAward>;
template struct Codec<G2C_TimedCharge_GetAward>;
// The PushAward messages have no C2G request in the header.
template struct Codec<G2C_Vip_PushAward>;
template struct Codec<G2C_MonthlyCard_PushAward>;
template struct Codec<G2C_LvFund_PushAward>;
