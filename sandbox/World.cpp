/*
 * Loads a Player from each numbered JSON file of the players' folder, keeps the players in a map
 * that owns them, and writes the world and the players back in save(). Pointers from find() and
 * references from create() are valid until the player's entry is removed or replaced.
 */
#include "World.h"

#include "engine/files.h"
#include "engine/format.h"
#include "engine/log.h"

namespace fs = std::filesystem;

World::World(const fs::path& folder) : Records(folder / "world.json"), folder_(folder / "players") {
  fs::create_directories(folder_);
  for (const auto& file : fs::directory_iterator(folder_)) {
    const auto id = parseLong(file.path().stem().string());
    if (file.path().extension() != ".json" || !id) continue;
    auto player = std::make_unique<Player>(*this, file.path());
    // The id in the data must match the file name. If 5.json is copied to 6.json, the copy still
    // holds player 5 and isn't loaded.
    if (player->id() == *id) players[*id] = std::move(player);
    else if (fs::exists(file)) files::setAside(file, fmt::format("{} doesn't hold player {}", file.path().string(), *id));
  }
}

Player* World::find(std::int64_t id) const {
  const auto at = players.find(id);
  return at == players.end() ? nullptr : at->second.get();
}

Player& World::create(std::int64_t id) {
  auto& player = players[id] = std::make_unique<Player>(*this, fileOf(id));
  player->base.Puid = id;
  player->start();
  return *player;
}

void World::remove(Player& player) {
  // Copied first, because erase() destroys the player while his id is still needed for the file
  // name.
  const auto id = player.id();
  if (player.client) player.client->player = nullptr;
  players.erase(id);
  fs::remove(fileOf(id));
}

void World::save() {
  std::exception_ptr failure;  // thrown after the loop, so that one failure doesn't prevent the saving of other files
  const auto tryTo = [&](Records& records) {
    try {
      records.save();
    } catch (const files::Error&) {
      failure = std::current_exception();
    }
  };
  tryTo(*this);
  for (const auto& [id, player] : players) tryTo(*player);
  if (failure) std::rethrow_exception(failure);
}
