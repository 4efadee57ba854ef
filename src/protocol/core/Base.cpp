/*
 * Instantiates and registers the codecs of the basic messages, ids 10 and 20 to 23.
 */
#include "protocol/core/Base.h"

#include "protocol/codec.h"

template struct Codec<All_Base_Demo>;
template struct Codec<All_Base_Result>;
template struct Codec<All_Base_Ping>;
template struct Codec<All_Base_GameVersion>;
template struct Codec<All_Base_Confirm>;
