#pragma once
// Types of message ids and result codes. The values are defined elsewhere: in the message structs and in
// protocol/EProtocolResult.h. So a new value doesn't recompile the code that only needs the types.
#include <cstdint>
#include <string_view>

enum class EProtocolId : std::int16_t { UNKNOWN_TYPE = 0 };
enum class EProtocolResult : std::int32_t;

// Returns the message's name in capitals. If no message has this id, returns an empty string, or "UNKNOWN_TYPE" for id 0.
std::string_view nameOf(EProtocolId id);
