/*
 * Turns the server's list of city ids into rows and takes the player to the chosen city.
 * CountyAttack only listens; the request is sent by the screen that contains it, when its tab
 * opens.
 */
#include "features/activities/special/CountyAttack.h"

#include "app/GameSceneManager.h"
#include "data/LanguageManager.h"
#include "data/tables/countries.h"
#include "features/worldmap/WorldMapManager.h"
#include "protocol/world/Metro.h"
#include "ui/UIManager.h"

void SolOpeningCounty::OnLoadedUIObj() {
  setOnClick([this] { OnGoToCountyBtnClick(); }, Btn_GoTo);
}

void SolOpeningCounty::InitData(std::int32_t cityId) {
  using LanguageManager::GetTextByKey;
  CityId = cityId;
  const auto* city = ConfigUtil::mConfigCityData[cityId];
  const auto* state = city ? ConfigUtil::mConfigStateData[city->State] : nullptr;
  // The name needs both the city and its state; if either is missing from the tables, it stays
  // blank.
  Txt_Name.show(state ? GetTextByKey(state->Name) + "   " + GetTextByKey(city->Name) : "");
}

void SolOpeningCounty::OnGoToCountyBtnClick() {
  // Captures the id by value, so the jump doesn't depend on this row still existing when the map
  // scene has loaded.
  const auto jump = [city = CityId] { MainManager::WMap().JumpToCity(city); };
  if (!MainManager::Scene().IsBigMap()) return MainManager::WMap().EnterMapSceneAfterRecive(jump);
  // The map is already there, so only the screen covering it has to go before the jump.
  MainManager::UI().CloseUI("Page_SpecialActivity");
  jump();
}

void CountyAttack::OnLoadedUIObj() {
  Txt_CountyAttackDes4.setActive(false);
  listen([this](const G2C_Metro_Info& contest) { ReceiveCountyAttackInfo(contest); });
}

void CountyAttack::ReceiveCountyAttackInfo(const G2C_Metro_Info& contest) {
  const auto& cities = contest.MetroPvpInfo.ListMetroCityUid;
  Txt_CountyAttackDes4.setActive(cities.empty());
  counties_.show(cities, &SolOpeningCounty::InitData);
}
