#include "World.h"

#include <fstream>

#include "engine/log.h"
#include "keep.h"

namespace fs = std::filesystem;

namespace {

// None where there is no such file, or a damaged one: that is set aside, and keeps nobody out of the others.
std::optional<json::Value> readFile(const fs::path& file) {
  std::ifstream stream(file);
  if (!stream) return {};
  auto stored = json::Value::parse(stream, nullptr, false);
  if (stored.is_object()) return stored;
  fs::rename(file, file.string() + ".broken");
  logs::error("{} can't be read: what it holds begins anew, the old file is kept as {}.broken", file.string(),
              file.filename().string());
  return {};
}

}  // namespace

World::World(fs::path folder) : Records(readFile(folder / "world.json").value_or(json::Value::object())), folder_(std::move(folder)) {
  fs::create_directories(folder_ / "players");
  for (const auto& file : fs::directory_iterator(folder_ / "players"))
    if (file.path().extension() == ".json")
      if (auto stored = readFile(file))
        players[std::stoll(file.path().stem())] = std::make_unique<Player>(*this, std::move(*stored));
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
  std::exception_ptr failure;  // one that can't be written keeps none of the others
  const auto tryTo = [&](const fs::path& file, const Records& records) {
    try {
      save(file, records);
    } catch (const files::Error&) {
      failure = std::current_exception();
    }
  };
  tryTo(folder_ / "world.json", *this);
  for (const auto& [id, player] : players) tryTo(folder_ / "players" / (std::to_string(id) + ".json"), *player);
  if (failure) std::rethrow_exception(failure);
}

void World::save(const fs::path& file, const Records& records) {
  auto text = records.write().dump(1, ' ');
  if (saved_[file] == text) return;
  keep(file, text);
  saved_[file] = std::move(text);
}
