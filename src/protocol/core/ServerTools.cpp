/*
 * Emits the codecs for the five administration messages; plain records have none here.
 */
#include "protocol/core/ServerTools.h"

#include "protocol/codec.h"

template struct Codec<G2A_Load_SetLoad>;
template struct Codec<B2T_Gt_Start>;
template struct Codec<B2G_Gt_Action>;
template struct Codec<G2B_Gt_Action>;
template struct Codec<B2T_Gt_End>;
