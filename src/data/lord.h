#pragma once
// Data of the logged-in player. lord() returns his name, level and resources. lordMisc() returns further data, such as his title
// of nobility. The fields have default values until the server has sent the data.
#include "protocol/core/PlayerRecords.h"

const CLS_Info_Base& lord();
const CLS_Info_Misc& lordMisc();
