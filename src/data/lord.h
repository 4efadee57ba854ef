#pragma once
// The player's own records, empty until the first snapshot arrives. lord() is his identity and what he owns. lordMisc() is all
// other data that the server keeps about him, such as his title and the season.
#include "protocol/core/PlayerRecords.h"

const CLS_Info_Base& lord();
const CLS_Info_Misc& lordMisc();
