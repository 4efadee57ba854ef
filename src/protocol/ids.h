#pragma once
// The types EProtocolId and EProtocolResult. Most of their values are defined elsewhere: in the message structs and in
// protocol/EProtocolResult.h. So code that only needs the types isn't recompiled when a value is added.
#include <cstdint>
#include <string_view>

enum class EProtocolId : std::int16_t { UNKNOWN_TYPE = 0 };
enum class EProtocolResult : std::int32_t;

// Returns the message's name in capitals. Returns "UNKNOWN_TYPE" for id 0, and an empty string for other unknown ids.
std::string_view nameOf(EProtocolId id);
