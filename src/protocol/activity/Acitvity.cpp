/*
 * Instantiates Codec explicitly for the requests and answers of the events, so that all its
 * ordinary members are compiled here, whichever of them the game uses.
 */
#include "protocol/activity/Acitvity.h"

#include "protocol/codec.h"

template struct Codec<C2G_Acitvity_List>;
template struct Codec<G2C_Acitvity_List>;
template struct Codec<C2G_Acitvity_RebateInfo>;
template struct Codec<G2C_Acitvity_RebateInfo>;
// CLS_AcitvityWoundedInfo has no line of its own, because NetBitStream and NetBitReader handle
// nested structs field by field.
template struct Codec<C2G_Acitvity_WoundedInfo>;
template struct Codec<G2C_Acitvity_WoundedInfo>;
template struct Codec<C2G_Acitvity_WoundedDailyGet>;
template struct Codec<G2C_Acitvity_WoundedDailyGet>;
template struct Codec<C2G_Acitvity_WoundedTotalGet>;
template struct Codec<G2C_Acitvity_WoundedTotalGet>;
template struct Codec<C2G_Acitvity_7Day>;
template struct Codec<G2C_Acitvity_7Day>;
template struct Codec<C2G_Acitvity_7DayGet>;
template struct Codec<G2C_Acitvity_7DayGet>;
template struct Codec<C2G_Acitvity_7DayLoginInfo>;
template struct Codec<G2C_Acitvity_7DayLoginInfo>;
template struct Codec<C2G_Acitvity_7DayLoginGet>;
template struct Codec<G2C_Acitvity_7DayLoginGet>;
