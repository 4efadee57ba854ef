/*
 * Compiles the codecs for listing recipes and making products.
 */
#include "protocol/economy/Smith.h"

#include "protocol/codec.h"

template struct Codec<C2G_Smith_Start>;
template struct Codec<G2C_Smith_Start>;
template struct Codec<C2G_Smith_Do>;
template struct Codec<G2C_Smith_Do>;
