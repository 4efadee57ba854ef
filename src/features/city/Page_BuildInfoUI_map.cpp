// Labels on the world map.
#include "app/DispatcherName.h"
#include "data/LanguageManager.h"
#include "engine/ui/exit.h"
#include "features/city/Page_BuildInfoUI.h"
#include "features/worldmap/Com_BanditsName.h"
#include "features/worldmap/Com_CityInformation.h"
#include "features/worldmap/Com_MapCityName.h"
#include "features/worldmap/Com_mapEventName.h"
#include "features/worldmap/MapBanditsComponent.h"
#include "features/worldmap/MapEventComponent.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Strategy.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/MapCities.h"
#include "stores/MapEventData.h"
#include "ui/UIManager.h"
#include "ui/world_anchor.h"

namespace {

// Returns the widget in `place`. Creates the widget if `place` is empty.
template <class Plate>
Plate& plateIn(Ref<Plate>& place, UIBase& screen, Node& parent) {
  // The new widget is stored in the caller's variable, so the next call with the same variable
  // reuses it.
  if (!place) place = MainManager::UI().createUI<Plate>(screen, parent);
  return *place;
}

}  // namespace

void Page_BuildInfoUI::initMap() {
  listen(DispatcherName::Page_BuildInfoUI_CreatCityInfoUI, [this] { areCitiesOutdated_ = true; });
  // Redraws one city at once, unlike the event above, which redraws all of them in the next
  // followMap().
  listen<G2C_Strategy_FightInfo>([this] { showCity(BigMapPvpDataPro::Instance().CityInfo.Uid); });
  initMapEventInfo();
  CreatCityInfoUI();
  initMapBanditsInfo();
}

void Page_BuildInfoUI::CreatCityInfoUI() {
  for (const auto& [id, city] : mapCities().citysDic) showCity(id);
  // cityPanel() returns null for a missing panel too, so the pointer can be used here.
  if (cityPanel()) CurClickCityInfo->update();
}

void Page_BuildInfoUI::showCity(std::int32_t id) {
  const auto* city = mapCities().citysDic.find(id);
  // Must come before MapCityNameComList[id], which adds an empty entry for a new id. followMap()
  // uses each entry without a null check.
  if (!city) return;
  auto& plate = plateIn(MapCityNameComList[id], *this, *Tran_MoveUI);
  plate.node().name = "city_" + std::to_string(id);
  plate.SetData(*city);
  // Places the label right away instead of waiting for the next followMap().
  plate.follow();
}

void Page_BuildInfoUI::initMapEventInfo() {
  if (const auto& building = MainManager::WMap().mEventObj)
    plateIn(mMapEvnetInfo, *this, *Tran_MoveUI)
        .SetShowName(LanguageManager::GetTextByKey(MapEventComponent::name), building->child("FamousBrand"));
}

void Page_BuildInfoUI::initMapBanditsInfo() {
  // Empties all labels first, then fills those whose bandits still exist. With labels 1, 2, 3 and
  // bandits 2, 4, labels 1 and 3 stay empty, 2 is filled again and 4 is created. Empty labels are
  // kept and can be reused under the same id.
  for (const auto& [uid, plate] : mMapBanditsInfo) plate->SetData({}, nullptr);
  for (const auto& [uid, object] : MainManager::WMap().mBanditsList)
    if (object)
      plateIn(mMapBanditsInfo[uid], *this, *Tran_MoveUI)
          .SetData(object->get<MapBanditsComponent>()->mBanditsData, object->child("UI coordinates"));
}

void Page_BuildInfoUI::showCityPanel(std::int32_t city) {
  auto& panel = plateIn(CurClickCityInfo, *this, *Tran_CollectionPos);
  panel.node().setActive(true);
  // The city must be in citysDic; callers have to make sure of that.
  panel.SetData(mapCities().citysDic.at(city));
  ui::Exit::of(panel.node(), [this] { hideCityPanel(); });
}

// The panel is only hidden, so showCityPanel() can use it again. Does nothing if no panel was
// created yet.
void Page_BuildInfoUI::hideCityPanel() {
  if (CurClickCityInfo) CurClickCityInfo->node().setActive(false);
}

Node* Page_BuildInfoUI::cityPanel() const {
  return CurClickCityInfo && CurClickCityInfo->node().activeSelf() ? &CurClickCityInfo->node() : nullptr;
}

void Page_BuildInfoUI::followMap() {
  // The flag is cleared before the redraw, so a request made during the redraw is kept for the
  // next frame.
  if (std::exchange(areCitiesOutdated_, false)) CreatCityInfoUI();
  for (const auto& [id, plate] : MapCityNameComList) plate->follow();
  auto& selected = MapEventData::Instance().mCurbanditsData;
  const auto camp = selected ? MainManager::WMap().mBanditsList.get(selected->Uid) : nullptr;
  // The effect follows the camp of the selected bandits. It is switched off below if nothing is
  // selected or the camp has left the map.
  if (camp) return placeOver(*Tran_BanditsEffObj, camp->worldPosition());
  markBandits(false);
}
