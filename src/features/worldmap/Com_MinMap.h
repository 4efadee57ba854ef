#pragma once
// Minimap of the world map. The land of each city that a clan holds is coloured by country. A frame marks the camera's position,
// and a tap on the minimap moves the camera. Also shows the military merit that the player has earned today.
#include "features/worldmap/MapRegions.h"
#include "layouts/Com_MinMap.h"
#include "ui/SlidingPanel.h"

class Com_MinMap : public layout::Com_MinMap<> {
public:
  void RefreshLegion();

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  Widget<MapRegions> regions{this, "Tran_MinMapDef/Tran_Regions"};

  SlidingPanel panel_{Tran_MinMapDef, Tran_MinMaparound, Tran_MinMapOut, Img_MinSign, Img_MinMapUt};
  bool _isOut = false;  // true if the minimap is hidden

  void WorldPosMaterial();
  void ClickMapPos(const ui::PointerEvent& event);
  void put(Node& mark, glm::vec3 world) const;
};
