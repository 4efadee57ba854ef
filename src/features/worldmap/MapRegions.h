#pragma once
// The world at a glance: the land of each city, to be tinted by whose it is. In its layout each region is named by its city's id,
// and has a button where the city stands.
#include <optional>

#include "layouts/MapRegions.h"

class MapRegions : public layout::MapRegions<> {
public:
  Node* region(std::int32_t city) const { return Tran_panel->child(std::to_string(city)); }
  Node* button(std::int32_t city) const;
  void tint(std::int32_t city, std::optional<std::int32_t> country) const;  // none: bare land
};
