#include "features/worldmap/Com_MinMap.h"

#include <glm/common.hpp>

#include "app/DispatcherName.h"
#include "app/UCamera.h"
#include "data/LanguageManager.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "engine/ui/stage.h"
#include "features/worldmap/WorldMapManager.h"
#include "stores/MapCities.h"
#include "ui/EventTriggerListener.h"
#include "ui/UIManager.h"

void Com_MinMap::OnLoadedUIObj() {
  setOnClick([this] { panel_.slide(scope(), std::exchange(_isOut, !_isOut)); }, Img_MinSign);
  setOnClick([] { MainManager::UI().open("Page_LegionBox"); }, Img_Legionbtn);
  auto& area = EventTriggerListener::Get(Img_ClickMap.node());
  area.click.add(scope(), [this](const ui::PointerEvent& event) { ClickMapPos(event); });
  area.drag.add(scope(), [this](const ui::PointerEvent& event) {
    if (event.over == &Img_ClickMap.node()) ClickMapPos(event);
  });
  listen(DispatcherName::Page_BuildInfoUI_CreatCityInfoUI, [this] { WorldPosMaterial(); });
  WorldPosMaterial();
  RefreshLegion();
}

void Com_MinMap::WorldPosMaterial() {
  const auto& map = MainManager::WMap();
  for (const auto& [id, city] : mapCities().citysDic)
    regions->tint(id, city._allianceName.empty() ? std::nullopt : std::optional(city.CountryId));
  put(Img_Nowcity.node(), mapCities().citysDic.get(map.mCurCityID).cPostion);
}

void Com_MinMap::RefreshLegion() {
  const auto needed = UIDataManager::constant<std::int64_t>(EGlobalId::军功宝箱需求军功);
  const auto merit = std::min(lordMisc().InfoMerit.MeritDaily, needed);
  Img_Slider->setFill(needed > 0 ? float(merit) / float(needed) : 0);
  Txt_legionJindu.show(LanguageManager::GetProgressString(1, merit, needed, true));
}

// Moves `mark` to the point on the minimap that matches the position `world` on the map. The minimap shows the area in which the
// camera can move.
void Com_MinMap::put(Node& mark, glm::vec3 world) const {
  const auto& camera = MainManager::WMap().cam;
  if (!camera) return;
  const auto way = world - camera->MinBounds, whole = camera->MaxBounds - camera->MinBounds;
  const auto place = Img_ClickMap.node().size() * glm::vec2(way.x / whole.x, way.z / whole.z);
  if (mark.rect()->anchoredPosition != place) mark.changeRect([place](Rect& rect) { rect.anchoredPosition = place; });
}

void Com_MinMap::ClickMapPos(const ui::PointerEvent& event) {
  const auto& camera = MainManager::WMap().cam;
  if (!camera) return;
  constexpr float margin = 10;
  const auto size = Img_ClickMap.node().size();
  const auto share = glm::clamp(ui::pointIn(Img_ClickMap.node(), event.position), glm::vec2(margin), size - margin) / size;
  camera->JumpTo(glm::mix(camera->MinBounds, camera->MaxBounds, glm::vec3(share.x, 0, share.y)));
  MainManager::WMap().HideMapOpenUI();
}

// Moves the rectangle that marks the camera's position on the minimap. Uses LookAt, the point to which the camera is moving, so
// that the rectangle follows the finger without delay.
void Com_MinMap::onLateUpdate() {
  if (const auto& camera = MainManager::WMap().cam) put(Img_Kuang.node(), camera->LookAt);
}
