#pragma once
// The player's own records, empty until the first snapshot arrives. lord() contains his identity, level and resources.
// lordMisc() contains further data, such as his title and the season.
#include "protocol/core/PlayerRecords.h"

const CLS_Info_Base& lord();
const CLS_Info_Misc& lordMisc();
