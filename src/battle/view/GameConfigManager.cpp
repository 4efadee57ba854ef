#include "battle/view/GameConfigManager.h"

#include <stdexcept>

#include "engine/files.h"
#include "engine/format.h"
#include "engine/log.h"

namespace {

// The value lines of an entry. The first one counts even where it says "end" itself.
std::string_view takeValue(std::string_view& text) {
  const auto value = takeLine(text);
  if (value != "end")
    while (!text.empty() && takeLine(text) != "end") {
    }
  return value;
}

template <class T>
T known(std::optional<T> value, std::string_view text) {
  if (!value) throw std::invalid_argument(fmt::format("\"{}\" is no number", text));
  return *value;
}

float number(std::string_view text) { return known(parseFloat(text), text); }

Node* nodeAt(const Node& root, std::string_view path) {
  if (path.empty()) return nullptr;
  auto* node = root.find(path);
  if (!node) logs::error("{}找不到子物体：{}", root.name, path);
  return node;
}

}  // namespace

std::optional<std::string> GameConfigManager::ImportConfig(const std::string& name) {
  auto text = files::readNewest("config/" + name + ".txt");
  if (text && text->starts_with("\xEF\xBB\xBF")) text->erase(0, 3);
  return text;
}

void GameConfigManager::readValue(std::string_view& text, const Node&, int& value) {
  const auto line = takeValue(text);
  value = known(parseInt(line), line);
}
void GameConfigManager::readValue(std::string_view& text, const Node&, float& value) { value = number(takeValue(text)); }
void GameConfigManager::readValue(std::string_view& text, const Node&, std::string& value) { value = takeValue(text); }

void GameConfigManager::readValue(std::string_view& text, const Node&, bool& value) {
  const auto line = takeValue(text);
  value = line == "True" || line == "true";
  if (!value && line != "False" && line != "false") throw std::invalid_argument(fmt::format("\"{}\" is neither True nor False", line));
}

void GameConfigManager::readValue(std::string_view& text, const Node&, glm::vec3& value) {
  auto line = takeValue(text);
  if (line.starts_with('(')) line.remove_prefix(1);
  if (line.ends_with(')')) line.remove_suffix(1);
  const auto parts = split(line, ',');
  if (parts.size() < 3) throw std::invalid_argument(fmt::format("\"{}\" is no point", line));
  value = {number(parts[0]), number(parts[1]), number(parts[2])};
}

void GameConfigManager::readValue(std::string_view& text, const Node&, std::vector<std::string>& value) {
  value.clear();
  while (!text.empty()) {
    const auto line = takeLine(text);
    if (line == "end") return;
    value.emplace_back(line);
  }
}

void GameConfigManager::readValue(std::string_view& text, const Node& root, Ref<Node>& value) { value = nodeAt(root, takeValue(text)); }

void GameConfigManager::readValue(std::string_view& text, const Node& root, std::vector<Ref<Node>>& value) {
  std::vector<std::string> paths;
  readValue(text, root, paths);
  value.clear();
  for (const auto& path : paths)
    if (auto* node = nodeAt(root, path); node || path.empty()) value.emplace_back(node);
}
