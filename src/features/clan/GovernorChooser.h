/*
 * Declares the row for one member and the window that holds these rows in a choice list. Callers
 * pass in the members and the city and can read the current choice, while the window sends the
 * request itself.
 */
#pragma once
// Window in which the clan's leader appoints a member as governor of a city.
#include "layouts/ClanCities.h"
#include "protocol/social/Guild.h"
#include "ui/ChoiceList.h"
#include "ui/RowAction.h"

class SolClanCityMemeberItem : public layout::SolClanCityMemeberItem<> {
public:
  void SetClanCityMemeberItem(const CLS_GuildMbsInfo& member, bool chosen);

  RowAction<> tapped{this};
};

class GovernorChooser : public UIBase {
public:
  void CreatClanCityMemeber(const std::vector<CLS_GuildMbsInfo>& members, std::int32_t city);
  CLS_PubPlayerBase chosen() const;

private:
  Button Btn_Clan_City_Memeber_Sure{this, "Btn_Clan_City_Memeber_Sure"};
  Tran Tran_Clan_City_Memeber_Par{this, "Tran_Clan_City_Memeber_Par"};
  RowTemplate<SolClanCityMemeberItem> Sol_Clan_City_Memeber_Item{this, "Sol_Clan_City_Memeber_Item"};

  // Identifies a member by his player id, so a choice can be found again in a newer copy of the
  // list. Must be declared before members_, whose type uses it.
  static std::int64_t idOf(const CLS_GuildMbsInfo& member) { return member.PubPlayerBase.Puid; }
  // Must stay below the two widgets it is constructed from, because members are initialised in the
  // order of their declaration.
  ChoiceList<SolClanCityMemeberItem, CLS_GuildMbsInfo, &GovernorChooser::idOf> members_{*this, Tran_Clan_City_Memeber_Par,
                                                                                        Sol_Clan_City_Memeber_Item};

  std::int32_t city_ = 0;

  void OnLoadedUIObj() override;
  void ClickYesChangeClanCityManagement();
};
