// Part of WorldMapManager that places objects on the map: bandits, the building for the resource points, and effects at cities.
#include <algorithm>
#include <glm/geometric.hpp>
#include <glm/vec4.hpp>
#include <glm/vector_relational.hpp>
#include <span>

#include "app/random.h"
#include "data/ConfigUtil.h"
#include "data/lord.h"
#include "data/tables/countries.h"
#include "data/tables/world.h"
#include "engine/engine.h"
#include "engine/format.h"
#include "engine/split.h"
#include "features/city/Page_BuildInfoUI.h"
#include "features/worldmap/MapBanditsComponent.h"
#include "features/worldmap/MapEventComponent.h"
#include "features/worldmap/WorldMapManager.h"
#include "stores/MapCities.h"
#include "stores/MapEventData.h"
#include "ui/UIManager.h"

namespace {

// Limits for the distance between bandits and the player's city, in x and in z. The map opens with this city in the middle.
// Bandits beyond MIN_R would then be behind the buttons on the left and at the bottom of the screen.
constexpr int MIN_R = -12, MAX_R = 15;

// Seas beside the cities: x and z of the middle, and half of the width and height. They are a little smaller than SEAS in
// scripts/draw_world.py, because bandits may stand on the shore.
constexpr glm::vec4 seas[]{{160, -22, 19, 4.5f}, {190, -58, 26, 8}, {200, -80, 32, 24}, {178, -106, 29, 19}};

bool onLand(glm::vec3 spot) {
  const auto isIn = [at = glm::vec2(spot.x, spot.z)](const glm::vec4& sea) {
    return glm::length((at - glm::vec2(sea)) / glm::vec2(sea.z, sea.w)) < 1;
  };
  return spot.x >= 13 && spot.x <= 170 && spot.z >= -96 && spot.z <= -10 && std::ranges::none_of(seas, isIn);
}

// Part of an object's surroundings, in x and z. Bandits don't appear there, because their label would cover the object's label
// when the camera is at its usual distance.
struct Area {
  glm::vec2 low, high;
};
constexpr Area nearCity[]{{{-9, -5}, {8, 1}}, {{-2, 2}, {8, 8}}}, nearSmallLabel[]{{{-7, -2.5f}, {7, 2.5f}}};
// The label of a city, and the notice below it, would cover the tents of bandits there. In the last area, behind the city, their
// label would cover the city.
constexpr Area underCity[]{{{-7, -9}, {7, -4}}, {{-5, -11}, {5, -8}}, {{-6, 1}, {-1, 7}}};

struct Neighbour {
  glm::vec3 position;
  std::span<const Area> labels, covered;

  bool leavesRoomAt(glm::vec3 spot, float spacing, bool mayBeCovered) const {
    const glm::vec2 away(spot.x - position.x, spot.z - position.z);
    const auto isInside = [away](const Area& area) {
      return glm::all(glm::greaterThan(away, area.low)) && glm::all(glm::lessThan(away, area.high));
    };
    return glm::distance(spot, position) > spacing && std::ranges::none_of(labels, isInside) &&
           (mayBeCovered || std::ranges::none_of(covered, isInside));
  }
};

std::string effectName(CityEffect effect, ECityType type) {
  using enum ECityType;
  const std::string size = type == 小县城 ? "x" : type == 郡城 || type == 县城 ? "z" : "d";
  switch (effect) {
    case CityEffect::Attackable: return "eff_shijie_cckeda_" + size;
    case CityEffect::Shield: return "eff_shijie_zhaozi_" + size;
    case CityEffect::Fire: return "eff_shijie_huoshao";
    case CityEffect::None: break;
  }
  return "";
}

}  // namespace

std::int32_t WorldMapManager::ownCity() const {
  if (lord().MyCapitalCity != 0) return lord().MyCapitalCity;
  const auto* state = ConfigUtil::mConfigStateData.find(lord().StateId);
  return state ? state->NeutralCity : mCurCityID;
}

void WorldMapManager::initWorldMapEvent() {
  mCurCityID = mMyMainCityID = ownCity();
  if (mEventObj) mEventObj->destroy();  // this building stood beside the previous city
  mEventObj = {};
  CreatMapEventEx();
  InitWorldMapBandits();
  MapEventData::SendRequestMapEvent();
}

