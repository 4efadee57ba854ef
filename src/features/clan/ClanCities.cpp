// Lists the clan's cities and their bonuses. The leader can choose the capital and appoint governors.
#include "layouts/ClanCities.h"

#include "data/tables/countries.h"
#include "data/tables/functions.h"
#include "data/unlocks.h"
#include "features/clan/CityReturns.h"
#include "features/clan/ClanPanel.h"
#include "features/clan/GovernorChooser.h"
#include "handlers/Guild.h"
#include "handlers/GuildServices.h"
#include "net/current_request.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/SolBtnTag.h"

namespace {
using namespace clan;

// The ids of the tabs are this prefix plus a short name: "main" for the list of cities, "incom"
// for the bonuses. Links from elsewhere contain only the short name.
const std::string tagPrefix = "Function_guild_seizecity_";
// Text keys for the types of cities. Index: ECityType.
constexpr const char* typeNames[]{
    "", "LangIns190527_035", "LangIns190527_034", "LangIns190527_059", "LangIns190527_033", "LangIns190527_032"};

}  // namespace

class SolClanCityItem : public layout::SolClanCityItem<> {
public:
  // ClanCities sets this action for each row, because it opens the details there. The row handles
  // Btn_GoTo itself, since that needs only the city's id.
  RowAction<> ClickCityEnt{this, Btn_City};

  void SetCityItem(const CLS_CityInfo4Guild& cityData, bool capital) {
    city_ = cityData.Uid;
    const auto* city = ConfigUtil::mConfigCityData[city_];
    Txt_CityName.show(cityName(city_));
    Img_Capital.setActive(capital);
    // The cast turns a negative type into a huge number, so one comparison protects both ends of
    // `typeNames`, which has entries for 0 to 5.
    Txt_Type.say(city && std::size_t(city->CityType) < std::size(typeNames) ? typeNames[city->CityType] : "");
    Txt_State.show(city ? stateName(city->State) : "");
    Txt_ProsperousNum.show(cityData.Prosperity);
    Txt_PrefectureName->setPlain(governorName(cityData.LeaderName));
  }

private:
  std::int32_t city_ = 0;

  void OnLoadedUIObj() override {
    setOnClick([this] { GotoTheCity(city_); }, Btn_GoTo);
  }
};

// ClanCityList() stores the server's list, and LoadClanCityDetailWindowInfo() shows it in the
// selected tab. Later changes of the capital or a governor are written into the stored list and
// redrawn, without requesting the list again. The details window and its buttons work on
// `chooseCity`.
class ClanCities : public layout::ClanCities<ClanPanel> {
  RowTemplate<SolBtnTag> Sol_BtnTag{this, "Tran_ClanCityTag/Sol_BtnTag"};
  Rows<SolBtnTag> tags{Sol_BtnTag};
  ScrollList<SolClanCityItem> _clanOwnCityScroll{*this, Tran_ClanCityScroll, Sol_ClanCityItem};
  Tran Tran_DetailsTitle{this, "Tran_Details/Tran_Title"};
  Widget<GovernorChooser> chooser{this, "Tran_Clan_City_Memeber_List"};

  G2C_Guild_ListCity _clanCityInfo;
  std::string _currentClanCityTag;  // ConfigInterfaceFunction::Id of the selected tab
  // Uid of the city whose details were opened last, 0 before the first. Answers about governors
  // are applied to this city too.
  std::int32_t chooseCity = 0;

