/*
 * Compiles and registers the codecs of the clan boss messages. The ids run from 6250 to 6263
 * without 6254; codec::add accepts gaps, because it only compares ids for order and equality.
 */
#include "protocol/battle/MansionBoss.h"

#include "protocol/codec.h"

template struct Codec<C2G_MansionBoss_Info>;
template struct Codec<G2C_MansionBoss_Info>;
template struct Codec<C2G_MansionBoss_Open>;
template struct Codec<G2C_MansionBoss_Open>;
template struct Codec<C2G_MansionBoss_Top>;
template struct Codec<G2C_MansionBoss_Top>;
template struct Codec<C2G_MansionBoss_Battle>;
template struct Codec<G2C_MansionBoss_Battle>;
template struct Codec<C2G_MansionBoss_Balance>;
template struct Codec<G2C_MansionBoss_Balance>;
template struct Codec<G2C_MansionBoss_TakeBalance>;
template struct Codec<C2G_MansionBoss_Buff>;
template struct Codec<G2C_MansionBoss_Buff>;
