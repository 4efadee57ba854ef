#include "World.h"

#include <fstream>

#include "engine/files.h"

namespace fs = std::filesystem;

namespace {

json::Value readFile(const fs::path& file) {
  std::ifstream stream(file);
  return stream ? json::Value::parse(stream) : json::Value::object();
}

}  // namespace

World::World(fs::path folder) : Records(readFile(folder / "world.json")), folder_(std::move(folder)) {
  fs::create_directories(folder_ / "players");
  for (const auto& file : fs::directory_iterator(folder_ / "players"))
    if (file.path().extension() == ".json")
      players[std::stoll(file.path().stem())] = std::make_unique<Player>(*this, readFile(file));
}

Player* World::find(std::int64_t id) const {
  const auto at = players.find(id);
  return at == players.end() ? nullptr : at->second.get();
}

Player& World::create(std::int64_t id) {
  auto& player = players[id] = std::make_unique<Player>(*this, json::Value::object());
  player->base.Puid = id;
  player->start();
  return *player;
}

void World::remove(Player& player) {
  const auto id = player.id();
  if (player.client) player.client->player = nullptr;
  players.erase(id);
  const auto file = folder_ / "players" / (std::to_string(id) + ".json");
  fs::remove(file);
  saved_.erase(file);
}

void World::save() {
  save(folder_ / "world.json", *this);
  for (const auto& [id, player] : players) save(folder_ / "players" / (std::to_string(id) + ".json"), *player);
}

void World::save(const fs::path& file, const Records& records) {
  auto text = records.write().dump(1, ' ');
  if (saved_[file] == text) return;
  files::Draft draft(file, files::Readers::OwnerOnly);  // it holds what proves an account
  draft.write(text);
  draft.finish();
  saved_[file] = std::move(text);
}
