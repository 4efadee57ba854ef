/*
 * Instantiates the codecs of the story mode messages and registers their ids, 8100 to 8117.
 */
#include "protocol/battle/Station.h"

#include "protocol/codec.h"

// A message without fields needs a line too: encode still writes a header with its id, and
// messageType finds only ids that are registered.
template struct Codec<C2G_Station_Section>;
template struct Codec<G2C_Station_Section>;
template struct Codec<C2G_Station_Info>;
template struct Codec<G2C_Station_Info>;
template struct Codec<C2G_Station_Battle>;
template struct Codec<G2C_Station_Battle>;
template struct Codec<C2G_Station_Balance>;
template struct Codec<G2C_Station_Balance>;
template struct Codec<C2G_Station_Rush>;
template struct Codec<G2C_Station_Rush>;
template struct Codec<C2G_Station_Reward>;
template struct Codec<G2C_Station_Reward>;
template struct Codec<C2G_Station_BuySpirit>;
template struct Codec<G2C_Station_BuySpirit>;
template struct Codec<C2G_Station_TimesReset>;
template struct Codec<G2C_Station_TimesReset>;
template struct Codec<C2G_Station_BuyRush>;
template struct Codec<G2C_Station_BuyRush>;
