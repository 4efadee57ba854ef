/*
 * Keeps the data of the player's clan current and derives lists and texts from it for the clan
 * screens. Changes to the clan's details or members go through setOwnClan(), changeOwnClan() or
 * setMembers(), which send ClanChanged after storing the data. The list of allies isn't kept here
 * but in the player's own data, which updateAllies() rewrites.
 */
#include "stores/ClanDataManager.h"

#include <fmt/format.h>

#include "data/UserDataManagerServer.h"
#include "data/account.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/tables/countries.h"
#include "engine/format.h"
#include "handlers/Guild.h"

namespace {

std::optional<EMilitaryState> kindOf(EGameLogType type) {
  using enum EGameLogType;
  switch (type) {
    case 正在进攻:
    case 城池攻破: return EMilitaryState::ATTACK;
    case 正在被进攻:
    case 城池被攻破: return EMilitaryState::DEFENCE;
    case 城池战斗集结: return EMilitaryState::MASS;
    default: return std::nullopt;
  }
}

}  // namespace

ClanDataManager& ClanDataManager::Instance() { return account<ClanDataManager>(); }

bool ClanDataManager::knowsOwnClan() const {
  // The details can still belong to an earlier clan, so their id is compared with the player's
  // current one. An id of 0 means that he has no clan.
  return lord().GuildUid && thisClanDetails && thisClanDetails->Uid == lord().GuildUid;
}

void ClanDataManager::setOwnClan(CLS_GuildInfoDetails details) {
  thisClanDetails = std::move(details);
  notifyChanged<ClanChanged>();
}

void ClanDataManager::changeOwnClan(const std::function<void(CLS_GuildInfoDetails&)>& change) {
  if (!thisClanDetails) return;
  change(*thisClanDetails);
  notifyChanged<ClanChanged>();
}

void ClanDataManager::setMembers(std::vector<CLS_GuildMbsInfo> all) {
  members = std::move(all);
  // Sent here because changeOwnClan() does nothing while the details are unknown. If they are
  // known, a second event follows once the count and the leader's name are updated.
  notifyChanged<ClanChanged>();
  changeOwnClan([this](CLS_GuildInfoDetails& own) {
    own.CountMember.Value = std::ssize(members);
    for (const auto& member : members)
      if (EGuildOffice(member.PubPlayerBase.GuildOffice) == EGuildOffice::诸侯) own.LeaderName = member.PubPlayerBase.Name;
  });
}

bool ClanDataManager::isLeader() { return EGuildOffice(lord().GuildOffice) == EGuildOffice::诸侯; }
bool ClanDataManager::isAlly(std::int64_t clan) { return std::ranges::count(lordMisc().ListAlliance, clan) > 0; }

void ClanDataManager::updateAllies(const std::vector<CLS_GuildInfoBase>& clans) {
  // Works on a copy. Clans that aren't in `clans` keep their status: with 5 and 8 stored, the news
  // that 5 is no ally and 9 is one gives 8 and 9.
  auto misc = lordMisc();
  for (const auto& clan : clans) {
    if (clan.IsAlliance == isAlly(clan.Uid)) continue;
    if (clan.IsAlliance) misc.ListAlliance.push_back(clan.Uid);
    else std::erase(misc.ListAlliance, clan.Uid);
  }
  // Stores the data only if the list of allies has really changed.
  if (misc.ListAlliance != lordMisc().ListAlliance) UserDataManagerServer::SetUserInfoMisc(misc);
}

void ClanDataManager::requestOwnClan(ClanDetailsType reason) {
  // There is one field for the reason, so a later request replaces the reason of an earlier one.
  SetClanDetails(reason);
  GameMsgHandler::SendRequestClanDetails(lord().GuildUid, {}, true);
}

void ClanDataManager::SetRegionalData(const std::vector<CLS_CityInfo4Guild>& cityData) { RegionalData = ScreeningCity(cityData); }

ClanDataManager::CitiesByState ClanDataManager::ScreeningCity(const std::vector<CLS_CityInfo4Guild>& cityData) {
  CitiesByState states;
  for (const auto& city : cityData) {
    auto& cities = states[UIDataManager::ScreeningCityBelongsRegional(city.Uid)];
    // If a city occurs twice, the later entry replaces the earlier one in its place.
    if (const auto known = std::ranges::find(cities, city.Uid, &CLS_CityInfo4Guild::Uid); known != cities.end()) *known = city;
    else cities.push_back(city);
  }
  return states;
}

std::string ClanDataManager::GetCapitalNameByStateId(const std::string& cityId) {
  // Goes from the city to its state, the state's country and the country's capital. A missing row
  // at any step gives an empty text.
  const auto* city = ConfigUtil::mConfigCityData[cityId];
  const auto* state = city ? ConfigUtil::mConfigStateData[city->State] : nullptr;
  const auto* country = state ? ConfigUtil::mConfigCountryData[state->Country] : nullptr;
  const auto* capital = country ? ConfigUtil::mConfigCityData[country->Capital] : nullptr;
  return capital ? capital->Name : "";
}

std::vector<CLS_GameLog> ClanDataManager::GetShowClanMilitaryIntelligenceList(EMilitaryState state) const {
  auto logs = ClanMilitaryIntelligenceList;
  // Types without a kind give nullopt, which differs from each state, so these logs appear in none
  // of the lists.
  std::erase_if(logs, [&](const CLS_GameLog& log) { return kindOf(log.GameLogType) != state; });
  return logs;
}

void ClanDataManager::CheckCityBoxLength() {
  // If the setting isn't a number or is negative, nothing is deleted. With a limit of 3 and five
  // chests, the first two go. The key is copied because erase() destroys the entry that holds it.
  const auto limit = parseInt(UIDataManager::GetEGlobalData(EGlobalId::势力宝箱玩家拥有上限));
  while (limit && *limit >= 0 && std::ssize(DicBox()) > *limit) DicBox().erase(std::int64_t(DicBox().begin()->first));
}

std::string ClanDataManager::TimeConversion(DateTime thisTime, bool dateYes, bool xiaoYes) {
  const auto date = dateYes ? fmt::format("{}-{:02}-{:02}", thisTime.Year(), thisTime.Month(), thisTime.Day()) : "";
  const auto time = xiaoYes ? fmt::format("{:02}:{:02}:{:02}", thisTime.Hour(), thisTime.Minute(), thisTime.Second()) : "";
  return date + (dateYes && xiaoYes ? " " : "") + time;
}
