/*
 * Labels the cities on the world map, colours their land by country and lets the player pick a
 * city to jump to. Init() runs once on loading and again after each city list from the server, and
 * reuses the labels in mSolDict. A tap on a city stores it in mCityUid, which the details, the
 * highlight and the jump button rely on. The news of conquests takes a separate path, from the
 * pushed message through RefreshInfoList() to GetShowString().
 */
#include "features/worldmap/Page_WorldMap.h"

#include <algorithm>
#include <glm/common.hpp>
#include <glm/vector_relational.hpp>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/row_name.h"
#include "data/tables/countries.h"
#include "engine/ui/plain.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Strategy.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/TrivaldCollectPro.h"
#include "ui/UIManager.h"

static const Screen<Page_WorldMap> screen;

namespace {

std::string cityName(RowId id) { return nameOf(ConfigUtil::mConfigCityData.find(id)); }

// Returns the id of the city's country. A royal city that no clan holds belongs to the country of its region.
std::int32_t countryOf(const CLS_MapCityInfo& city) {
  const auto* row = ConfigUtil::mConfigCityData.find(city.Uid);
  // A city that isn't in the design table, or isn't a royal city, keeps its CountryId, even if
  // that is 0.
  if (city.CountryId != 0 || !row || ECityType(row->CityType) != ECityType::王城) return city.CountryId;
  const auto* state = ConfigUtil::mConfigStateData[row->State];
  return state ? state->Country : 0;
}

}  // namespace

void Page_WorldMap::OnLoadedUIObj() {
  ShowTitle(*Tran_TopBg, "Map_01");
  Tran_xiangximiaoshu.setActive(false);
  setOnClick([this] { OnBtnClick(); }, Btn_tiaozhuan);
  setOnClick([this] { setNoticesOpen(true); }, Btn_Open);
  setOnClick([this] { setNoticesOpen(false); }, Btn_Close);
  Tog_ShowIcon->changed.add(scope(), [this](bool on) { ShowIcon(on); });
  listen(DispatcherName::UI_Trivald_G2C_Map_PushGameNotify, [this] { RefreshInfoList(); });
  listen<G2C_Map_ListCity>([this] { Init(); });
  setNoticesOpen(false);
  RefreshInfoList();
  Init();
  // Limits the first view to the drawn regions instead of the whole map. Their size is multiplied
  // by the scale because centreOn() calculates in the units of the parent node.
  centreOn(MainManager::WMap().mCurCityID, regions.node().size() * glm::vec2(regions.node().scale()));
  GameMsgHandler::SendMapListCity();
}

// Shows the cities from the server's latest answer. Until the first answer arrives, shows the cities from the design tables, and
// the player can't select a city.
void Page_WorldMap::Init() {
  // A copy, because rows from the design tables may be added below. The store itself must stay
  // empty until the server answers, or the next call would take those rows for an answer.
  auto cities = TrivaldCollectPro::Instance().ListCity;
  const bool hasArrived = !cities.empty();
  if (!hasArrived)
    for (const auto& row : ConfigUtil::mConfigCityData) cities.push_back({.Uid = row.Id});
  // The three labels stand for countries 1, 2 and 3 in this order. The count uses the plain
  // CountryId, so a royal city that is merely tinted in its region's colour isn't included.
  for (int country = 1; const auto* count : {&Txt_iconcaowei, &Txt_iconshu, &Txt_iconwu})
    (*count)->setText(hasArrived ? std::to_string(std::ranges::count(cities, country++, &CLS_MapCityInfo::CountryId)) : "");
  for (const auto& city : cities) {
    auto* button = regions->button(city.Uid);
    if (!button) continue;
    // Creates the label on the first call and reuses it later. Cities without a button were
    // skipped above, so they never get an entry in mSolDict.
    auto& name = mSolDict[city.Uid];
    if (!name) name = Sol_WorldMapCityName.make();
    name->InitData(city);
    name->SetSelect(city.Uid == mCityUid);
    name->node().setWorldPosition(button->worldPosition());
    regions->tint(city.Uid, countryOf(city));
    if (hasArrived) setOnClick([this, uid = city.Uid] { OnCityItemClick(uid); }, *button);
  }
  // Labels that were just created don't know the state of the toggle yet.
  ShowIcon(Tog_ShowIcon->on());
}

