#pragma once
// Page for the garrison of a clan's city: five camps of defenders. Defeated defenders return after some time.
#include "features/buildings/CityBuildingPage.h"
#include "layouts/Page_FieldingCamp.h"
#include "protocol/world/Camp.h"
#include "ui/Com_Time.h"
#include "ui/ScrollList.h"

class SoldefendersItem : public layout::SoldefendersItem<> {
public:
  void SetData(const CLS_CampNpcInfo& data, DateTime revives);

private:
  Widget<Com_Time> comtime{this, "Tran_IconMask/Txt_chongshentime"};
};

class SolCamp : public layout::SolCamp<> {
public:
  void SetData(int number, const CLS_CampInfo* camp, bool selected);  // `camp` is null if the server hasn't sent it yet
};

class Page_FieldingCamp : public layout::Page_FieldingCamp<CityBuildingPage> {
public:
  Page_FieldingCamp()
      : layout::Page_FieldingCamp<CityBuildingPage>(EBuildingType::守备营, "LangIns_246",
                                                    {{"info", "LangIns_0225_22"}, {"defenders", "FieldingCamp_Defenders"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Rows<SolCamp> camps_{Sol_camp};
  ScrollList<SoldefendersItem> defenderslist{
      *this, Tran_teamarea, Sol_defendersItem, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};

  OrderedMap<std::int32_t, CLS_CampInfo> DictCamp;
  DateTime answeredAt_;
  int chosen_ = 1;

  const CLS_CampInfo* FilterData(int camp) const;
  void ShowchooseData(int camp);
};
