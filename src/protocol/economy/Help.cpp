/*
 * Compiles the codec for the assistant's request and answer.
 */
#include "protocol/economy/Help.h"

#include "protocol/codec.h"

template struct Codec<C2G_Help_Fast>;
template struct Codec<G2C_Help_Fast>;
