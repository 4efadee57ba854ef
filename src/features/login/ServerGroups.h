#pragma once
// The game servers as the login offers them: those with a lord of the player, the recommended ones, then each area's.
#include <optional>
#include <string>
#include <vector>

#include "protocol/core/Login.h"

struct ServerGroup {
  std::string key;  // of its text
  std::vector<CLS_ServerInfo> servers;
};

class ServerGroups {
public:
  static constexpr char MY_SERVER[] = "ServerMine", RECOMMEND_SERVER[] = "ServerTuijian";

  ServerGroups() = default;
  ServerGroups(const OrderedMap<std::int32_t, CLS_ServerInfo>& servers, std::int32_t lastConfigId);

  const std::vector<ServerGroup>& groups() const { return groups_; }
  const ServerGroup* find(std::string_view key) const;
  const std::optional<CLS_ServerInfo>& last() const { return last_; }  // the one entered last
  std::optional<CLS_ServerInfo> proposed() const;                      // that one, else the first recommended

private:
  std::vector<ServerGroup> groups_;
  std::optional<CLS_ServerInfo> last_;

  std::vector<CLS_ServerInfo>& of(const std::string& key);
};
