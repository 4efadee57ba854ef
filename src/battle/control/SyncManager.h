#pragma once
// What both clients of a battle between players must agree on. Nobody applies a decision where it is made: it goes through
// the fight server, and every client, its own included, applies it when it comes back.
#include <fmt/format.h>

#include <cstdint>
#include <glm/vec3.hpp>
#include <string>

#include "protocol/battle/Battle.h"

struct PlayerInput {
  InputType Input{};
  OrderedMap<std::string, std::string> Data{};

  template <class Value>
  PlayerInput& AddKey(const std::string& key, const Value& value) {
    Data[key] = fmt::format("{}", value);
    return *this;
  }
  PlayerInput& AddKey(const std::string& key, glm::vec3 point);  // rounded to 0.1
};

class SyncManager {
public:
  // Of the army with this id, or of the whole battle: 0.
  void SendInput(std::int64_t warriorUid, const PlayerInput& input) const;
  void SendState(std::int64_t warriorUid, PlayerState state) const;

  void ReciveChangePlayerData(std::int64_t playerId, std::int64_t warriorUid, const CLS_ForwardData& data) const;

  void SendReady() const;  // this player's field is ready
  void OnReadyNotify(bool isAllReady) const;
};
