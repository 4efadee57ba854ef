/*
 * Instantiates and registers the codecs of the developer command messages.
 */
#include "protocol/core/Debug.h"

#include "protocol/codec.h"

template struct Codec<C2G_Debug_Cmd>;
template struct Codec<G2C_Debug_Cmd>;
