/*
 * Generates and registers the codecs of the line-up messages. G2C_Pve_BattleBalance has no request
 * beside it in this list, but needs its own line like the others.
 */
#include "protocol/battle/Pve.h"

#include "protocol/codec.h"

template struct Codec<C2G_Pve_ArmyInfo>;
template struct Codec<G2C_Pve_ArmyInfo>;
template struct Codec<C2G_Pve_ArmyChange>;
template struct Codec<G2C_Pve_ArmyChange>;
template struct Codec<C2G_Pve_GoBattle>;
template struct Codec<G2C_Pve_GoBattle>;
template struct Codec<G2C_Pve_BattleBalance>;
template struct Codec<C2G_Pve_SupplyInfo>;
template struct Codec<G2C_Pve_SupplyInfo>;
template struct Codec<C2G_Pve_Supply>;
template struct Codec<G2C_Pve_Supply>;
