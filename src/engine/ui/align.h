#pragma once
#include <glm/vec2.hpp>

namespace ui {

enum class Align { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight };

// Returns the alignment as coordinates: (0, 0) for bottom left, (1, 1) for top right.
inline glm::vec2 shareOf(Align align) { return {float(int(align) % 3) / 2, 1 - float(int(align) / 3) / 2}; }

}  // namespace ui
