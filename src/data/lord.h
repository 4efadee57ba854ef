#pragma once
// The player's own records. They are empty until the server's first snapshot arrives. lord() returns identity, level and
// resources. lordMisc() returns further data, such as the title of nobility and the season.
#include "protocol/core/PlayerRecords.h"

const CLS_Info_Base& lord();
const CLS_Info_Misc& lordMisc();
