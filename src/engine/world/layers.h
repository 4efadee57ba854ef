#pragma once
// Layers of the objects in a scene. Cameras, lights and rays can be limited to some layers. content/layers.json contains the
// number of each layer, 0 to 31.
#include <cstdint>
#include <string_view>

namespace world {

namespace layers {

int number(std::string_view name);  // 0 for an unknown name, which is also logged
constexpr std::uint32_t mask(int layer) { return 1u << layer; }

constexpr int count = 32;
constexpr std::uint32_t all = ~0u;
constexpr int ignoredByRays = 2;
constexpr std::uint32_t hitByRays = all & ~mask(ignoredByRays);

}  // namespace layers

}  // namespace world
