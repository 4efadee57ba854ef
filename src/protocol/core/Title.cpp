/*
 * Emits the codecs for the title award's request and reply.
 */
#include "protocol/core/Title.h"

#include "protocol/codec.h"

template struct Codec<C2G_Title_GetAward>;
template struct Codec<G2C_Title_GetAward>;
