#pragma once
// Overview of the world map. The land around each city is a region with the colour of the city's country. In the layout, the name
// of a region is the id of its city, and a button marks the city's position.
#include <optional>

#include "layouts/MapRegions.h"

class MapRegions : public layout::MapRegions<> {
public:
  Node* region(std::int32_t city) const { return Tran_panel->child(std::to_string(city)); }
  Node* button(std::int32_t city) const;
  void tint(std::int32_t city, std::optional<std::int32_t> country) const;  // if `country` is nullopt, the land is transparent
};
