#pragma once
// The special activities of the war of the countries.
#include "features/activities/SiegeRules.h"
#include "features/activities/SolSpecialActivityItem.h"
#include "features/activities/activity_lists.h"
#include "features/activities/special/CountyAttack.h"
#include "features/activities/special/RoyalCityContest.h"
#include "features/activities/special/SeasonCountyAttack.h"
#include "ui/CardsScreen.h"

struct ConfigActivity;

class Page_SpecialActivity : public CardsScreen {
public:
  Page_SpecialActivity()
      : CardsScreen(
            {.title = "Tran_Title", .cards = "Tran_ActivityMainWindow", .details = "Tran_ActivityDetail", .help = "901012"}) {}

protected:
  void OnLoadedUIObj() override;
  void backToCards() override { showCards("LangIns_0225_152"); }

private:
  Tran Tran_ActiveDicScrollArea{this, "Tran_ActivityMainWindow/Tran_ActiveDicScrollArea"};
  RowTemplate<SolSpecialActivityItem> Sol_SpecialActivityItem{this, "Tran_ActivityMainWindow/Sol_SpecialActivityItem"};
  ScrollList<SolSpecialActivityItem> _activityScroll{*this,
                                                     Tran_ActiveDicScrollArea,
                                                     Sol_SpecialActivityItem,
                                                     {.scrolltype = Com_ScrollComponent::ScrollType::horizontal,
                                                      .cellsize = SolSpecialActivityItem::cell,
                                                      .childOnTouch = true}};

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
  void LoadActivityDetail(const ConfigActivity& activity);
};
