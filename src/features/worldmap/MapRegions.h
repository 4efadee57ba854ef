#pragma once
// Overview of the world, in which the land of each city has the colour of its country. In the layout, each region is named after
// its city's id and has a button at the city's position.
#include <optional>

#include "layouts/MapRegions.h"

class MapRegions : public layout::MapRegions<> {
public:
  Node* region(std::int32_t city) const { return Tran_panel->child(std::to_string(city)); }
  Node* button(std::int32_t city) const;
  void tint(std::int32_t city, std::optional<std::int32_t> country) const;  // without a country, the land has no colour
};
