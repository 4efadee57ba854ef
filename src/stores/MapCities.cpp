#include "stores/MapCities.h"

#include <algorithm>

#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/countries.h"
#include "engine/split.h"
#include "features/contests/KingdomBattleManager.h"
#include "rules/cities.h"
#include "stores/BigMapPvpDataPro.h"

using enum EOwnership;

namespace {

const ConfigState* ownState() { return ConfigUtil::mConfigStateData.find(lord().StateId); }

bool holds(const auto& cities, std::int32_t id) { return std::ranges::count(cities, id) > 0; }

}  // namespace

void MapCities::SetCityData(MapCityData cData) {
  const auto id = cData.cityID;
  citysDic[id] = std::move(cData);
}

void MapCities::InitWorldMapCityData() {
  for (const auto& [id, latest] : DictCity)
    if (auto* city = citysDic.find(id)) {
      city->allianceID = latest.CityInfoBase.GuildUid;
      city->_allianceName = latest.CityInfoBase.GuildName;
      city->CountryId = latest.CityInfoBase.CountryId;
      // The server sends how long the city is still protected. This function also runs without new data from the server, so it
      // calculates the end of the protection only if the value has changed.
      const auto left = latest.CityInfoBase.TsCooldownProtected;
      if (std::exchange(city->TsCooldownProtected, left) != left)
        city->protectedUntil = UIDataManager::ServerDateTime().AddSeconds(double(left.Ticks / ticksPerSecond));
      city->ownership = GetCityOwnership(id);
    }
}

EOwnership MapCities::GetCityOwnership(std::int32_t city) {
  return holds(lordMisc().ListGuildCityMy, city) ? 我方 : holds(lordMisc().ListGuildCityAlliance, city) ? 同盟 : 其他;
}

EOwnership MapCities::ownershipOf(std::int32_t id) const {
  const auto* city = citysDic.find(id);
  return city ? city->ownership : 其他;
}

bool MapCities::IscCould(std::int32_t id) {
  const auto* row = ConfigUtil::mConfigCityData.find(id);
  return row && row->Neutral == 1;
}

bool MapCities::canEnter(std::int32_t id) {
  return rules::canEnterCity(id, lordMisc(), {ownState(), ConfigUtil::mConfigStateData.find(lord().StateIdPersonal)});
}

bool MapCities::WhetherTheAlliance(std::int32_t id) const { return ownershipOf(id) == 同盟; }

bool MapCities::WhetherIsOurCity(std::int32_t id) const {
  const bool ours = ownershipOf(id) == 我方;
  BigMapPvpDataPro::Instance().IsAttack = !ours;
  return ours;
}

// Returns true if a neighbouring city belongs to the player's clan or an ally, or is the neutral city of the player's home state.
bool MapCities::ConnectedCityIsOurOrAlliance(std::int32_t id) const {
  const auto* city = citysDic.find(id);
  const auto* state = ownState();
  return city && std::ranges::any_of(city->neighbors, [&](std::int32_t neighbour) {
           return (state && state->NeutralCity == neighbour) || ownershipOf(neighbour) != 其他;
         });
}

bool MapCities::CityIsProtected(std::int32_t id) const {
  const auto* city = citysDic.find(id);
  return city && city->protectedUntil > UIDataManager::ServerDateTime();
}

bool MapCities::PlayerOwnershipHaveCity() const {
  const auto clan = lord().GuildUid;
  return std::ranges::any_of(citysDic, [clan](const auto& city) {
    return city.second.ownership == 我方 || (clan != 0 && city.second.allianceID == clan);
  });
}

// Returns the reason why the player can't fight for a city, or nullopt if he can. If his clan has no city yet, he can only fight
// for cities in his home state.
std::optional<SiegeObstacle> MapCities::siegeObstacle(std::int32_t id) const {
  using enum SiegeObstacle;
  if (!UserDataManagerClient::IsInClan()) return NoClan;
  if (CityIsProtected(id)) return Protected;
  if (ownershipOf(id) == 我方) return {};  // the player can defend cities of his clan
  const bool neutral = IscCould(id);
  if (neutral && ConfigUtil::mConfigCityData[id]->Activity != 1) return Neutral;
  if (!PlayerOwnershipHaveCity()) {
    const auto* state = ownState();
    if (state && !holds(splitInts(state->City, '|'), id)) return OtherState;
  } else if (!neutral) {
    if (!ConnectedCityIsOurOrAlliance(id)) return NotConnected;
    if (WhetherTheAlliance(id)) return Allied;
  }
  return {};
}

bool MapCities::isNextTarget(std::int32_t id) const {
  const auto* city = citysDic.find(id);
  if (!city || city->ownership == 我方 || siegeObstacle(id)) return false;
  if (!PlayerOwnershipHaveCity()) return ownState() != nullptr;
  return !IscCould(id) && std::ranges::any_of(city->neighbors, [this](std::int32_t other) { return ownershipOf(other) == 我方; });
}

bool MapCities::isCountyContestOpen(std::int32_t id) const {
  const auto* city = DictCity.find(id);
  return mMetroPvpInfo.MetroPvpState == EMetroPvpState::开放中 && city &&
         city->CityInfoMetro.MetroCityStatus == EMetroCityStatus::开放中;
}

bool MapCities::isRoyalContestOpen(std::int32_t id) const {
  auto& contest = KingdomBattleManager::Instance();
  contest.KingdomBattleIsOpen = contest.GetKingdomBattleStateByTime(contest.Data);
  const auto* row = ConfigUtil::mConfigCityData.find(id);
  return contest.KingdomBattleIsOpen && row && ECityType(row->CityType) == ECityType::王城;
}
