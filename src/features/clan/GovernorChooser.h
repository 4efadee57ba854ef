#pragma once
// The members, to make one of them the governor of a city.
#include <optional>

#include "protocol/social/Guild.h"
#include "ui/ScrollList.h"

class SolClanCityMemeberItem : public UIBase {
public:
  void SetClanCityMemeberItem(const CLS_GuildMbsInfo& member, bool chosen);

private:
  Text Txt_Clan_City_Memeber_Name{this, "Txt_Clan_City_Memeber_Name"},
      Txt_Clan_City_Memeber_Job{this, "Txt_Clan_City_Memeber_Job"};
  Text Txt_Clan_City_Memeber_Contribution{this, "Txt_Clan_City_Memeber_Contribution"};
  Text Txt_Clan_City_Memeber_Contribution_History{this, "Txt_Clan_City_Memeber_Contribution_History"};
  Text Txt_Clan_City_Memeber_State{this, "Txt_Clan_City_Memeber_State"};
  Image Img_Clan_City_Memeber_Icon{this, "Img_Clan_City_Memeber_Icon"};
  Image Img_Clan_City_Memeber_Select{this, "Img_Clan_City_Memeber_Select"};
  CLS_GuildMbsInfo ClanCityMemeberData;

  void OnLoadedUIObj() override;
};

class GovernorChooser : public UIBase {
public:
  void CreatClanCityMemeber(const std::vector<CLS_GuildMbsInfo>& members, std::int32_t city);  // and shows
  const std::optional<CLS_PubPlayerBase>& chosen() const { return chosen_; }

private:
  Button Btn_Clan_City_Memeber_Sure{this, "Btn_Clan_City_Memeber_Sure"};
  Tran Tran_Clan_City_Memeber_Par{this, "Tran_Clan_City_Memeber_Par"};
  RowTemplate<SolClanCityMemeberItem> Sol_Clan_City_Memeber_Item{this, "Sol_Clan_City_Memeber_Item"};
  ScrollList<SolClanCityMemeberItem> ScrollClanCityMemeber{*this, Tran_Clan_City_Memeber_Par, Sol_Clan_City_Memeber_Item};

  std::optional<CLS_PubPlayerBase> chosen_;
  std::int32_t city_ = 0;

  void OnLoadedUIObj() override;
  void choose(const CLS_GuildMbsInfo& member);
  void ClickYesChangeClanCityManagement();
};
