#pragma once
// How a request went. The texts that players see are those of the table ConfigProtocolResult.
#include "protocol/ids.h"

enum class EProtocolResult : std::int32_t {
#define RESULT(member, code) member = code,
#include "protocol/result_codes.def"
#undef RESULT
};

std::string_view nameOf(EProtocolResult result);  // for the prompts that show it; empty for an unknown number
