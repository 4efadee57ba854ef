#include "protocol/world/WorldRecords.h"
