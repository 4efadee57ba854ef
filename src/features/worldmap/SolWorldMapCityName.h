#pragma once
// Label of a city in Page_WorldMap. Shows the city's name, and either its type or its level.
#include "layouts/Page_WorldMap.h"
#include "protocol/world/Map.h"

class SolWorldMapCityName : public layout::SolWorldMapCityName<> {
public:
  CLS_MapCityInfo mMapCityInfo;

  void InitData(const CLS_MapCityInfo& data);
  void ChangeType(bool showLevel);
  void SetSelect(bool select) { Img_Select.setActive(select); }
};
