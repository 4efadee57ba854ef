#pragma once
// Types of message ids and result codes. Their values are in the message structs (protocol/message.h) and in
// protocol/EProtocolResult.h, so code that only passes them on isn't recompiled when a new one is added.
#include <cstdint>
#include <string_view>

enum class EProtocolId : std::int16_t { UNKNOWN_TYPE = 0 };
enum class EProtocolResult : std::int32_t;

// Returns the message's name in capitals, for logs; empty for an unknown id.
std::string_view nameOf(EProtocolId id);
