#pragma once
// Everything that the stand-in servers know, in a folder of JSON files that can be read and edited by hand.
#include <filesystem>
#include <map>
#include <memory>

#include "Player.h"
#include "records.h"

class World : public Records {
public:
  explicit World(const std::filesystem::path& folder);

  std::map<std::int64_t, std::unique_ptr<Player>> players;  // by id, the absent ones too
  Player* find(std::int64_t id) const;
  Player& create(std::int64_t id);
  void remove(Player& player);

  void save();  // writes what has changed

  int gamePort = 0;
  int fightPort = 0;  // where the clients of two players who fight meet

private:
  std::filesystem::path folder_;  // of the players' files
  std::filesystem::path fileOf(std::int64_t player) const { return folder_ / (std::to_string(player) + ".json"); }
};
