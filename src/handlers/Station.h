#pragma once
// The story's levels.
#include <cstdint>

namespace GameMsgHandler {

void Send_C2G_Station_Info(std::int32_t section);  // which becomes the present one

}  // namespace GameMsgHandler
