#pragma once
// A city on the overview of the world: its name, and its kind or its level.
#include "layouts/Page_WorldMap.h"
#include "protocol/world/Map.h"

class SolWorldMapCityName : public layout::SolWorldMapCityName<> {
public:
  CLS_MapCityInfo mMapCityInfo;

  void InitData(const CLS_MapCityInfo& data);
  void ChangeType(bool showLevel);
  void SetSelect(bool select) { Img_Select.setActive(select); }
};
