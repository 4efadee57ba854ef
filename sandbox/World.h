#pragma once
// All data of the simulated login, game and fight servers, stored in a folder of JSON files that can be edited by hand.
#include <filesystem>
#include <map>
#include <memory>

#include "Player.h"
#include "records.h"

class World : public Records {
public:
  explicit World(const std::filesystem::path& folder);

  std::map<std::int64_t, std::unique_ptr<Player>> players;  // keyed by id; includes offline players
  Player* find(std::int64_t id) const;
  Player& create(std::int64_t id);
  void remove(Player& player);

  void save();  // skips files whose data hasn't changed since the last save()

  std::map<std::int32_t, int> gamePorts;  // ports of the open game servers, keyed by ConfigServerGame::Id
  int fightPort = 0;                      // port of the fight server, which connects two players who fight each other

private:
  std::filesystem::path folder_;  // contains the players' files
  std::filesystem::path fileOf(std::int64_t player) const { return folder_ / (std::to_string(player) + ".json"); }
};
