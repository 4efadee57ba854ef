/*
 * Groups the table of city bonuses into kinds, and shows the levels and the cities of the kind
 * that the player selects. show() only stores its arguments and sends a request;
 * G2C_City_BuffInfoBack() then stores the cities of all owners and fills the list. A tap on a kind
 * goes through `kinds_` to ShowScienceRight(), and MathingClick() describes the levels of that
 * same selection.
 */
#include "features/clan/CityReturns.h"

#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "engine/split.h"
#include "features/clan/clan_screens.h"
#include "handlers/City.h"
#include "ui/TextColorManager.h"

using namespace clan;

namespace {

// Limits both the number shown after "1/" and the rows of the level window: 12 levels give 10, 3
// give 3.
int levelsShown(const std::vector<const ConfigCityBuff*>& levels) { return std::min(int(levels.size()), 10); }

// CityBuffId holds several ids, so "3|7" matches if any of the levels has the id 3 or 7. A city
// without a table row grants nothing.
bool grants(std::int32_t cityId, const std::vector<const ConfigCityBuff*>& levels) {
  const auto* city = ConfigUtil::mConfigCityData.find(cityId);
  return city && std::ranges::any_of(splitInts(city->CityBuffId, '|'),
                                     [&](int id) { return std::ranges::count(levels, id, &ConfigCityBuff::Id) > 0; });
}

Color colourOf(std::int32_t country) {
  switch (country) {
    case 1: return TextColorManager::GetColorByIndex(8);
    case 2: return {0, 255, 0};
    case 3: return {255, 0, 0};
    default: return TextColorManager::GetColorByIndex(textColor::gray);  // grey for cities without an owner
  }
}

}  // namespace

void SolThecityReturnItem::SetData(const ConfigCityBuff& firstLevel, bool held, bool chosen) {
  Img_icon.show(firstLevel.Icon);
  Txt_name.say(firstLevel.Name);
  Img_mask.setActive(!held);
  Img_Choose.setActive(chosen);
}

void SolThecityScienceCity::OnLoadedUIObj() {
  // Set once per row. It reads `city_` at the time of the tap, so it follows each later SetData().
  setOnClick([this] { GotoTheCity(city_); }, Txt_name4);
}

void SolThecityScienceCity::SetData(const CLS_StrategyCityInfo& data) {
  city_ = data.Uid;
  Txt_name1.show(cityName(city_));
  Txt_name1->setColor(colourOf(data.CityInfoBase.CountryId));
  Txt_name2.say("LangIns_206", data.Level);
  Txt_name3->setPlain(data.CityInfoBase.GuildName);
  const auto* country = ConfigUtil::mConfigCountryData.find(data.CityInfoBase.CountryId);
  Img_countryIcon.setActive(country != nullptr);
  if (country) Img_countryIcon.show(country->Icon);
}

void SolTxtShowInfo::SetData(int Level, const ConfigCityBuff& config) {
  Txt_Total.say("public_equip_level", Level + 1);
  Txt_InfoMat.say(config.Desc);
}

void CityReturns::OnLoadedUIObj() {
  makeWindow(*this, *Tran_mathing);
  Tran_Right.setActive(false);
  kinds_.fill = [this](SolThecityReturnItem& cell, const Levels& levels, bool isChosen) {
    const bool held = std::ranges::any_of(ListCity, [&](const CLS_CityInfo4Guild& city) { return grants(city.Uid, levels); });
    cell.SetData(*levels.front(), held, isChosen);
    // Captures the number of the kind instead of `levels`, which is only a reference to an entry
    // of the list.
    cell.tapped = [this, kind = kindOf(levels)] { kinds_.choose(kind); };
  };
  // Null means that nothing is selected, so the right side is hidden.
  kinds_.chosen = [this](const Levels* levels) {
    Tran_Right.setActive(levels != nullptr);
    if (levels) ShowScienceRight(*levels);
  };
  setOnClick([this] { MathingClick(); }, Img_NotcieWar);
  listen(&CityReturns::G2C_City_BuffInfoBack);
}

void CityReturns::show(std::vector<CLS_CityInfo4Guild> held, const std::vector<std::string>& summary, Order order) {
  // Cities and order must be stored before the answer arrives, because filling the list uses both.
  ListCity = std::move(held);
  std::string line;
  for (const auto& count : summary) line += count + "      ";
  Txt_Summary.show(line);
  order_ = order;
  GameMsgHandler::SendCityBuffInfo();
}

std::int32_t CityReturns::kindOf(const Levels& levels) { return levels.front()->OutBuffEffectNum; }

void CityReturns::G2C_City_BuffInfoBack(const G2C_City_BuffInfo& answer) {
  DictCity = answer.DictCity;
  OrderedMap<std::int32_t, Levels> kinds;
  // A group comes into being with its first level, so none is empty and front() is valid
  // everywhere. Levels keep the order of the table, which makes the first row of a kind its "first
  // level".
  for (const auto& buff : ConfigUtil::mConfigCityBuffData) kinds[buff.OutBuffEffectNum].push_back(&buff);
  std::vector<Levels> listed;
  for (auto& [kind, levels] : kinds) listed.push_back(std::move(levels));
  if (order_ == Order::ByKind) std::ranges::sort(listed, {}, kindOf);
  kinds_.open(std::move(listed));
}

void CityReturns::ShowScienceRight(const Levels& levels) {
  Img_righticon.show(levels.front()->Icon);
  Txt_righticonname1.say(levels.front()->Name);
  Txt_righticonname2.say(levels.front()->Desc);
  Txt_RightWarm.show("1/" + std::to_string(levelsShown(levels)));

  std::vector<CLS_StrategyCityInfo> cities;
  for (const auto& [id, city] : DictCity)
    if (grants(city.Uid, levels)) cities.push_back(city);
  // Sorting by id keeps the cities in the same order each time the kind is selected.
  std::ranges::sort(cities, {}, &CLS_StrategyCityInfo::Uid);
  OwnScroll.show(std::move(cities), &SolThecityScienceCity::SetData, OwnScroll.switchTo(kindOf(levels)));
}

void CityReturns::MathingClick() {
  // Needs a selected kind, because the result of selected() is dereferenced.
  const auto& levels = *kinds_.selected();
  Tran_mathing.setActive(true);
  Img_IconHead.show(levels.front()->Icon);
  Txt_NasmCity.say(levels.front()->Name);
  // The lambda copies the vector, so rows can still be filled after the list of kinds has been
  // replaced.
  DesScroll.show(
      levelsShown(levels), [levels](SolTxtShowInfo& row, int level) { row.SetData(level, *levels[std::size_t(level)]); }, true);
}
