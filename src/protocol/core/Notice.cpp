/*
 * Emits the codecs for the announcement messages, including the two empty requests.
 */
#include "protocol/core/Notice.h"

#include "protocol/codec.h"

template struct Codec<C2G_Notice_System>;
template struct Codec<G2C_Notice_System>;
template struct Codec<C2G_Notice_Activity>;
template struct Codec<G2C_Notice_Activity>;
template struct Codec<G2C_Notice_Rolling>;
