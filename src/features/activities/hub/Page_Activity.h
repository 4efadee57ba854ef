/*
 * Each list from the server passes through OpenActList into the cards, and a chosen card opens the
 * details inherited from ActivityPage. Depending on the activity, these gain a ranking of clans by
 * cities or a panel about counties.
 */
#pragma once
// Screen that shows activities as cards. One of the cards opens the form for gift codes.
#include "features/activities/ActivityPage.h"
#include "features/activities/SolSpecialActivityItem.h"
#include "features/activities/activity_lists.h"
#include "layouts/Page_Activity.h"

// A row of the clan ranking, computed on the client from the cities on the map.
struct ClanHoldings {
  std::int64_t GuildUid;
  std::string GuildName;
  std::int32_t CountryId;
  // At least 1, since an entry is created together with its first city.
  int count;
};

class SolActRankItem : public layout::SolActRankItem<> {
public:
  void SetData(const ClanHoldings& clan);
};

class Page_Activity : public layout::Page_Activity<ActivityPage> {
public:
  Page_Activity() : layout::Page_Activity<ActivityPage>("901012") {}

protected:
  void OnLoadedUIObj() override;
  void backToCards() override;

private:
  ScrollList<SolSpecialActivityItem> ActiveDicScroll{*this,
                                                     Tran_ActiveDicScrollArea,
                                                     Sol_SpecialActivityItem,
                                                     {.scrolltype = Com_ScrollComponent::ScrollType::horizontal,
                                                      .cellsize = SolSpecialActivityItem::cell,
                                                      .childOnTouch = true}};

  ScrollList<SolActRankItem> ActRankScroll{*this, Tran_ActGuildRank, Sol_ActRankItem, {.cellsize = glm::vec2(730, 63)}};

  // The activities behind the cards, with ended ones removed and upcoming ones last.
  activities::List activities_;

  void OpenActList(const G2C_Acitvity_List& answer);
  void ChooseActType(const CLS_AcitvityInfo& activity);
  // Separate from ChooseActType, so that a new answer can update the status without opening the
  // details again.
  void showStatus(const CLS_AcitvityInfo& activity);
  void CreateActRankScroll();
};