  void OnLoadedUIObj() override {
    makeWindow(*this, *Tran_Details);
    setOnClick([this] { GameMsgHandler::SendRequestSetCaptain(chooseCity); }, Btn_Clan_City_Details_SetCaptain);
    setOnClick([this] { ClickChangeClanCityManagement(); }, Btn_Clan_City_Details_change);
    setOnClick([this] { dismissGovernor(); }, Btn_Clan_City_Details_annul);
    listen(&ClanCities::ClanCityList);
    listen<G2C_Guild_SetCapitalCity>(&ClanCities::ClanSetCapital);
    listen(&ClanCities::receiveMembers);
    // The new governor is taken from the chooser, not from the answer, so the chooser must keep
    // its selection until the answer arrives.
    listen<G2C_Guild_SetCityLeader>([this] { setGovernor(chooser->chosen()); });
    // An empty player clears the governor's id and name.
    listen<G2C_Guild_RemoveCityLeader>([this] { setGovernor({}); });
    onCarriedOut<G2C_Guild_SetCityLeader>([this] { chooser.setActive(false); });
  }

  void ClanCityList(const G2C_Guild_ListCity& answer) {
    _clanCityInfo = answer;
    // The link is used up here, so that the next answer doesn't move the player away from a tab he
    // has selected since. "incom" selects "Function_guild_seizecity_incom".
    if (!screen().linkedView.empty()) _currentClanCityTag = tagPrefix + std::exchange(screen().linkedView, "");
    screen().OpenUi(node(), "LangIns_0225_161");
    Tran_Details.setOpen(false);
    chooser.setOpen(false);
    if (std::ranges::count(answer.ListCity, chooseCity, &CLS_CityInfo4Guild::Uid) == 0) {  // an enemy has taken the city
      Tran_Details.setActive(false);
      chooser.setActive(false);
    }
    LoadClanCityDetailWindowInfo();
  }

  void LoadClanCityDetailWindowInfo() {
    const auto links = UIDataManager::GetFunctionById(tagPrefix + "main");
    // Covers the first opening, when no tab is selected yet, as well as a tab that is no longer
    // offered. The test for an empty list protects front().
    if (!links.empty() && std::ranges::count(links, _currentClanCityTag, &ConfigInterfaceFunction::Id) == 0)
      _currentClanCityTag = links.front()->Id;
    tags.show(links, [&](SolBtnTag& tag, const auto& entry, int index) {
      // A copy of the pointer, so that the tap handler doesn't depend on `links`, which ends with
      // this method.
      const auto* link = entry;
      tag.SetData(link->Title);
      tag.node().name = "SolBtnTag_" + std::to_string(index);
      tag.SetImgState(link->Id == _currentClanCityTag);
      setOnClick([this, link] { OnClanCityTagItemClick(link->Id); }, tag.Img_Tag);
    });
    const bool cities = _currentClanCityTag == tagPrefix + "main", returns = _currentClanCityTag == tagPrefix + "incom";
    Tran_ClanCity.setActive(cities);
    Tran_CityReturns.setActive(returns);
    if (cities) LoadOwnCityInfo();
    if (returns) LoadCityReturnInfo();
  }

  void OnClanCityTagItemClick(const std::string& link) {
    // exchange() stores the new tab and returns the old one, so a tap on the tab that is already
    // selected doesn't rebuild anything.
    if (std::exchange(_currentClanCityTag, link) != link) LoadClanCityDetailWindowInfo();
  }

  void LoadOwnCityInfo() {
    const auto capital = _clanCityInfo.CapitalCity;
    // Repeated here because the capital can change while the details are open; the button is of no
    // use for the city that is already the capital.
    Btn_Clan_City_Details_SetCaptain.setActive(chooseCity != capital);
    auto& cities = _clanCityInfo.ListCity;
    // false sorts before true, so the capital comes first and the others follow by rising
    // prosperity: a capital with 900, then 300, then 500. Cities with equal prosperity keep their
    // order. This sorts the stored list itself.
    std::ranges::stable_sort(cities, {},
                             [&](const CLS_CityInfo4Guild& city) { return std::pair(city.Uid != capital, city.Prosperity); });
    Txt_NoCityHit.setActive(cities.empty());
    _clanOwnCityScroll.show(cities, [this, capital](SolClanCityItem& row, const CLS_CityInfo4Guild& city) {
      row.SetCityItem(city, city.Uid == capital);
      // Captures only the id, since the next answer from the server replaces the list that `city`
      // refers to.
      row.ClickCityEnt = [this, id = city.Uid] { OnClanCityItemNameClick(id); };
    });
  }

