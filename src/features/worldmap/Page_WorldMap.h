#pragma once
// The whole world at a glance: which country holds what, and which cities have fallen lately.
#include "features/worldmap/MapRegions.h"
#include "features/worldmap/SolWorldMapCityName.h"
#include "protocol/core/Info.h"
#include "ui/Rows.h"

class Page_WorldMap : public UIBase {
public:
  static std::string GetShowString(const CLS_GameNotify& info);

protected:
  void OnLoadedUIObj() override;

private:
  struct SolNotice : UIBase {
    Text Txt_Info{this, "Txt_Info"};
  };

  Tran Tran_TopBg{this, "Tran_TopBg"};
  ScrollRect Scrr_CityName{this, "Scrr_CityName"};
  Control<MapRegions> regions{this, "Scrr_CityName/Content/Img_MapLine"};
  Tran Tran_NewImgNode{this, "Scrr_CityName/Content/Tran_NewImgNode"};
  RowTemplate<SolWorldMapCityName> Sol_WorldMapCityName{this, "Scrr_CityName/Content/Tran_SolNode/Sol_WorldMapCityName"};
  Tran Tran_InfoList{this, "Tran_InfoList"};
  Tran Tran_Close{this, "Tran_InfoList/Tran_Close"}, Tran_Open{this, "Tran_InfoList/Tran_Open"};
  Button Btn_Open{this, "Tran_InfoList/Tran_Close/Btn_Open"}, Btn_Close{this, "Tran_InfoList/Tran_Open/Btn_Close"};
  Text Txt_InfoEx{this, "Tran_InfoList/Tran_Close/Txt_InfoEx"};
  RowTemplate<SolNotice> Sol_Notice{this, "Tran_InfoList/Tran_Open/Tran_InfoListOpen/Sol_Notice"};
  Button Btn_tiaozhuan{this, "Btn_tiaozhuan"};
  Toggle Tog_ShowIcon{this, "Tog_ShowIcon"};
  Tran Tran_xiangximiaoshu{this, "Tran_xiangximiaoshu"};
  Text Txt_curCityName{this, "Tran_xiangximiaoshu/Txt_curCityName"};
  Text Txt_zhanlingshili{this, "Tran_xiangximiaoshu/holder/Txt_zhanlingshili"};
  Text Txt_naijiuvalue{this, "Tran_xiangximiaoshu/level/Txt_naijiuvalue"};
  Text Txt_fanrongduvalue{this, "Tran_xiangximiaoshu/prosperity/Txt_fanrongduvalue"};
  Text Txt_iconcaowei{this, "Tran_ChooseDisplay/Txt_iconcaowei"}, Txt_iconshu{this, "Tran_ChooseDisplay/Txt_iconshu"};
  Text Txt_iconwu{this, "Tran_ChooseDisplay/Txt_iconwu"};

  Rows<SolNotice> mInfoList{Sol_Notice};
  OrderedMap<std::int32_t, Ref<SolWorldMapCityName>> mSolDict;
  std::int32_t mCityUid = 0;  // selected

  void Init();
  void centreOn(std::int32_t city);
  void OnCityItemClick(std::int32_t city);
  bool isCovered(glm::vec3 place) const;
  void ShowInfo(const CLS_MapCityInfo& data);
  void ShowIcon(bool showLevel);
  void OnBtnClick();
  void RefreshInfoList();
  void unfoldNotices(bool open);
};
