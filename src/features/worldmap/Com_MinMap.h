#pragma once
// The minimap: what the clans hold, and a frame where the camera looks, which a finger can move. Below it the day's merit.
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
  bool _isOut = false;  // of sight

  void WorldPosMaterial();
  void ClickMapPos(const ui::PointerEvent& event);
  void put(Node& mark, glm::vec3 world) const;
};
