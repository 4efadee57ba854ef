/*
 * Answers questions about the open exile map, the player's armies and other bases from the latest
 * server data, and estimates marching times. An estimate combines the positions of the player's
 * base, the gates and the target with the table times between regions and maps. The positions come
 * from objects in the exile scene, so InitExitAndEntryPos must run before GetMarchTime.
 */
#include "stores/ExileArmyData.h"

#include <algorithm>

#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/tables/countries.h"
#include "data/tables/world.h"
#include "features/exile/ExileArmyManager.h"
#include "rules/marches.h"

using namespace ExileArmyTool;

namespace {

// Searches the outgoing armies before the returning ones, so an outgoing army wins if both match.
// The result points into `own`, so don't keep it after the server's data is replaced.
template <class Test>
const CLS_ExileInfoArmyAtt* firstArmy(const CLS_ExileInfoMy& own, Test test) {
  for (const auto* armies : {&own.DictArmyAtt, &own.DictArmyAttBack})
    for (const auto& [uid, army] : *armies)
      if (test(uid, army)) return &army;
  return nullptr;
}

double speed() { return UIDataManager::constant<double>(EGlobalId::流亡军地图内速度); }

}  // namespace

bool ExileArmyData::IsSelfMap() const { return shows(mSelfExileIndex()); }

const CLS_ExileInfoSimple* ExileArmyData::baseAt(int slot) const {
  // The keys of DictSimple count through all maps of a region: slot 3 on map 2 has the key 2 *
  // slots + 3.
  return mCur_Exile_MapInfo ? mCur_Exile_MapInfo->DictSimple.find(GetCityStateIndex(*mCur_Exile_MapInfo, slot)) : nullptr;
}

// --- data from the tables -----------------------------------------------------------------------------------------------

std::vector<const ConfigArmyMap*> ExileArmyData::GetExileArmyList(int stateId) {
  auto maps = ConfigUtil::mConfigArmyMapData.rows([=](const auto& map) { return map.State == stateId; });
  std::ranges::stable_sort(maps, {}, &ConfigArmyMap::Num);
  return maps;
}

const ConfigArmyMap* ExileArmyData::GetCurExileArmyMapInfo() const {
  return mCur_Exile_MapInfo ? GetCfg(*mCur_Exile_MapInfo) : nullptr;
}

std::string ExileArmyData::GetPosName(const CLS_ExileIndex& index) {
  const auto* map = GetCfg(index);
  return map ? map->Name : "";
}

// --- armies and bases ---------------------------------------------------------------------------------------------------

std::vector<CLS_ExileInfoArmyAtt> ExileArmyData::armies() const {
  std::vector<CLS_ExileInfoArmyAtt> all;
  for (const auto* armies : {&mExileInfoMy.DictArmyAtt, &mExileInfoMy.DictArmyAttBack})
    for (const auto& [uid, army] : *armies) all.push_back(army);
  return all;
}

const CLS_ExileInfoArmyAtt* ExileArmyData::GetExileInfoArmyAttData(std::int64_t armyUid) const {
  return firstArmy(mExileInfoMy, [&](auto uid, const auto&) { return uid == armyUid; });
}

const CLS_ExileInfoArmyAtt* ExileArmyData::GetUserArmyAttData(std::int64_t puid) const {
  return firstArmy(mExileInfoMy, [&](auto, const auto& army) { return army.InfoSimpleOpp.Puid == puid; });
}

bool ExileArmyData::IsSelf(const CLS_ExileInfoSimple& base) { return base.Puid == UserDataManagerClient::GetPuid(); }

bool ExileArmyData::IsSameGuide(const CLS_ExileInfoSimple& base) {
  // 0 means no clan. Without the first test, two players without a clan would count as members of
  // the same one.
  return base.GuildUid != 0 && base.GuildUid == lord().GuildUid;
}

// --- positions in the scene ---------------------------------------------------------------------------------------------

void ExileArmyData::InitExitAndEntryPos() {
  mVectorMyExit = MainManager::ExileArmy().mOutMap->worldPosition();
  mVectorOppEntry = MainManager::ExileArmy().mInMap->worldPosition();
}

glm::vec3 ExileArmyData::GetSelfPos() const { return MainManager::ExileArmy().placeOf(mSelfExileIndex()).value_or(glm::vec3(0)); }

// mVectorOpp is a copy, so this must be called again after mCurSecltCityInfo changes.
void ExileArmyData::SetOtherPos() { mVectorOpp = mCurSecltCityInfo ? GetOtherPos(*mCurSecltCityInfo) : glm::vec3(0); }

glm::vec3 ExileArmyData::GetOtherPos(const CLS_ExileInfoSimple& base) {
  // Looks up only the slot and ignores the base's region and map number. For a base on another
  // map, the same slot on the open map supplies the position.
  const auto* object = MainManager::ExileArmy().baseObject(MapIdex(base.ExileIndex));
  return object ? object->worldPosition() : glm::vec3(0);
}

// --- durations of marches -----------------------------------------------------------------------------------------------

int ExileArmyData::GetMarchTime(const std::optional<CLS_ExileInfoSimple>& base) const {
  return base ? GetMarchTime(base->ExileIndex.StateId, MapNum(base->ExileIndex), GetOtherPos(*base)) : 0;
}

int ExileArmyData::GetMarchTime(int StateId, int mapIdex, glm::vec3 pos) const {
  // `pos` is the target's place on its own map. The route lists its points in the order of travel:
  // own base, exit gate, entry gate, target. Heights are dropped, so (3, 5, 7) in the scene
  // becomes (3, 7).
  const ExileMap home(mSelfExileIndex()), target(StateId, mapIdex);
  const rules::MarchRoute route{ToCLS_Vector2(GetSelfPos()), ToCLS_Vector2(mVectorMyExit), ToCLS_Vector2(mVectorOppEntry),
                                ToCLS_Vector2(pos)};
  return route.seconds(home == target, secondsBetween(home, target), speed());
}

int ExileArmyData::Exile同地图距离所需秒数(CLS_Vector2 from, CLS_Vector2 to) {
  return rules::secondsWithinMap(from, to, speed());
}

int ExileArmyData::Exile州之间距离所需秒数(int StateId1, int StateId2) {
  // The times are read from the row of the first region, so the order of the arguments matters. An
  // unknown region adds 0 seconds.
  const auto* state = ConfigUtil::mConfigStateData.find(StateId1);
  return state ? rules::secondsToState(state->DistancesTime, StateId2) : 0;
}

int ExileArmyData::Exile州地图距离所需秒数(int map1, int map2) {
  return rules::secondsBetweenMaps(map1, map2, UIDataManager::constant(EGlobalId::流亡军地图编号切换基础时间),
                                   UIDataManager::constant(EGlobalId::流亡军地图编号切换计算时间));
}

int ExileArmyData::secondsBetween(ExileMap from, ExileMap to) {
  // Both parts are added even between different regions: from map 2 of one region to map 5 of
  // another, the time for the regions and the time for 2 to 5 both count.
  return Exile州之间距离所需秒数(from.StateId, to.StateId) + Exile州地图距离所需秒数(from.MapIndex, to.MapIndex);
}

// The table stores ten-thousandths: 5000 gives 0.5.
float ExileArmyData::scoutingShare() { return float(UIDataManager::constant<double>(EGlobalId::流亡军侦查时间比例)) / 10'000; }
