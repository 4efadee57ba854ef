#pragma once
// Groups the game servers for the login screen: servers where the player has a lord, recommended servers, then one group per
// area.
#include <optional>
#include <string>
#include <vector>

#include "protocol/core/Login.h"

struct ServerGroup {
  std::string key;  // text key of the group's name
  std::vector<CLS_ServerInfo> servers;
};

class ServerGroups {
public:
  static constexpr char MY_SERVER[] = "ServerMine", RECOMMEND_SERVER[] = "ServerTuijian";

  ServerGroups() = default;
  ServerGroups(const OrderedMap<std::int32_t, CLS_ServerInfo>& servers, std::int32_t lastConfigId);

  const std::vector<ServerGroup>& groups() const { return groups_; }
  const ServerGroup* find(std::string_view key) const;
  const std::optional<CLS_ServerInfo>& last() const { return last_; }  // the server that the player entered last
  std::optional<CLS_ServerInfo> proposed() const;                      // last(), otherwise the first recommended server

private:
  std::vector<ServerGroup> groups_;
  std::optional<CLS_ServerInfo> last_;

  std::vector<CLS_ServerInfo>& of(const std::string& key);
};
