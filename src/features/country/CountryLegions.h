#pragma once
// Panel that shows the king, and the titles (corps) that he can give to other clans. A loyal title brings bonuses to the clan's
// members, and a traitor's title brings penalties.
#include "features/country/CountryConfirm.h"
#include "layouts/Page_Country.h"
#include "protocol/world/Country.h"
#include "ui/ChoiceList.h"
#include "ui/RowAction.h"

struct ConfigCountryCorps;

class SolLoyaItem : public layout::SolLoyaItem<CountryPanel> {
public:
  void InitData(const ConfigCountryCorps& Corp, const CLS_CountryInfoCorpsNode& node);

protected:
  void OnLoadedUIObj() override;

private:
  std::int32_t corps_ = 0;

  void OnClickLoyalItem();
};

class SolClanListItem : public layout::SolClanListItem<> {
public:
  void InitData(const CLS_CountryInfoGuild& guild, bool isChosen);

  RowAction<> tapped{this};
};

class CountryLegions : public layout::CountryLegions<CountryPanel> {
public:
  void RefreshLegion();

protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolLoyaItem> loyal_{*this, Tran_LoyalItemPos, Sol_LoyaItem, {.cellsize = glm::vec2(400, 228)}};
  ScrollList<SolLoyaItem> traitors_{*this, Tran_TraitorPos, Sol_LoyaItem, {.cellsize = glm::vec2(400, 228)}};

  ChoiceList<SolClanListItem, CLS_CountryInfoGuild, &CLS_CountryInfoGuild::GuildUid> clans_{
      *this, Tran_AppointPos, Sol_ClanListItem, {.cellsize = glm::vec2(988, 84), .childOnTouch = true}};

  void CreatMiddleKing();
  void RefreshLegionListGuild();
  void SureToRenOnClick();
};
