/*
 * Instantiates and registers the codecs of the bonus messages, ids 4400 to 4403.
 */
#include "protocol/core/Buff.h"

#include "protocol/codec.h"

template struct Codec<C2G_Buff_Info>;
template struct Codec<G2C_Buff_Info>;
template struct Codec<C2G_Buff_InfoAll>;
template struct Codec<G2C_Buff_InfoAll>;
