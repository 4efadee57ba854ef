#pragma once
// The player's own records, empty before the snapshot has come: who he is and what he owns; and all else that the server keeps
// of him, from his title to the season's times.
#include "protocol/core/PlayerRecords.h"

const CLS_Info_Base& lord();
const CLS_Info_Misc& lordMisc();
