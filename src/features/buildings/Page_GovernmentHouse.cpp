/*
 * Shows the wall of a city's inner city and the bonuses that come with the levels of its
 * government office. The tab for the inner city requests the wall, and the answer fills the wall's
 * part of the page. The bonuses need no answer of their own: they are drawn at once from the
 * configuration tables and the office's known level.
 */
#include "features/buildings/Page_GovernmentHouse.h"

#include "app/Util.h"
#include "data/level_row.h"
#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "engine/split.h"
#include "features/buildings/city_buildings.h"
#include "handlers/City.h"

static const Screen<Page_GovernmentHouse> screen;

void SolTechnologyLevelDes::SetDate(const ConfigCityBuff& buff, bool present) {
  const auto* color = present ? "FBD69B" : "FFFFFF";
  Txt_SolLv.show(fmt::format("<color=#{}>Lv.{}</color>", color, buff.Level));
  Txt_SolDes.show(fmt::format("<color=#{}>{}</color>", color, LanguageManager::GetTextByKey(buff.Desc)));
}

void Page_GovernmentHouse::OnLoadedUIObj() {
  setOnClick([] { GameMsgHandler::Send_C2G_WallRepair(city(), innerCity); }, state_->Btn_repair);
  state_->Btn_repair.node().name = "Btn_xiubu";
  // Both answers carry the state of the wall, so a repair refreshes the page without a second
  // request.
  listen([this](const G2C_Wall_Info& answer) { SetGovernmentHouseData(answer.WallInfo); });
  listen([this](const G2C_Wall_Repair& answer) { SetGovernmentHouseData(answer.WallInfo); });
  CityBuildingPage::OnLoadedUIObj();
}

void Page_GovernmentHouse::open(std::string_view tab) {
  Tran_innercity.setActive(tab == "innercity");
  if (tab != "innercity") return;
  GameMsgHandler::Send_C2G_Wall_Info(city());
  showBuffs();
}

void Page_GovernmentHouse::SetGovernmentHouseData(const CLS_WallInfo& wall) {
  const auto* inner = wall.DictCampWall.find(innerCity);
  // Without an entry for the inner city, the page keeps what it shows.
  if (!inner) return;
  // The wall burns until its hit points are back at the limit.
  Img_burning.setActive(inner->WallHp.Value < inner->WallHp.Limit);
  std::vector<WallState::Cost> costs;
  for (const auto& [key, need] : inner->DictNeedInfo)
    costs.push_back({EAwardType::道具, need.Id, LanguageManager::GetProgressString(1, need.Count, need.CountNeed, true)});
  state_->show(*inner, costs);
}

// Shows the city's first bonus at each of the government office's ten levels. ConfigCity::CityBuffId begins with the id of this
// bonus at level 1 (ConfigCityBuff::Id). With each further level, the id grows by 1.
void Page_GovernmentHouse::showBuffs() {
  const auto* config = ConfigUtil::mConfigCityData[city()];
  const auto* office = cityBuilding(EBuildingType::府衙);
  const auto ids = splitInts(config ? std::string_view(config->CityBuffId) : "", '|');
  const int first = ids.empty() ? 0 : ids.front(), present = office ? office->Level : 0;
  std::vector<const ConfigCityBuff*> buffs;
  // Ids without a row are skipped, so fewer than ten rows may appear.
  for (int i = 0; i < 10; ++i)
    if (const auto* buff = ConfigUtil::mConfigCityBuffData.find(first + i)) buffs.push_back(buff);
  // Level 0 or a missing office selects the bonus of level 1. If the first id is 501, level 3
  // selects 501 + 3 - 1 = 503.
  const auto* shown = levelRow(ConfigUtil::mConfigCityBuffData, first + std::max(present, 1) - 1, 100);
  // Compares addresses, which works because the rows are pointers into the table and not copies.
  TechLvDesItem.show(buffs, [&](SolTechnologyLevelDes& row, const auto& entry) { row.SetDate(*entry, entry == shown); });
  if (!shown) return;
  Img_Science.show(shown->Icon);
  Txt_TechnologyName.say(shown->Name);
  Txt_TechnologyLv.show(fmt::format("({}/{})", present, config->BuildLimit));
  Txt_TechnologyDes.say(shown->Desc);
}
