/*
 * Switches the display between the world map and a siege. The flag EnterBigMapPvp ties the methods
 * together: end() clears it, and showMapControls() keeps the scenery while it is set. leave() is
 * end() followed by a return to the city interface.
 */
#include "features/worldmap/SiegeView.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "engine/engine.h"
#include "features/city/Page_CityUI.h"
#include "features/worldmap/WorldMapManager.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/MapCities.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

void SiegeView::open() {
  auto& map = MainManager::WMap();
  mapCities().WhetherIsOurCity(map.CurClickid);
  MainManager::UI().open("Page_BigMapPvp");
}

void SiegeView::leave() {
  end();
  MainManager::OpenUI().OpenCityUIAfterCloseAll();
}

void SiegeView::end() {
  BigMapPvpDataPro::Instance().EnterBigMapPvp = false;
  show(Scenery::None);
  MessageDispatcher::SendMessage(DispatcherName::Page_BuildInfoUI_CreatCityInfoUI);
  MainManager::Music().PlayBacksound(BGM::bigMapPvp_bgm);
}

void SiegeView::show(Scenery scenery) {
  // None matches neither entry and so hides both backgrounds. A background that the active scene
  // doesn't contain is skipped.
  for (const auto& [name, shows] : {std::pair{"sce_PVP01", Scenery::Outside}, {"Sce_PVP02", Scenery::Inside}})
    if (auto* node = engine().activeScene().child(name)) node->setActive(shows == scenery);
}

void SiegeView::showMapControls() {
  auto& map = MainManager::WMap();
  map.HideMapOpenUI();
  if (map.mInitEnd && !BigMapPvpDataPro::Instance().EnterBigMapPvp) show(Scenery::None);
  if (auto* screen = MainManager::UI().GetTargetUI<Page_CityUI>()) screen->SwitchPVP(true);
}
