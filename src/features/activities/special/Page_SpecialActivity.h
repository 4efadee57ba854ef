/*
 * Declares a screen with two levels, cards and details, on top of CardsScreen. The constructor
 * tells the base which nodes form each level, and the private methods run in the order answer,
 * link check, click, detail.
 */
#pragma once
// Screen that lists the special activities of the war between countries, such as contests for cities, and shows their details.
#include "features/activities/SiegeRules.h"
#include "features/activities/SolSpecialActivityItem.h"
#include "features/activities/activity_lists.h"
#include "features/activities/special/CountyAttack.h"
#include "features/activities/special/RoyalCityContest.h"
#include "features/activities/special/SeasonCountyAttack.h"
#include "layouts/Page_SpecialActivity.h"
#include "ui/CardsScreen.h"
#include "ui/Panels.h"

struct ConfigActivity;

class Page_SpecialActivity : public layout::Page_SpecialActivity<CardsScreen> {
public:
  Page_SpecialActivity()
      : layout::Page_SpecialActivity<CardsScreen>(
            {.title = "Tran_Title", .cards = "Tran_ActivityMainWindow", .details = "Tran_ActivityDetail", .help = "901012"}) {}

protected:
  void OnLoadedUIObj() override;
  // Also called while loading, so the screen starts on the cards with this title.
  void backToCards() override { showCards("LangIns_0225_152"); }

private:
  ScrollList<SolSpecialActivityItem> _activityScroll{*this,
                                                     Tran_ActiveDicScrollArea,
                                                     Sol_SpecialActivityItem,
                                                     {.scrolltype = Com_ScrollComponent::ScrollType::horizontal,
                                                      .cellsize = SolSpecialActivityItem::cell,
                                                      .childOnTouch = true}};

  // The alternative contents of the details area. LoadActivityDetail shows one of them for each
  // activity, so a panel added there belongs in this list as well.
  const Panels details_{&Txt_CommonDec, &Tran_GongScrollArea, &Tran_CountyAttack, &Tran_SeasonCountyAttack, &Tran_KingdomBattle};

  // Activities behind the cards, replaced by each accepted answer. DoGotoCheck searches it, so it
  // must be set before that call.
  activities::List _activityList;

  void ReceiveSpecialActivityData(const G2C_Acitvity_List& answer);
  void DoGotoCheck();
  void OnActivityItemClick(const CLS_AcitvityInfo& activity);
  void LoadActivityDetail(const ConfigActivity& activity);
};
