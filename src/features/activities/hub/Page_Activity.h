#pragma once
// The hub of the activities: those that the server runs, and the box for gift codes.
#include "features/activities/ActivityPage.h"
#include "features/activities/SolSpecialActivityItem.h"
#include "features/activities/activity_lists.h"
#include "ui/AwardIcons.h"

struct ClanCities {
  std::int64_t GuildUid;
  std::string GuildName;
  std::int32_t CountryId;
  int count;
};

class SolActRankItem : public UIBase {
public:
  void SetData(const ClanCities& clan);

private:
  Text Txt_GuildName{this, "Txt_GuildName"}, Txt_Country{this, "Txt_Country"}, Txt_Total{this, "Txt_Total"};
};

class Page_Activity : public ActivityPage {
public:
  Page_Activity() : ActivityPage("901012") {}

protected:
  void OnLoadedUIObj() override;
  void backToCards() override;

private:
  RowTemplate<SolSpecialActivityItem> Sol_SpecialActivityItem{this,
                                                              "Tran_ActiveDic/Tran_ActiveDicScrollArea/Sol_SpecialActivityItem"};
  ScrollList<SolSpecialActivityItem> ActiveDicScroll{*this,
                                                     Tran_ActiveDicScrollArea,
                                                     Sol_SpecialActivityItem,
                                                     {.scrolltype = Com_ScrollComponent::ScrollType::horizontal,
                                                      .cellsize = SolSpecialActivityItem::cell,
                                                      .childOnTouch = true}};

  Tran Tran_ActRank{this, "Tran_Common/Tran_ActRank"}, Tran_ActGuildRank{this, "Tran_Common/Tran_ActRank/Tran_ActGuildRank"};
  RowTemplate<SolActRankItem> Sol_ActRankItem{this, "Tran_Common/Tran_ActRank/Tran_ActGuildRank/Sol_ActRankItem"};
  ScrollList<SolActRankItem> ActRankScroll{*this, Tran_ActGuildRank, Sol_ActRankItem, {.cellsize = glm::vec2(730, 63)}};

  Tran Tran_CountyActivity{this, "Tran_CountyActivity"};
  Text Txt_CountyActivityDes{this, "Tran_CountyActivity/Rule/Txt_CountyActivityDes"};
  AwardIcons Tran_PreviewAward{this, "Tran_CountyActivity/Preview/Tran_PreviewAward"};
  Button Btn_CountyDetail{this, "Tran_CountyActivity/Detail/Btn_CountyDetail"};

  activities::List activities_;

  void OpenActList(const G2C_Acitvity_List& told);
  void ChooseActType(const CLS_AcitvityInfo& activity);
  void CreateActRankScroll();
};
