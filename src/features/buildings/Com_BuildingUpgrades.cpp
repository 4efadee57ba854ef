/*
 * Shows a city building's level, effects and needed items, and sends the amounts the player chose
 * as one donation. SetBuildingData() stores the type. ShowUiData() then redraws everything from
 * the stored server data, and runs again when a donation, the building list or the player's
 * belongings change. The rows keep their chosen amounts through these redraws, until Reset() sets
 * them to 0. Display and donation both use the city in WorldMapManager's CurClickid.
 */
#include "features/buildings/Com_BuildingUpgrades.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/building_rows.h"
#include "data/player_news.h"
#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "features/buildings/city_buildings.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/City.h"
#include "handlers/Login.h"
#include "ui/Com_PropIcon.h"
#include "ui/UIManager.h"
#include "ui/award_tip.h"

// --- donated items ------------------------------------------------------------------------------------------------------

void SolselectNumer::init(const CLS_BuildingItemNeedInfo& need) {
  // Keeps the chosen amount if the row still shows the same item, otherwise starts at 0. It has to
  // be read before the chooser's visibility and range change below, because curNum() depends on
  // them.
  const int chosen = std::exchange(id_, need.ItemId) == need.ItemId ? curNum() : 0;
  if (!icon_) icon_ = MainManager::UI().createUI<Com_PropIcon>(*this, Img_icon.node());
  icon_->SetIcon(id_, EAwardType::道具, Com_PropIcon::ClickType::click, 0,
                 [this](const auto&, Node& tapped) { openAwardTip(*this, tapped, EAwardType::道具, id_); });
  // Example: Need 100 and Built 70 leave 30 missing; with 12 owned, the player can give at most
  // 12. If Built exceeds Need, missing is 0.
  const int missing = std::max(need.Need - need.Built, 0), owned = UserDataManagerClient::GetNumerById(id_),
            most = std::min(missing, owned);
  Txt_name.say(icon_->getPropName());
  Txt_num.say("CityBuilding_Missing", missing);
  Txt_OwnNum.show(LanguageManager::GetTextByKey("LangResourceUse_04") + std::to_string(owned));
  number->node().setActive(most > 0);
  Img_lock.setActive(most == 0);
  number->SetRange(0, most);
  // The limit can have fallen since the last redraw: a choice of 20 becomes 12 if only 12 can
  // still be given.
  number->SetValue(std::min(chosen, most));
}

// --- panel --------------------------------------------------------------------------------------------------------------

void Com_BuildingUpgrades::OnLoadedUIObj() {
  setOnClick([this] { LevelUp(); }, Btn_levelUp);
  setOnClick([this] { Reset(); }, Btn_reset);
  listen<G2C_CityBuilding_Build, G2C_CityBuilding_List, BelongingsChanged>([this] { ShowUiData(); });
  // A redraw alone would keep the donated amounts as the next choice, as far as the new limit
  // allows.
  onCarriedOut<G2C_CityBuilding_Build>([this] { Reset(); });
  // Refreshes the data after a reconnect, because the server may have received a donation whose answer was lost.
  listen(DispatcherName::Net_CameBack, [] { GameMsgHandler::Send_GetCityBuildList(WorldMapManager::Instance().CurClickid); });
}

void Com_BuildingUpgrades::SetBuildingData(EBuildingType type) {
  _curBuildingType = type;
  ShowUiData();
}

void Com_BuildingUpgrades::ShowUiData() {
  const auto* known = cityBuilding(_curBuildingType);
  // For a building the server hasn't reported, a default record is shown. Both the upgrade area
  // and the maximum-level mark then stay hidden, because they also need `known`.
  buldingInfoServer = known ? *known : CLS_CityBuildingInfo{};
  const auto* level =
      UIDataManager::GetBuildingInfoByStateAndType(BuildSystemType::City, _curBuildingType, buldingInfoServer.Level);
  Img_BuildHeader.setActive(level != nullptr);
  if (!level) return;
  Img_BuildHeader.show(level->Icon);
  Txt_BuildLv.show(LanguageManager::GetTextByKey(level->Name) + " " + Util::StringFormat("LangIns_0225_13", level->Level));
  Txt_Des.say(level->Desc);
  const auto* city = ConfigUtil::mConfigCityData[WorldMapManager::Instance().CurClickid];
  // The city's own BuildLimit ends the upgrades: with a limit of 10, a level 10 building counts as
  // highest. So does a building in a city without a table row.
  const bool highest = !city || level->Level >= city->BuildLimit;
  auto rows = BuildResViewMgr::GetCityResourcesData(*level);
  if (highest)
    for (auto& row : rows) row.msUpdateNumber.clear();
  Tran_ResData.setActive(!rows.empty());
  _leftatrebutelist.show(rows, &SolTranRes::SetResData);

  Tran_MaxLevel.setActive(known && highest);
  Tran_Levelup.setActive(known && !highest);
  const auto& needs = buldingInfoServer.DictNeedInfo;
  // Rows follow the order of the map. If an entry disappears, later items move up a row, which is
  // why init() compares item ids before it keeps an amount.
  costNumer.show(int(needs.size()), [&](SolselectNumer& row, int i) { row.init(std::next(needs.begin(), i)->second); });
}

// Collects the amounts of the rows by item id, including zeros. If the sum is 0, the player gets a
// message and nothing is sent.
void Com_BuildingUpgrades::LevelUp() {
  OrderedMap<std::int32_t, std::int32_t> brought;
  int all = 0;
  costNumer.each([&](const SolselectNumer& row) {
    brought[row.id()] = row.curNum();
    all += row.curNum();
  });
  if (all < 1) return prompt("LangIns190527_001");
  GameMsgHandler::Send_building(WorldMapManager::Instance().CurClickid, buldingInfoServer.Pos, brought);
}

void Com_BuildingUpgrades::Reset() {
  costNumer.each([](SolselectNumer& row) { row.reset(); });
}
