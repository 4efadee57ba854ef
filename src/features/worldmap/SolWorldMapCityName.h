#pragma once
// City on the world overview: its name, and its type or level.
#include "layouts/Page_WorldMap.h"
#include "protocol/world/Map.h"

class SolWorldMapCityName : public layout::SolWorldMapCityName<> {
public:
  CLS_MapCityInfo mMapCityInfo;

  void InitData(const CLS_MapCityInfo& data);
  void ChangeType(bool showLevel);
  void SetSelect(bool select) { Img_Select.setActive(select); }
};
