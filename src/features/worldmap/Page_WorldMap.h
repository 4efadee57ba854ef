#pragma once
// Overview of the world map. Shows the land of each country, and news of recently conquered cities.
#include "features/worldmap/MapRegions.h"
#include "features/worldmap/SolWorldMapCityName.h"
#include "layouts/Page_WorldMap.h"
#include "protocol/core/Info.h"
#include "ui/Rows.h"

class Page_WorldMap : public layout::Page_WorldMap<> {
public:
  static std::string GetShowString(const CLS_GameNotify& info);

protected:
  void OnLoadedUIObj() override;

private:
  struct SolNotice : UIBase {
    Text Txt_Info{this, "Txt_Info"};
  };

  Widget<MapRegions> regions{this, "Scrr_CityName/Content/Img_MapLine"};
  RowTemplate<SolNotice> Sol_Notice{this, "Tran_InfoList/Tran_Open/Tran_InfoListOpen/Sol_Notice"};

  Rows<SolNotice> mInfoList{Sol_Notice};
  OrderedMap<std::int32_t, Ref<SolWorldMapCityName>> mSolDict;
  std::int32_t mCityUid = 0;  // the selected city

  void Init();
  // Scrolls to the city. `area`: the view doesn't leave an area of this size in the middle of the map; empty: the whole map.
  void centreOn(std::int32_t city, std::optional<glm::vec2> area = {});
  void OnCityItemClick(std::int32_t city);
  bool isCovered(glm::vec3 place) const;
  void ShowInfo(const CLS_MapCityInfo& data);
  void ShowIcon(bool showLevel);
  void OnBtnClick();
  void RefreshInfoList();
  void setNoticesOpen(bool open);
};
