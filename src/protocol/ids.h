#pragma once
// The numbers by which messages and their results are known. A message's id stands in its struct (protocol/message.h), the
// results in protocol/EProtocolResult.h: whoever only hands them on isn't compiled again for a new one.
#include <cstdint>
#include <string_view>

enum class EProtocolId : std::int16_t { UNKNOWN_TYPE = 0 };
enum class EProtocolResult : std::int32_t;

// The message's name in capitals, for logs; empty for an unknown number.
std::string_view nameOf(EProtocolId id);
