#include "features/buildings/Page_CityDepot.h"

#include "app/DispatcherName.h"
#include "data/UIDataManager.h"
#include "data/tables/buildings.h"
#include "engine/script/hook.h"
#include "features/buildings/CityManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/City.h"

static const Screen<Page_CityDepot> screen;

DateTime GetSundayDate(DateTime now) { return now.Date().AddDays((7 - now.DayOfWeek()) % 7); }

void Page_CityDepot::OnLoadedUIObj() {
  listen(DispatcherName::UI_DepotInfo, [this](const Payload& data) {
    if (const auto* info = data.get<G2C_City_DepotInfo>()) DepotInfo(*info);
  });
  CityBuildingPage::OnLoadedUIObj();
}

void Page_CityDepot::open(std::string_view tab) {
  Tran_depot.setActive(tab == "depot");
  if (tab == "depot") GameMsgHandler::Send_C2G_Depot_Info(WorldMapManager::Instance().CurClickid);
}

void Page_CityDepot::DepotInfo(const G2C_City_DepotInfo& info) {
  HOTFIX(this, info);
  int statue = 0;
  for (const auto& [place, building] : MainManager::City().mCurCity.DictBuilding)
    if (EBuildingType(building.BuildingType) == EBuildingType::武神像) statue = building.Level;
  const auto* depot = level();
  const double kept = depot ? depot->KeepRate / 100.0 : 0;  // percent
  const auto sunday = GetSundayDate(UIDataManager::ServerDateTime());
  Txt_fanrong->setText(std::to_string(info.Prosperity));
  Txt_wushenxiang->setText(std::to_string(statue));
  Txt_meirishouyi->setText(std::to_string(info.RevenueDay));
  Txt_benqi->setText(std::to_string(info.RevenueAll));
  Txt_jiesuan->setText(fmt::format("{}.{}.{}", sunday.Year(), sunday.Month(), sunday.Day()));
  Txt_gongposhouyi->setText(fmt::format("{}%", kept));
  Txt_gongpojinbi->setText(fmt::format("{}", info.RevenueAll * kept / 100));
}
