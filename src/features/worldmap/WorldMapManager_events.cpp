// Part of WorldMapManager that places objects on the map: bandits, the building for the resource points, and effects at cities.
#include <algorithm>
#include <glm/geometric.hpp>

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

constexpr int MAX_R = 15;  // maximum distance between bandits and the player's city, in x and in z

bool onLand(glm::vec3 spot) { return spot.x >= 13 && spot.x <= 170 && spot.z >= -96 && spot.z <= -10; }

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
  std::vector<glm::vec3> taken;
  for (const auto& [id, city] : mapCities().citysDic) taken.push_back(city.cPostion);
  for (const auto& [uid, object] : mBanditsList)
    if (object) taken.push_back(object->position());
  if (mEventObj) taken.push_back(mEventObj->position());
  if (const auto* mountains = engine().activeScene().child("mountains"))
    for (const auto& peak : mountains->children()) taken.push_back(peak->position());

  const auto centre = mapCities().citysDic.get(mCurCityID).cPostion;
  auto spot = centre;
  for (int tries = 1; tries <= 200; ++tries) {
    const auto spacing = float(10 - tries / 20);
    spot.x = centre.x + float(Util::Random(-MAX_R, MAX_R));
    spot.z = centre.z + float(Util::Random(-MAX_R, MAX_R));
    if (onLand(spot) && std::ranges::all_of(taken, [&](glm::vec3 other) { return glm::distance(spot, other) > spacing; })) break;
  }
  return spot;
}

void WorldMapManager::SetEffectPos(const MapCityData& cdata, CityEffect effect) {
  const auto* row = ConfigUtil::mConfigCityData.find(cdata.cityID);
  const auto name = row && cdata.CountryId != 0 ? effectName(effect, ECityType(row->CityType)) : "";
  auto& shown = mEffList[cdata.cityID];
  if (shown && shown->name == name) return;
  if (shown) shown->destroy();
  shown = name.empty() || !mMapEffectObj ? nullptr : put(name, *mMapEffectObj, cdata.cPostion);
}
