#pragma once
// The minimap: what the clans hold, and a frame where the camera looks, which a finger can move. Below it the day's merit.
#include "features/worldmap/MapRegions.h"
#include "ui/SlidingPanel.h"

class Com_MinMap : public UIBase {
public:
  void RefreshLegion();

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  Tran Tran_MinMapDef{this, "Tran_MinMapDef"}, Tran_MinMapOut{this, "Tran_MinMapOut"},
      Tran_MinMaparound{this, "Tran_MinMaparound"};
  Control<MapRegions> regions{this, "Tran_MinMapDef/Tran_Regions"};
  Image Img_ClickMap{this, "Tran_MinMapDef/Img_ClickMap"};
  Image Img_Kuang{this, "Tran_MinMapDef/Img_ClickMap/Img_Kuang"}, Img_Nowcity{this, "Tran_MinMapDef/Img_ClickMap/Img_Nowcity"};
  Image Img_Legionbtn{this, "Tran_MinMapDef/Img_Legionbf/Img_Legionbtn"};
  Image Img_Slider{this, "Tran_MinMapDef/Img_Legionbf/Img_Sliderbg/Img_Slider"};
  Text Txt_legionJindu{this, "Tran_MinMapDef/Img_Legionbf/Txt_legionJindu"};
  Image Img_MinSign{this, "Tran_MinMapDef/Img_MinSign"}, Img_MinMapUt{this, "Tran_MinMapDef/Img_MinSign/Img_MinMapUt"};

  SlidingPanel panel_{Tran_MinMapDef, Tran_MinMaparound, Tran_MinMapOut, Img_MinSign, Img_MinMapUt};
  bool _isOut = false;  // of sight

  void WorldPosMaterial();
  void ClickMapPos(const ui::PointerEvent& event);
  void put(Node& mark, glm::vec3 world) const;
};
