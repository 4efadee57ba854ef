/*
 * Instantiates Codec for the request and reply pairs of the event, ids 7500 to 7519.
 * G2C_FirstActivity_Info carries the whole state, and later replies carry just some of its
 * records.
 */
#include "protocol/activity/FirstActivity.h"

#include "protocol/codec.h"

template struct Codec<C2G_FirstActivity_Info>;
template struct Codec<G2C_FirstActivity_Info>;
template struct Codec<C2G_FirstActivity_SignDaily>;
template struct Codec<G2C_FirstActivity_SignDaily>;
template struct Codec<C2G_FirstActivity_SignAward>;
template struct Codec<G2C_FirstActivity_SignAward>;
template struct Codec<C2G_FirstActivity_DispatchBattle>;
template struct Codec<G2C_FirstActivity_DispatchBattle>;
template struct Codec<C2G_FirstActivity_DispatchBalance>;
// Carries both DispatchInfo and WuShengInfo, so one result message can update either kind of
// battle.
template struct Codec<G2C_FirstActivity_DispatchBalance>;
template struct Codec<C2G_FirstActivity_DispatchBuyTimes>;
template struct Codec<G2C_FirstActivity_DispatchBuyTimes>;
template struct Codec<C2G_FirstActivity_DispatchBuyItem>;
// Has no DispatchInfo, unlike the reply to C2G_FirstActivity_DispatchBuyTimes.
template struct Codec<G2C_FirstActivity_DispatchBuyItem>;
template struct Codec<C2G_FirstActivity_DispatchAward>;
template struct Codec<G2C_FirstActivity_DispatchAward>;
template struct Codec<C2G_FirstActivity_DispatchFirstAward>;
template struct Codec<G2C_FirstActivity_DispatchFirstAward>;
template struct Codec<C2G_FirstActivity_Buy>;
template struct Codec<G2C_FirstActivity_Buy>;
