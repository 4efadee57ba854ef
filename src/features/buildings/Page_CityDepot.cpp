/*
 * Shows a city's income and the share of it that is kept after a defeat. The depot tab has a
 * request of its own; the answer goes to DepotInfo, which fills the texts and then selects the
 * tab, and open reveals its content.
 */
#include "features/buildings/Page_CityDepot.h"

#include "app/Util.h"
#include "data/LanguageManager.h"
#include "data/server_clock.h"
#include "data/tables/buildings.h"
#include "features/buildings/city_buildings.h"
#include "handlers/City.h"
#include "net/current_request.h"

static const Screen<Page_CityDepot> screen;

// DayOfWeek is 0 on Sunday. A Wednesday gives 7 - 3 = 4 days to add, and on Sunday the remainder
// turns 7 into 0.
DateTime GetSundayDate(DateTime now) { return now.Date().AddDays((7 - now.DayOfWeek()) % 7); }

Page_CityDepot::Page_CityDepot()
    : layout::Page_CityDepot<CityBuildingPage>(EBuildingType::府库, "LangIns_244",
                                               {{"info", "LangIns_0225_22"},
                                                {.name = "depot",
                                                 .title = "LangIns_0225_23",
                                                 .ask = [] { GameMsgHandler::Send_C2G_Depot_Info(city()); },
                                                 .control = "Tog_Depot"}}) {}

void Page_CityDepot::OnLoadedUIObj() {
  listen([this](const G2C_City_DepotInfo& info) { DepotInfo(info); });
  CityBuildingPage::OnLoadedUIObj();
}

void Page_CityDepot::open(std::string_view tab) { Tran_depot.setActive(tab == "depot"); }

void Page_CityDepot::DepotInfo(const G2C_City_DepotInfo& info) {
  const auto* statue = cityBuilding(EBuildingType::武神像);
  const auto* depot = level();
  // A rate of 2550 is shown as 25.5 below and keeps 255 of an income of 1000. Without a level row
  // for the depot, nothing is kept.
  const double keepRate = depot ? depot->KeepRate : 0;  // 10000 means 100 %
  const auto sunday = GetSundayDate(UIDataManager::ServerDateTime());
  Txt_fanrong.show(info.Prosperity);
  Txt_wushenxiang.show(std::to_string(statue ? statue->Level : 0) + LanguageManager::GetTextByKey("LangIns_20190628_061"));
  Txt_meirishouyi.show(info.RevenueDay);
  Txt_benqi.show(info.RevenueAll);
  Txt_jiesuan.show(fmt::format("{}.{}.{}", sunday.Year(), sunday.Month(), sunday.Day()));
  Txt_gongposhouyi.say("LangIns190527_005", fmt::format("{}", keepRate / 100));
  Txt_gongpojinbi.show(fmt::format("{}<color=#C6D6F9FF>)</color> ", info.RevenueAll * keepRate / 10'000));
  // A background refresh only updates the texts, so that it doesn't pull the player away from
  // another tab.
  if (!isBackgroundRefresh()) mBuildTag->Select("depot");
}
