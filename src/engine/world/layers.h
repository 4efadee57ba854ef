#pragma once
// Layers by the names that design and code use: content/layers.json numbers them from 0 to 31.
#include <cstdint>
#include <string_view>

namespace world {

namespace layers {

int number(std::string_view name);  // an unknown one is logged, and is layer 0
constexpr std::uint32_t mask(int layer) { return 1u << layer; }

constexpr int count = 32;
constexpr std::uint32_t all = ~0u;
constexpr int ignoredByRays = 2;
constexpr std::uint32_t hitByRays = all & ~mask(ignoredByRays);

}  // namespace layers

}  // namespace world
