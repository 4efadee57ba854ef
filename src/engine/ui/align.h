#pragma once
#include <glm/vec2.hpp>

namespace ui {

enum class Align { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight };

// (0, 0) is bottom left, (1, 1) top right.
inline glm::vec2 shareOf(Align align) { return {float(int(align) % 3) / 2, 1 - float(int(align) / 3) / 2}; }

}  // namespace ui
