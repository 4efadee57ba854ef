#pragma once
#include "protocol/core/Info.h"

// Stores the lord's new data. If he has joined or left a clan, also changes the clan's chat room, deletes the old clan's messages
// and closes screens for members.
void receiveLord(const CLS_Info_Base& base, const CLS_Info_Misc& misc);
