#pragma once
// Identifies a lord. An account can have a lord on each game server, so data on the device that belongs to one lord is stored
// with his LordId.
#include <cstdint>
#include <nlohmann/json_fwd.hpp>

struct LordId {
  std::int64_t account = 0;
  std::int32_t server = 0;  // CLS_ServerInfo::ConfigId; 0 in records of older versions, which didn't store the server

  static LordId current();  // the player's lord on the game server that he entered last
  // Returns true if the player is logged in as this lord. If the server is unknown or no longer exists, each lord of the account
  // counts as this lord, so that the player gets what he has paid for.
  bool isCurrent() const;
};

// A stored record contains the lord's id in the fields "player" and "server", besides its own fields.
void to_json(nlohmann::json& record, const LordId& lord);
void from_json(const nlohmann::json& record, LordId& lord);
