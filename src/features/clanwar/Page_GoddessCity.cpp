/*
 * Shows the clan's cities by region and sends the leader's choice of the city to defend. Loading
 * registers the listeners and requests the list; the answer makes ClanCityList build the groups,
 * which pass their cities down to the rows. A tap travels back up through a callback to ClickCity,
 * which asks for confirmation before sending. The answer to the choice requests the list again,
 * and that redraws the mark on the defended city.
 */
#include "features/clanwar/Page_GoddessCity.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "features/clan/clan_rules.h"
#include "handlers/GuildServices.h"
#include "stores/ClanDataManager.h"
#include "ui/UIManager.h"

static const Screen<Page_GoddessCity> screen{EUIOderType::SupUI};

namespace {

// Before the clan's details have arrived, no city counts as defended.
bool isDefended(std::int32_t city) {
  const auto& details = ClanDataManager::Instance().thisClanDetails;
  return details && details->GoddessCity == city;
}

}  // namespace

void SolGoddessCityItem::SetCityItem(const CLS_CityInfo4Guild& city) {
  cityId = city.Uid;
  Txt_CityName.show(clan::cityName(city.Uid));
  Txt_CityOwnerName->setPlain(clan::governorName(city.LeaderName));
  Txt_CityProsperity.show(city.Prosperity);
  Img_Defend.setActive(isDefended(city.Uid));
}

void SolGoddessCity::OnLoadedUIObj() {
  setOnClick([this] { unfold(!Tran_CityGroup->activeSelf()); }, Btn_Scaling);
  unfold(true);
}

void SolGoddessCity::unfold(bool open) {
  Tran_CityGroup.setActive(open);
  // A vertical scale of -1 turns the button's picture upside down while the group is folded.
  Btn_Scaling.node().setScale({1, open ? 1 : -1, 1});
}

void SolGoddessCity::SetRegional(const std::string& name, const std::vector<CLS_CityInfo4Guild>& cities,
                                 const std::function<void(std::int32_t)>& tapped) {
  Txt_Regional.show(name);
  cityItemList.show(cities, [&](SolGoddessCityItem& item, const auto& entry) {
    item.SetCityItem(entry);
    // The callback is copied because the parameter may be gone by the time of the tap. The item is
    // captured by reference, so a row that is filled again reports its current city.
    setOnClick([tapped, &item] { tapped(item.cityId); }, item.node());
  });
}

void Page_GoddessCity::OnLoadedUIObj() {
  ShowTitle(*Tran_TopBg, "LangLady_13", [this] {
    MainManager::UI().CloseUI(*this);
    // Page_Goddess redraws on the answer to this request, so it shows the newly chosen city after
    // this screen has closed.
    send(C2G_Goddess_GetInfo{});
  });
  listen([this](const G2C_Guild_ListCity& answer) { ClanCityList(answer.CapitalCity); });
  listen<G2C_Goddess_Defend>([] {
    GameMsgHandler::SendRequestCityList();
    prompt("Goddess_tips1");
  });
  GameMsgHandler::SendRequestCityList();
}

void Page_GoddessCity::ClanCityList(std::int32_t capitalId) {
  struct Region {
    std::string name;
    std::vector<CLS_CityInfo4Guild> cities;
  };
  std::vector<Region> regions{{LanguageManager::GetTextByKey("LangLady_14")}};  // the first group contains only the capital
  for (const auto& [state, cities] : ClanDataManager::Instance().GetRegionalCityData()) {
    regions.push_back({clan::stateName(state)});
    // The capital moves to the first group instead of its own region. With capital 7, a region
    // with the cities 5 and 7 keeps only 5.
    for (const auto& city : cities) (city.Uid == capitalId ? regions.front() : regions.back()).cities.push_back(city);
  }
  // Tells the player when the server names a capital that isn't among the stored cities. This must
  // come before the empty groups are removed, because afterwards front() could be another region,
  // or there might be no group at all.
  if (capitalId > 0 && regions.front().cities.empty()) prompt(Util::StringFormat("Goddess_noCapital", capitalId));
  // Drops the first group when there is no capital, and a region whose only city was the capital.
  std::erase_if(regions, [](const Region& region) { return region.cities.empty(); });
  Txt_NoCityHit.setActive(regions.empty());
  RegionalList.show(regions,
                    [&](SolGoddessCity& row, const auto& entry) { row.SetRegional(entry.name, entry.cities, ClickCity); });
}

void Page_GoddessCity::ClickCity(std::int32_t city) {
  // The goddess already defends this city, so there is nothing to confirm.
  if (isDefended(city)) return;
  MainManager::UI().ShowPopUp(Util::StringFormat("Goddess_askCity", clan::cityName(city)), ePopUpType::TypeCancelOK,
                              [city] { send(C2G_Goddess_Defend{city}); });
}
