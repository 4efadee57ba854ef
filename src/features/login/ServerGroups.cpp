/*
 * Sorts copies of the servers into groups, so the result doesn't depend on the map passed in. The
 * two fixed groups are created first and exist even when empty; areas follow in the order in which
 * they first appear. A server can be in up to three groups.
 */
#include "features/login/ServerGroups.h"

#include <algorithm>
#include <tuple>

ServerGroups::ServerGroups(const OrderedMap<std::int32_t, CLS_ServerInfo>& servers, std::int32_t lastConfigId)
    : groups_{{MY_SERVER, {}}, {RECOMMEND_SERVER, {}}} {
  for (const auto& [id, server] : servers) {
    if (server.PlayerLevel != 0 || !server.PlayerName.empty()) of(MY_SERVER).push_back(server);
    if (server.Recommend == 1) of(RECOMMEND_SERVER).push_back(server);
    of(server.ServerArea).push_back(server);
    if (server.ConfigId == lastConfigId) last_ = server;
  }

  // Negated numbers sort downwards: levels 30 and 12 become -30 and -12, so 30 comes first. Ties
  // keep the map's order. The extra 0 gives all results the same type.
  const auto order = [](const std::string& key, const CLS_ServerInfo& server) {
    if (key == MY_SERVER) return std::tuple(-server.PlayerLevel, -server.NewSever);
    if (key == RECOMMEND_SERVER) return std::tuple(-server.NewSever, 0);
    return std::tuple(server.ConfigId, 0);
  };
  for (auto& group : groups_)
    std::ranges::stable_sort(group.servers, {}, [&](const auto& server) { return order(group.key, server); });
}

// Creates a missing group. Use the reference at once, because adding another group can move them
// all.
std::vector<CLS_ServerInfo>& ServerGroups::of(const std::string& key) {
  const auto known = std::ranges::find(groups_, key, &ServerGroup::key);
  return known != groups_.end() ? known->servers : groups_.emplace_back(key).servers;
}

const ServerGroup* ServerGroups::find(std::string_view key) const {
  const auto known = std::ranges::find(groups_, key, &ServerGroup::key);
  return known != groups_.end() ? &*known : nullptr;
}

std::optional<CLS_ServerInfo> ServerGroups::proposed() const {
  const auto* recommended = find(RECOMMEND_SERVER);
  if (last_ || !recommended || recommended->servers.empty()) return last_;
  return recommended->servers.front();
}
