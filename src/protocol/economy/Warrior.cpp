/*
 * Compiles the codecs for the messages about generals, which are declared in Warrior.h and encoded
 * by the templates in codec.h.
 */
#include "protocol/economy/Warrior.h"

#include "protocol/codec.h"

template struct Codec<C2G_Warrior_WarriorList>;
template struct Codec<G2C_Warrior_WarriorList>;
// Holds just the general's id, not the wanted state, so sending it twice undoes the first change.
template struct Codec<C2G_Warrior_Lock>;
template struct Codec<G2C_Warrior_Lock>;
template struct Codec<C2G_Warrior_Advance>;
template struct Codec<G2C_Warrior_Advance>;
template struct Codec<C2G_Warrior_Rename>;
template struct Codec<G2C_Warrior_Rename>;
template struct Codec<C2G_Warrior_UpLevel>;
template struct Codec<G2C_Warrior_UpLevel>;
// Has neither a request nor fields, so it doesn't tell which general rose.
template struct Codec<G2C_Warrior_NotifyLevelUp>;
// Pays with items, whereas C2G_Warrior_UpLevel uses up other generals.
template struct Codec<C2G_Warrior_UpLevelNew>;
template struct Codec<G2C_Warrior_UpLevelNew>;
template struct Codec<C2G_Warrior_ImproveInfo>;
template struct Codec<G2C_Warrior_ImproveInfo>;
template struct Codec<C2G_Warrior_Improve>;
template struct Codec<G2C_Warrior_Improve>;
template struct Codec<C2G_Warrior_Star>;
template struct Codec<G2C_Warrior_Star>;
template struct Codec<C2G_Warrior_Skill>;
template struct Codec<G2C_Warrior_Skill>;
template struct Codec<C2G_Warrior_Intensify>;
template struct Codec<G2C_Warrior_Intensify>;
template struct Codec<C2G_Warrior_Sell>;
template struct Codec<G2C_Warrior_Sell>;
template struct Codec<C2G_Warrior_NewMark>;
template struct Codec<G2C_Warrior_NewMark>;
template struct Codec<C2G_Warrior_InBattle>;
template struct Codec<G2C_Warrior_InBattle>;
