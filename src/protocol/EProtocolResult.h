#pragma once
// Result codes of answers. The table ConfigProtocolResult contains the texts that players see.
#include "protocol/ids.h"

enum class EProtocolResult : std::int32_t {
#define RESULT(member, code) member = code,
#include "protocol/result_codes.def"
#undef RESULT
};

std::string_view nameOf(EProtocolResult result);  // returns the member's name; empty for an unknown code