// Scroll positions run from 0 to 1, with 0.5 in the middle. With a map of 2000 and a view of 800,
// the reach is 600: a city 300 from the middle gives 300 / 1200 + 0.5 = 0.75, and one at 900 is
// clamped to 600, which gives 1. An area of 1400 cuts the reach to 300. If the map is no larger
// than the view, the reach is 0 and the divisor at least 1, so the result is 0.5.
void Page_WorldMap::centreOn(std::int32_t city, std::optional<glm::vec2> area) {
  const auto* spot = regions->button(city);
  if (!spot) return;
  const Node& map = *regions.node().parent();
  const glm::vec2 view = Scrr_CityName.node().size(), fromMiddle = map.toLocal(spot->worldPosition());
  const auto reach = glm::max(area.value_or(map.size()) - view, 0.f) / 2.f;
  Scrr_CityName->setPosition(glm::clamp(fromMiddle, -reach, reach) / glm::max(map.size() - view, 1.f) + 0.5f);
}

void Page_WorldMap::ShowIcon(bool showLevel) {
  for (const auto& [id, name] : mSolDict) name->ChangeType(showLevel);
}

// Selects a city: highlights its land with an enlarged copy and a shadow, and shows the city's details.
void Page_WorldMap::OnCityItemClick(std::int32_t city) {
  mCityUid = city;
  for (const auto& [id, name] : mSolDict) name->SetSelect(id == city);
  Tran_NewImgNode->removeChildren();
  const Node& land = *regions->region(city);
  auto own = land.get<ui::Image>()->color();
  own.a = 255;
  // The shadow is copied first, so that the coloured copy follows it among the children. Each copy
  // takes the land's world position before the offset is added in local units.
  for (const auto& [color, aside] : {std::pair{Color::black.withAlpha(0.35f), glm::vec3(4, -4, 0)}, {own, glm::vec3(0)}}) {
    Node& copy = land.copy(*Tran_NewImgNode);
    copy.removeChildren();
    copy.setWorldPosition(land.worldPosition());
    copy.setPosition(copy.position() + aside);
    copy.setScale(glm::vec3(1.2f));
    copy.get<ui::Image>()->setColor(color);
  }
  // The entry exists, because Init() creates a city's label before it makes the button clickable.
  // ShowInfo() opens the panel, so the check for a covered city has to come after it.
  ShowInfo(mSolDict.at(city)->mMapCityInfo);
  if (isCovered(regions->button(city)->worldPosition())) centreOn(city);
}

// True if the panel with the selected city's details covers the label of a city at this position.
bool Page_WorldMap::isCovered(glm::vec3 place) const {
  // Moves the origin from the panel's pivot to its middle. A panel 300 wide counts as covering
  // places less than 150 + 40 = 190 from its middle, provided that the height matches too.
  const auto fromMiddle = glm::abs(glm::vec2(Tran_xiangximiaoshu->toLocal(place)) -
                                   (glm::vec2(0.5f) - Tran_xiangximiaoshu->rect()->pivot) * Tran_xiangximiaoshu->size());
  constexpr float name = 40;
  return glm::all(glm::lessThan(fromMiddle, Tran_xiangximiaoshu->size() / 2.f + name));
}

void Page_WorldMap::ShowInfo(const CLS_MapCityInfo& data) {
  Tran_xiangximiaoshu.setActive(true);
  Txt_curCityName.show(cityName(data.Uid));
  Txt_naijiuvalue.show(data.Level);
  Txt_zhanlingshili->setPlain(data.GuildName.empty() ? LanguageManager::GetTextByKey("Map_03") : data.GuildName);
  Txt_fanrongduvalue.show(data.Prosperity);
}

void Page_WorldMap::OnBtnClick() {
  if (mCityUid == 0) return prompt("WorldMap_Txt_101");
  MainManager::UI().CloseUI(*this);
  MainManager::WMap().JumpToCity(mCityUid);
}

// --- conquered cities

void Page_WorldMap::setNoticesOpen(bool open) {
  Tran_Open.setActive(open);
  Tran_Close.setActive(!open);
}

void Page_WorldMap::RefreshInfoList() {
  const auto& notices = BigMapPvpDataPro::Instance().mWorldMapNoticeInfo;
  Tran_InfoList.setActive(!notices.empty());
  // The single line shows only the last notice, while the list shows them all.
  Txt_InfoEx.show(notices.empty() ? "" : GetShowString(notices.back()));
  mInfoList.show(notices, [&](SolNotice& row, const auto& entry) { row.Txt_Info.show(GetShowString(entry)); });
}

std::string Page_WorldMap::GetShowString(const CLS_GameNotify& info) {
  auto args = info.Args;  // id of the city, name of the clan, id of the country
  // Pads missing arguments with empty strings, so that the three accesses below are valid.
  args.resize(3);
  const auto country = parseInt(args[2]);
  return Util::StringFormat(country == 2 ? "Map_12" : country == 3 ? "Map_13" : "Map_11", ui::plain(args[1]), cityName(args[0]));
}
