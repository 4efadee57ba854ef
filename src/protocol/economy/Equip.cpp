/*
 * Generates the Codec code for the messages about equipment, from lists and wearing to enhancing
 * and recasting. The lines follow the order of the messages in the header, which makes it easy to
 * compare both.
 */
#include "protocol/economy/Equip.h"

#include "protocol/codec.h"

// The order of these lines has no effect on the program. G2C_Equip_Rename has no fields but is
// still a type with its own id, so it gets its own instantiation.
template struct Codec<C2G_Equip_List>;
template struct Codec<G2C_Equip_List>;
template struct Codec<C2G_Equip_WarriorList>;
template struct Codec<G2C_Equip_WarriorList>;
template struct Codec<C2G_Equip_WarriorAll>;
template struct Codec<G2C_Equip_WarriorAll>;
template struct Codec<C2G_Equip_WarriorWield>;
template struct Codec<G2C_Equip_WarriorWield>;
template struct Codec<C2G_Equip_WarriorRemove>;
template struct Codec<G2C_Equip_WarriorRemove>;
template struct Codec<C2G_Equip_Resolve>;
template struct Codec<G2C_Equip_Resolve>;
template struct Codec<C2G_Equip_ResolveQuality>;
template struct Codec<G2C_Equip_ResolveQuality>;
template struct Codec<C2G_Equip_Sell>;
template struct Codec<G2C_Equip_Sell>;
template struct Codec<C2G_Equip_Rename>;
template struct Codec<G2C_Equip_Rename>;
template struct Codec<C2G_Equip_IntensifyInfo>;
template struct Codec<G2C_Equip_IntensifyInfo>;
template struct Codec<C2G_Equip_Intensify>;
template struct Codec<G2C_Equip_Intensify>;
template struct Codec<C2G_Equip_ResetBase>;
template struct Codec<G2C_Equip_ResetBase>;
template struct Codec<C2G_Equip_ResetSuffix>;
template struct Codec<G2C_Equip_ResetSuffix>;
