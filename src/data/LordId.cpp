/*
 * Compares stored lords with the one who is playing, and converts them to and from JSON.
 */
#include "data/LordId.h"

#include <algorithm>
#include <nlohmann/json.hpp>

#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerClient.h"

LordId LordId::current() { return {UserDataManagerClient::GetUserUUID(), TVCharacterDataPro::Instance().GameServerConfigId}; }

bool LordId::isCurrent() const {
  const auto lord = current();
  // While the list of servers is empty, no server is known, and the account alone decides.
  const bool isServerKnown = std::ranges::count(TVCharacterDataPro::Instance().listedServers, server) > 0;
  return account == lord.account && (server == lord.server || !isServerKnown);
}

void to_json(nlohmann::json& record, const LordId& lord) { record = {{"player", lord.account}, {"server", lord.server}}; }

void from_json(const nlohmann::json& record, LordId& lord) {
  // A missing field becomes 0 instead of raising an error.
  lord = {record.value("player", std::int64_t()), record.value("server", std::int32_t())};
}