  void LoadCityReturnInfo() {
    constexpr const char* labels[]{"LangGuildCity_04", "LangGuildCity_05", "LangGuildCity_new2", "LangGuildCity_new1"};
    int counts[std::size(labels)]{};  // number of county cities, towns, royal cities, and others
    // Cities of types 3, 5, 4 and 1 give the counts 1, 2, 0 and 1. Cities that the table doesn't
    // know aren't counted.
    for (const auto& held : _clanCityInfo.ListCity)
      if (const auto* city = ConfigUtil::mConfigCityData.find(held.Uid))
        ++counts[city->CityType == 3 ? 0 : city->CityType == 4 || city->CityType == 5 ? 1 : city->CityType == 2 ? 2 : 3];
    std::vector<std::string> summary;
    for (std::size_t i = 0; i < std::size(labels); ++i)
      summary.push_back(LanguageManager::GetTextByKey(labels[i]) + std::to_string(counts[i]));
    Tran_CityReturns->show(_clanCityInfo.ListCity, summary, CityReturns::Order::ByKind);
  }

  void OnClanCityItemNameClick(std::int32_t city) {
    chooseCity = city;
    ShowErjiTitle(*Tran_DetailsTitle, cityName(city));
    Btn_Clan_City_Details_SetCaptain.setActive(city != _clanCityInfo.CapitalCity);
    Tran_Details.setActive(true);
  }

  void ClanSetCapital() {
    // The new capital is read from the request that is being answered. Without such a request the
    // stored capital stays, and the list is merely redrawn.
    if (const auto moved = currentRequest<C2G_Guild_SetCapitalCity>()) _clanCityInfo.CapitalCity = moved->Uid;
    LoadOwnCityInfo();
  }

  void ClickChangeClanCityManagement() {
    // Marks the member list requested next as meant for choosing a governor. It must be set before
    // the answer arrives, because receiveMembers() tests it.
    screen().replaceClanCityManagementMembersList = true;
    GameMsgHandler::SendRequestClanMemeber();
  }

  void receiveMembers(const G2C_Guild_ListMbs& answer) {
    // Member lists are also requested for other purposes. Without both tests, such an answer would
    // open the chooser.
    if (!currentRequest<C2G_Guild_ListMbs>() || !screen().replaceClanCityManagementMembersList) return;
    chooser.setOpen(true);
    chooser->CreatClanCityMemeber(answer.ListMember, chooseCity);
  }

  void dismissGovernor() {
    const auto& cities = _clanCityInfo.ListCity;
    const auto city = std::ranges::find(cities, chooseCity, &CLS_CityInfo4Guild::Uid);
    // LeaderPuid 0 means that the city has no governor, so there is nobody to dismiss and no
    // request is sent.
    if (city != cities.end() && city->LeaderPuid == 0) return prompt("Clan_NoGovernor");
    GameMsgHandler::SendRequestRemoveCityLeader(chooseCity);
  }

  void setGovernor(const CLS_PubPlayerBase& governor) {
    const auto change = [&](std::vector<CLS_CityInfo4Guild>& cities) {
      for (auto& city : cities)
        if (city.Uid == chooseCity) std::tie(city.LeaderPuid, city.LeaderName) = std::tie(governor.Puid, governor.Name);
    };
    // The same city can be stored twice: in this panel's list and in the clan's regional data.
    // Both are changed, or other users of the regional data would still see the previous governor.
    change(_clanCityInfo.ListCity);
    for (auto& [state, cities] : data().GetRegionalCityData()) change(cities);
    LoadOwnCityInfo();
  }
};

const ClanPanel::Registration<ClanCities> registration{"Tran_Clan_City"};