void WorldMapManager::CreatMapEventEx() {
  const auto* city = mapCities().citysDic.find(mCurCityID);
  if (!mInitEnd || mEventObj || !city) return;
  const auto* state = ConfigUtil::mConfigStateData[ConfigUtil::mConfigCityData[mCurCityID]->State];
  if (!state) return;
  auto offset = split(state->Coordinate, '|');
  offset.resize(2);
  const glm::vec3 beside(parseFloat(offset[0]).value_or(0), 0, parseFloat(offset[1]).value_or(0));
  mEventObj = put("FunctionalBuilding", *mMapEventObj, city->cPostion + beside);
  if (mEventObj) mEventObj->add<MapEventComponent>();
  if (auto* layer = MainManager::UI().GetTargetUI<Page_BuildInfoUI>()) layer->initMapEventInfo();
}

// --- bandits

void WorldMapManager::InitWorldMapBandits() {
  ClearMapBandits();
  RefreshBanditsInfo();
}

void WorldMapManager::ClearMapBandits() {
  for (const auto& [uid, object] : std::exchange(mBanditsList, {}))
    if (object) object->destroy();
}

// Removes defeated and replaced bandits from the map, and adds new ones. The remaining bandits keep their positions.
void WorldMapManager::RefreshBanditsInfo() {
  if (!mInitEnd || !mapCities().citysDic.contains(mCurCityID)) return;
  const auto living = MapEventData::Instance().GetBanditsDict();
  mBanditsList.eraseIf([&](const auto& entry) {
    const auto& [uid, object] = entry;
    const auto* army = living.find(uid);
    const bool stays = object && army && army->ConfigId == object->template get<MapBanditsComponent>()->mBanditsData.ConfigId;
    if (object && !stays) object->destroy();
    return !stays;
  });
  for (const auto& [uid, army] : living) CreatMapBandits(army);
  if (auto* layer = MainManager::UI().GetTargetUI<Page_BuildInfoUI>()) layer->initMapBanditsInfo();
}

void WorldMapManager::CreatMapBandits(const CLS_BanditsArmyInfo& banditsData) {
  Node* object = mBanditsList.get(banditsData.Uid).get();
  if (!object) {
    const auto* row = ConfigUtil::mConfigMapEnemyDataData[banditsData.ConfigId];
    object = row ? put(row->MapResource, *mMapBanditsObj, getRandomPos()) : nullptr;
    if (!object) return;
    object->name += std::to_string(banditsData.Uid);
    if (auto* fight = put("eff_yeguai_beigong", *object, {})) fight->name = "attEffect";
    mBanditsList[banditsData.Uid] = *object;
  }
  object->getOrAdd<MapBanditsComponent>().mBanditsData = banditsData;
  if (auto* fight = object->child("attEffect")) fight->setActive(banditsData.IsFight);
}

glm::vec3 WorldMapManager::getRandomPos() {
  std::vector<Neighbour> neighbours;
  for (const auto& [id, city] : mapCities().citysDic) neighbours.push_back({city.cPostion, nearCity, underCity});
  for (const auto& [uid, object] : mBanditsList)
    if (object) neighbours.push_back({object->position(), nearSmallLabel});
  if (mEventObj) neighbours.push_back({mEventObj->position(), nearSmallLabel});
  if (const auto* mountains = engine().activeScene().child("mountains"))
    for (const auto& peak : mountains->children()) neighbours.push_back({peak->position(), {}});

  const auto centre = mapCities().citysDic.get(mCurCityID).cPostion;
  constexpr float reach = 35;  // objects farther away can't be too close to any spot
  std::erase_if(neighbours, [centre](const Neighbour& one) { return glm::distance(one.position, centre) > reach; });
  std::vector<glm::vec3> spots;
  for (int x = MIN_R; x < MAX_R; ++x)
    for (int z = MIN_R; z < MAX_R; ++z)
      if (const auto spot = centre + glm::vec3(x, 0, z); onLand(spot)) spots.push_back(spot);
  Util::ListRandom(spots);
  // Uses a spot under a city's label only if all others are too close to mountains or other objects.
  for (const auto& [mayBeCovered, leastSpacing] : {std::pair(false, 5), std::pair(true, 0)})
    for (int spacing = 10; spacing >= leastSpacing; --spacing)
      for (const auto& spot : spots)
        if (std::ranges::all_of(neighbours,
                                [&](const Neighbour& one) { return one.leavesRoomAt(spot, float(spacing), mayBeCovered); }))
          return spot;
  return spots.empty() ? centre : spots.front();
}

void WorldMapManager::SetEffectPos(const MapCityData& cdata, CityEffect effect) {
  const auto* row = ConfigUtil::mConfigCityData.find(cdata.cityID);
  const auto name = row && cdata.CountryId != 0 ? effectName(effect, ECityType(row->CityType)) : "";
  auto& shown = mEffList[cdata.cityID];
  if (shown && shown->name == name) return;
  if (shown) shown->destroy();
  shown = name.empty() || !mMapEffectObj ? nullptr : put(name, *mMapEffectObj, cdata.cPostion);
}
