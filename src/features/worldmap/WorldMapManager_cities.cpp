// Who holds which city, and where the player may fight.
#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/tables/countries.h"
#include "engine/node.h"
#include "engine/split.h"
#include "features/contests/KingdomBattleManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "stores/BigMapPvpDataPro.h"

using enum EOwnership;

namespace {

const ConfigState* ownState() { return ConfigUtil::mConfigStateData.find(lord().StateId); }

bool holds(const auto& cities, std::int32_t id) { return std::ranges::count(cities, id) > 0; }

// An empty result means no effect; SetEffectPos then removes what was shown.
std::string effectName(CityEffect effect, ECityType type) {
  using enum ECityType;
  // The size picks the model: Attackable on a 小县城 gives "eff_shijie_cckeda_x", on a 郡城 or 县城 the
  // one with "z", and on other types the one with "d". Fire has one model for all sizes.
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

// An entry with the same id is replaced as a whole.
void WorldMapManager::SetCityData(MapCityData cData) {
  const auto id = cData.cityID;
  citysDic[id] = std::move(cData);
}

void WorldMapManager::InitWorldMapCityData() {
  // Updates only cities that SetCityData has already added; ids known only to DictCity are
  // skipped, and cities without an entry in DictCity keep their old values.
  for (const auto& [id, told] : DictCity)
    if (auto* city = citysDic.find(id)) {
      city->allianceID = told.CityInfoBase.GuildUid;
      city->_allianceName = told.CityInfoBase.GuildName;
      city->CountryId = told.CityInfoBase.CountryId;
      city->TsCooldownProtected = told.CityInfoBase.TsCooldownProtected;
      city->ownership = GetCityOwnership(id);
    }
}

EOwnership WorldMapManager::GetCityOwnership(std::int32_t city) {
  // The clan's own list is checked first, so a city in both lists counts as 我方.
  return holds(lordMisc().ListGuildCityMy, city) ? 我方 : holds(lordMisc().ListGuildCityAlliance, city) ? 同盟 : 其他;
}

EOwnership WorldMapManager::ownershipOf(std::int32_t id) const {
  const auto* city = citysDic.find(id);
  // Reads the ownership stored in citysDic, not the lists used by GetCityOwnership. A change in
  // those lists has no effect here until the stored value is updated. An unknown city counts as
  // 其他.
  return city ? city->ownership : 其他;
}

bool WorldMapManager::IscCould(std::int32_t id) {
  const auto* row = ConfigUtil::mConfigCityData.find(id);
  return row && row->Neutral == 1;
}

bool WorldMapManager::WhetherTheAlliance(std::int32_t id) const { return ownershipOf(id) == 同盟; }

bool WorldMapManager::WhetherIsOurCity(std::int32_t id) {
  const bool ours = ownershipOf(id) == 我方;
  // This query also writes shared state: IsAttack follows the city asked about last.
  BigMapPvpDataPro::Instance().IsAttack = !ours;
  return ours;
}

// The neutral city of the player's state counts as his side.
bool WorldMapManager::ConnectedCityIsOurOrAlliance(std::int32_t id) const {
  const auto* city = citysDic.find(id);
  const auto* state = ownState();
  return city && std::ranges::any_of(city->neighbors, [&](std::int32_t neighbour) {
           return (state && state->NeutralCity == neighbour) || ownershipOf(neighbour) != 其他;
         });
}

bool WorldMapManager::CityIsProtected(std::int32_t id) const {
  const auto* city = citysDic.find(id);
  // Less than a full second, such as 0.5, no longer counts as protection.
  return city && city->TsCooldownProtected.Ticks >= ticksPerSecond;
}

bool WorldMapManager::PlayerOwnershipHaveCity() const {
  const auto clan = lord().GuildUid;
  return std::ranges::any_of(citysDic, [clan](const auto& city) {
    // Without the test for 0, a player without a clan would match cities whose allianceID is 0.
    return city.second.ownership == 我方 || (clan != 0 && city.second.allianceID == clan);
  });
}

// A clan's first city lies in the player's own state; from then on it grows along the roads.
std::optional<SiegeObstacle> WorldMapManager::siegeObstacle(std::int32_t id) const {
  using enum SiegeObstacle;
  if (!UserDataManagerClient::IsInClan()) return NoClan;
  if (CityIsProtected(id)) return Protected;
  if (ownershipOf(id) == 我方) return {};  // his own he may always defend
  const bool neutral = IscCould(id);
  // The direct access to the row relies on IscCould, which returns true only if the row exists.
  if (neutral && ConfigUtil::mConfigCityData[id]->Activity != 1) return Neutral;
  if (!PlayerOwnershipHaveCity()) {
    const auto* state = ownState();
    // City is a list of ids separated by '|': with "101|102", city 103 gives OtherState. If the
    // player's state isn't found, this check is skipped.
    if (state && !holds(splitInts(state->City, '|'), id)) return OtherState;
  } else if (!neutral) {
    if (!ConnectedCityIsOurOrAlliance(id)) return NotConnected;
    if (WhetherTheAlliance(id)) return Allied;
  }
  return {};
}

bool WorldMapManager::isNextTarget(std::int32_t id) const {
  const auto* city = citysDic.find(id);
  // siegeObstacle returns an empty value when nothing stands in the way, so any value here rules
  // the city out.
  if (!city || city->ownership == 我方 || siegeObstacle(id)) return false;
  if (!PlayerOwnershipHaveCity()) return ownState() != nullptr;
  // Stricter than siegeObstacle: a neighbour held by an ally isn't enough, and neutral cities are
  // left out.
  return !IscCould(id) && std::ranges::any_of(city->neighbors, [this](std::int32_t other) { return ownershipOf(other) == 我方; });
}

bool WorldMapManager::countyContestOpen(std::int32_t id) const {
  const auto* city = DictCity.find(id);
  // Both the contest as a whole and this city's own part in it must be open.
  return mMetroPvpInfo.MetroPvpState == EMetroPvpState::开放中 && city &&
         city->CityInfoMetro.MetroCityStatus == EMetroCityStatus::开放中;
}

bool WorldMapManager::royalContestOpen(std::int32_t id) const {
  auto& contest = KingdomBattleManager::Instance();
  // Works out the state anew and stores it in the shared manager on each call, whichever city is
  // asked about.
  contest.KingdomBattleIsOpen = contest.GetKingdomBattleStateByTime(contest.Data);
  const auto* row = ConfigUtil::mConfigCityData.find(id);
  return contest.KingdomBattleIsOpen && row && ECityType(row->CityType) == ECityType::王城;
}

void WorldMapManager::SetEffectPos(const MapCityData& cdata, CityEffect effect) {
  const auto* row = ConfigUtil::mConfigCityData.find(cdata.cityID);
  // A missing row or a CountryId of 0 gives an empty name, whatever effect was requested.
  const auto name = row && cdata.CountryId != 0 ? effectName(effect, ECityType(row->CityType)) : "";
  auto& shown = mEffList[cdata.cityID];
  // An effect that is already shown stays, so repeated calls don't replace it with a new copy.
  if (shown && shown->name == name) return;
  if (shown) shown->destroy();
  shown = name.empty() || !mMapEffectObj ? nullptr : put(name, *mMapEffectObj, cdata.cPostion);
}
