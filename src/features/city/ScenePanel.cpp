// Parts of the city screen that depend on the scene: the minimap on the world map, and the city's name in the clan's city.
#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/countries.h"
#include "features/city/Page_CityUI.h"
#include "features/worldmap/Com_MinMap.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Strategy.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/MapCities.h"
#include "ui/UIManager.h"

namespace {

bool& besieging() { return BigMapPvpDataPro::Instance().EnterBigMapPvp; }

auto clanAndCities() { return std::tuple(lord().GuildUid, lordMisc().ListGuildCityMy, lordMisc().ListGuildCityAlliance); }

class ScenePanel : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override;
  void refresh() override {
    if (minimap) minimap->RefreshLegion();
  }
  void shown() override;
  void collapse() override { MainManager::WMap().HideMapOpenUI(); }

private:
  Ref<Com_MinMap> minimap;

  void SetTranTask(bool show);
};

const CityPanel::Registration<ScenePanel> registration{CityPanel::Place::ScenePanel};

void ScenePanel::load() {
  auto& map = MainManager::WMap();
  const auto& scene = MainManager::Scene();
  screen.listen<G2C_Strategy_CityInfo>([] { MainManager::UI().open("Page_CityInformation"); });
  screen.listen("shezhiguanbizhujiemainTran_mask", [this](const Payload& data) { SetTranTask(data.get(true)); });

  if (scene.IsHost()) {
    if (const auto* city = ConfigUtil::mConfigCityData.find(map.cityId)) screen.Txt_CityName.say(city->Name);
  } else if (!scene.IsBigMap()) {
    besieging() = false;
  } else {
    const auto drawCities = [] {
      if (!besieging()) MessageDispatcher::SendMessage(DispatcherName::Page_BuildInfoUI_CreatCityInfoUI);
    };
    screen.listen(DispatcherName::UI_G2C_Strategy_NotifyRefreshCityInfo, drawCities);
    // Redraws the map if the player's clan, its cities, its allies' cities or the player's home city have changed.
    auto redraw = [&map, drawCities, before = decltype(clanAndCities())()]() mutable {
      auto now = clanAndCities();
      const bool moved = map.mInitEnd && map.ownCity() != map.mCurCityID;
      if (std::exchange(before, now) == now && !moved) return;
      if (moved) map.initWorldMapEvent();
      mapCities().InitWorldMapCityData();
      drawCities();
    };
    redraw();  // something may have changed while the siege screen was open without this screen
    screen.listen<LordChanged>(redraw);
    minimap = MainManager::UI().createUI<Com_MinMap>(screen, *screen.Tran_MiniMapPos);
    // The siege screen must cover the city screen, so it opens after the city screen is complete.
    screen.delay(0, [&map] { besieging() ? map.siegeView.open() : void(); });
  }
}

// If the player returns from the siege screen, hides the siege and shows the map again.
void ScenePanel::shown() {
  refresh();
  if (MainManager::Scene().IsBigMap() && besieging()) MainManager::WMap().siegeView.end();
}

void ScenePanel::SetTranTask(bool show) {
  for (const auto* control :
       std::initializer_list<const ControlBase*>{&screen.Tran_RU, &screen.Tran_Activities, &screen.Btn_Mail})
    control->setActive(show);
}

}  // namespace
