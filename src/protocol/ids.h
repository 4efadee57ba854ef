#pragma once
#include <cstdint>
#include <string_view>

enum class EProtocolId : std::int16_t {
  UNKNOWN_TYPE = 0,
#define MESSAGE(member, id) member = id,
#include "protocol/message_ids.def"
#undef MESSAGE
};

enum class EProtocolResult : std::int32_t {
#define RESULT(member, code) member = code,
#include "protocol/result_codes.def"
#undef RESULT
};

// The members' names, for logs and for the prompts that show them; empty for an unknown number.
std::string_view nameOf(EProtocolId id);
std::string_view nameOf(EProtocolResult result);
