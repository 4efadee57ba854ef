/*
 * Compiles the codecs for the research messages, so that the templates in codec.h are instantiated
 * in one place for these types.
 */
#include "protocol/economy/Science.h"

#include "protocol/codec.h"

template struct Codec<C2G_Science_List>;
template struct Codec<G2C_Science_List>;
template struct Codec<C2G_Science_Learn>;
template struct Codec<G2C_Science_Learn>;
template struct Codec<C2G_Science_Info>;
template struct Codec<G2C_Science_Info>;
template struct Codec<C2G_Science_Cancel>;
template struct Codec<G2C_Science_Cancel>;
// Stands alone because no request leads to it.
template struct Codec<G2C_Science_Notify>;
template struct Codec<C2G_Science_Fast>;
template struct Codec<G2C_Science_Fast>;
