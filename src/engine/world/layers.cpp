/*
 * Finds a layer's number by its name, in a map that the Layers service fills from
 * content/layers.json when it is constructed.
 */
#include "engine/world/layers.h"

#include <fmt/format.h>

#include <fstream>
#include <map>
#include <nlohmann/json.hpp>
#include <string>

#include "engine/engine.h"
#include "engine/files.h"

namespace world {

namespace {

struct Layers {
  std::map<std::string, int, std::less<>> numbers;
  Layers() {
    std::ifstream file(files::content("layers.json"));
    // With exceptions turned off, a missing or malformed file gives a discarded value, which isn't
    // an object, so the map stays empty.
    const auto names = nlohmann::json::parse(file, nullptr, false);
    if (names.is_object()) numbers = names.get<decltype(numbers)>();
    else logs::error("content/layers.json is missing or isn't a JSON object: everything is on layer 0");
  }
};

}  // namespace

int layers::number(std::string_view name) {
  const auto& numbers = engine().service<Layers>().numbers;
  const auto at = numbers.find(name);
  if (at != numbers.end()) return at->second;
  logs::once(logs::Kind::Warning, fmt::format("content/layers.json has no layer {}", name));
  return 0;
}

}  // namespace world
