#include "features/worldmap/MapRegions.h"

Node* MapRegions::button(std::int32_t city) const {
  const auto* land = region(city);
  return land ? land->child("Btn_city") : nullptr;
}

void MapRegions::tint(std::int32_t city, std::optional<std::int32_t> country) const {
  // Colours for cities without a country, and for the countries Wei, Shu and Wu.
  constexpr Color tints[]{{215, 167, 62, 127}, {1, 77, 231, 127}, {63, 180, 23, 127}, {142, 24, 12, 127}};
  if (auto* land = region(city))
    land->get<ui::Image>()->setColor(country ? tints[*country >= 1 && *country <= 3 ? *country : 0] : Color::clear);
}
