/*
 * A horizontal list of cards is filled from table rows, and a tap hands the row to the details
 * view inherited from ActivityPage. The season panel can in turn open a window about a general.
 */
#pragma once
// Screen that explains the activities of the war between countries. Their list comes from the design tables.
#include "features/activities/ActivityPage.h"
#include "features/activities/city_board/SeasonBenefits.h"
#include "layouts/Page_AtkCity.h"
#include "ui/RowAction.h"

struct ConfigCityActivity;

class SolatkcitydicItem : public layout::SolatkcitydicItem<> {
public:
  void SetData(const ConfigCityActivity& activity);

  RowAction<> tapped{this};
};

class Page_AtkCity : public layout::Page_AtkCity<ActivityPage> {
public:
  Page_AtkCity() : layout::Page_AtkCity<ActivityPage>("901019") {}

protected:
  void OnLoadedUIObj() override;

private:
  // Used both for the list's cells and for the width calculation in OpenActList, so the two must
  // stay the same.
  static constexpr float cardWidth = 365;

  ScrollList<SolatkcitydicItem> ActiveDicScroll{
      *this,
      Tran_ActiveDicScrollArea,
      Sol_atkcitydicItem,
      {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(cardWidth, 632), .childOnTouch = true}};

  // Empty until OpenWarriorDetailWindow runs for the first time.
  Ref<class Com_WarriorAttributeShow> _warriorAttributeShow;

  void OpenActList();
  void ChooseActType(const ConfigCityActivity& activity);
  void OpenWarriorDetailWindow(const CLS_WarriorInfo& warrior);
};
