#pragma once
// The garrison camp of the main city: five camps of defenders, who come back some time after they were beaten.
#include "features/buildings/CityBuildingPage.h"
#include "protocol/world/Camp.h"
#include "ui/Com_Time.h"
#include "ui/ScrollList.h"

class SoldefendersItem : public UIBase {
public:
  void SetData(const CLS_CampNpcInfo& data, DateTime revives);

private:
  Image Img_Icon{this, "Img_Icon"};
  Text Txt_Name{this, "Txt_Name"}, Txt_zhandouli{this, "Txt_zhandouli"};
  Tran Tran_IconMask{this, "Tran_IconMask"};
  Control<Com_Time> comtime{this, "Tran_IconMask/Txt_chongshentime"};
};

class SolCamp : public UIBase {
public:
  void SetData(int number, const CLS_CampInfo* camp, bool selected);  // none: the server hasn't told of it yet

private:
  Text Txt_name{this, "Txt_name"}, Txt_alive{this, "Txt_alive"};
  Image Img_select{this, "Img_select"};
};

class Page_FieldingCamp : public CityBuildingPage {
public:
  Page_FieldingCamp()
      : CityBuildingPage(EBuildingType::守备营, "LangIns_246",
                         {{"info", "LangIns_0225_22"}, {"defenders", "FieldingCamp_Defenders"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Tran Tran_defenders{this, "Tran_defenders"};
  RowTemplate<SolCamp> Sol_camp{this, "Tran_defenders/Camps/Sol_camp"};
  Rows<SolCamp> camps_{Sol_camp};
  Text Txt_teamname{this, "Tran_defenders/Txt_teamname"};
  Tran Tran_teamarea{this, "Tran_defenders/Tran_teamarea"};
  RowTemplate<SoldefendersItem> Sol_defendersItem{this, "Tran_defenders/Sol_defendersItem"};
  ScrollList<SoldefendersItem> defenderslist{
      *this, Tran_teamarea, Sol_defendersItem, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};

  OrderedMap<std::int32_t, CLS_CampInfo> DictCamp;
  DateTime told_;  // when the server told of them

  const CLS_CampInfo* FilterData(int camp) const;
  void ShowchooseData(int camp);
};
