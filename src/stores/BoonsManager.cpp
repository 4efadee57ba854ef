#include "stores/BoonsManager.h"

#include <algorithm>
#include <cmath>

float BoonsManager::GetPosition(float v) const { return std::clamp(v, 0.f, 1.f) * Width; }

// Returns the scale of a gift bag at position `v` of the carousel. Interpolates smoothly between 41 points, which are 1/40 apart.
float BoonsManager::GetScale(float v) const {
  constexpr float keys = 40;
  const auto valueOf = [](float key) { return key >= keys ? 0 : 1 - std::abs(key / keys - 0.5f); };
  const float at = std::max(v, 0.f) * keys, key = std::floor(at), part = at - key;
  return std::lerp(valueOf(key), valueOf(key + 1), part * part * (3 - 2 * part)) * MaxScale;
}
