#pragma once
// Synchronizes both clients of a battle between players. A client sends each decision to the fight server. Both clients apply the
// decision when the fight server returns it.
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
  PlayerInput& AddKey(const std::string& key, glm::vec3 point);  // rounds the coordinates to 0.1
};

class SyncManager {
public:
  // `warriorUid`: id of the army that the input commands; 0 for other inputs, such as a change of HP.
  void SendInput(std::int64_t warriorUid, const PlayerInput& input) const;
  void SendState(std::int64_t warriorUid, PlayerState state) const;

  void ReciveChangePlayerData(std::int64_t playerId, std::int64_t warriorUid, const CLS_ForwardData& data) const;

  void SendReady() const;  // reports that this client has loaded the battlefield
  void OnReadyNotify(bool isAllReady) const;
};
