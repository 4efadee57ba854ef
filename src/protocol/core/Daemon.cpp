/*
 * Instantiates and registers the codecs of the daemon messages, ids 20100 to 20103.
 */
#include "protocol/core/Daemon.h"

#include "protocol/codec.h"

template struct Codec<D2L_Daemon_ServerList>;
template struct Codec<L2D_Daemon_ServerList>;
template struct Codec<D2L_Daemon_ServerOpenClose>;
template struct Codec<L2D_Daemon_ServerOpenClose>;
