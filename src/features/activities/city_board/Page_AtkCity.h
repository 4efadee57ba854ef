#pragma once
// The board of the cities' activities: a guide to the war of the countries, all from the design data.
#include "features/activities/ActivityPage.h"
#include "features/activities/city_board/SeasonBenefits.h"
#include "ui/RowAction.h"

struct ConfigCityActivity;

class SolatkcitydicItem : public UIBase {
public:
  void SetData(const ConfigCityActivity& activity);

  RowAction<> tapped;

protected:
  void OnLoadedUIObj() override {
    setOnClick([this] { tapped(); }, node());
  }

private:
  Image Img_ActiveItembg{this, "Img_ActiveItembg"};
  Text Txt_ActivedicItemname1{this, "Txt_ActivedicItemname1"}, Txt_ActivedicItemname2{this, "Txt_ActivedicItemname2"};
  Text Txt_ActivedicItemname3{this, "Txt_ActivedicItemname3"};
};

class Page_AtkCity : public ActivityPage {
public:
  Page_AtkCity() : ActivityPage("901019") {}

protected:
  void OnLoadedUIObj() override;

private:
  static constexpr float cardWidth = 365;

  RowTemplate<SolatkcitydicItem> Sol_atkcitydicItem{this, "Tran_ActiveDic/Sol_atkcitydicItem"};
  ScrollList<SolatkcitydicItem> ActiveDicScroll{
      *this,
      Tran_ActiveDicScrollArea,
      Sol_atkcitydicItem,
      {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(cardWidth, 632), .childOnTouch = true}};

  Control<SeasonBenefits> Tran_SeasonActivity{this, "Tran_Common/Tran_SeasonActivity"};
  Tran Tran_WarriorDetail{this, "Tran_WarriorDetail"};
  Ref<class Com_WarriorAttributeShow> _warriorAttributeShow;

  void OpenActList();
  void ChooseActType(const ConfigCityActivity& activity);
  void OpenWarriorDetailWindow(const CLS_WarriorInfo& warrior);
};
