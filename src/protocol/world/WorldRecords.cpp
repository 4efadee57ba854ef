#include "protocol/world/WorldRecords.h"

#include "protocol/codec.h"
