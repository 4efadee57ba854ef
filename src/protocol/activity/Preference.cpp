/*
 * Instantiates Codec for the messages of the offers screen.
 */
#include "protocol/activity/Preference.h"

#include "protocol/codec.h"

template struct Codec<C2G_Preference_Info>;
template struct Codec<G2C_Preference_Info>;
template struct Codec<C2G_Preference_SpiritInfo>;
template struct Codec<G2C_Preference_SpiritInfo>;
template struct Codec<C2G_Preference_SpiritGet>;
template struct Codec<G2C_Preference_SpiritGet>;
// Same fields as C2G_Preference_SpiritGet; only the ProtocolId tells them apart.
template struct Codec<C2G_Preference_SpiritGetadd>;
template struct Codec<G2C_Preference_SpiritGetadd>;
