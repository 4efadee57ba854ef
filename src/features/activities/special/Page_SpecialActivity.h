#pragma once
// The special activities of the war of the countries: a row of cards that gives way to the details of one.
#include "features/activities/SiegeRules.h"
#include "features/activities/SolSpecialActivityItem.h"
#include "features/activities/activity_lists.h"
#include "features/activities/special/CountyAttack.h"
#include "features/activities/special/RoyalCityContest.h"
#include "features/activities/special/SeasonCountyAttack.h"

struct ConfigActivity;

class Page_SpecialActivity : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_Title{this, "Tran_Title"};
  Tran Tran_ActivityMainWindow{this, "Tran_ActivityMainWindow"};
  Tran Tran_ActiveDicScrollArea{this, "Tran_ActivityMainWindow/Tran_ActiveDicScrollArea"};
  RowTemplate<SolSpecialActivityItem> Sol_SpecialActivityItem{this, "Tran_ActivityMainWindow/Sol_SpecialActivityItem"};
  ScrollList<SolSpecialActivityItem> _activityScroll{*this,
                                                     Tran_ActiveDicScrollArea,
                                                     Sol_SpecialActivityItem,
                                                     {.scrolltype = Com_ScrollComponent::ScrollType::horizontal,
                                                      .cellsize = SolSpecialActivityItem::cell,
                                                      .childOnTouch = true}};

  Tran Tran_ActivityDetail{this, "Tran_ActivityDetail"};
  Control<SolSpecialActivityItem> Tran_ActivityItem{this, "Tran_ActivityDetail/Tran_ActivityItem"};
  Text Txt_CommonDec{this, "Tran_ActivityDetail/Txt_CommonDec"};
  Control<SiegeRules> Tran_GongScrollArea{this, "Tran_ActivityDetail/Tran_GongScrollArea"};
  Control<CountyAttack> Tran_CountyAttack{this, "Tran_ActivityDetail/Tran_CountyAttack"};
  Control<SeasonCountyAttack> Tran_SeasonCountyAttack{this, "Tran_ActivityDetail/Tran_SeasonCountyAttack"};
  Control<RoyalCityContest> Tran_KingdomBattle{this, "Tran_ActivityDetail/Tran_KingdomBattle"};

  activities::List _activityList;

  void ReceiveSpecialActivityData(const G2C_Acitvity_List& told);
  void DoGotoCheck();
  void OnActivityItemClick(const CLS_AcitvityInfo& activity);
  void LoadWindow(const ConfigActivity* chosen);  // none: the cards
  void LoadActivityDetail(const ConfigActivity& activity);
  void OnCloseBtnClick();
};
