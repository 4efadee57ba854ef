#pragma once
// The members, to make one of them the governor of a city.
#include <optional>

#include "layouts/ClanCities.h"
#include "protocol/social/Guild.h"
#include "ui/ScrollList.h"

class SolClanCityMemeberItem : public layout::SolClanCityMemeberItem<> {
public:
  void SetClanCityMemeberItem(const CLS_GuildMbsInfo& member, bool chosen);

private:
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
