/*
 * Turns config text into the fields of structs and back, with a readValue() and a linesOf() for
 * each kind of field. A readValue() moves the caller's view `text` past the "end" of its entry; if
 * it stopped earlier, Read() would take the leftover lines for names of fields. Bad numbers and
 * bools throw, whereas nodes that can't be found are left out or become null. Both directions must
 * keep the same layout, above all the 61 samples of a curve.
 */
#include "battle/view/GameConfigManager.h"

#include <algorithm>
#include <cctype>
#include <stdexcept>

#include "app/Util.h"
#include "engine/files.h"
#include "engine/format.h"
#include "engine/log.h"

namespace {

// Returns the first line of an entry's value, and skips the other lines up to "end". Returns "end" if the value has no lines.
std::string_view takeValue(std::string_view& text) {
  const auto value = takeLine(text);
  // A value without lines has already used up its "end"; searching on would swallow the next
  // entry.
  if (value != "end")
    while (!text.empty() && takeLine(text) != "end") {}
  return value;
}

template <class T>
T known(std::optional<T> value, std::string_view text) {
  if (!value) throw std::invalid_argument(fmt::format("\"{}\" isn't a number", text));
  return *value;
}

float number(std::string_view text) { return known(parseFloat(text), text); }

Node* nodeAt(const Node* root, std::string_view path) {
  if (path.empty() || !root) return nullptr;
  auto* node = root->find(path);
  if (!node) logs::error("{}找不到子物体：{}", root->name, path);
  return node;
}

// A node "hand" in "arm" below the root gives "arm/hand". The root itself, a null node and a node
// outside the root give an empty path.
std::string pathOf(const Node* node, const Node* root) {
  if (!node || !root || node == root || !node->isBelow(*root)) return "";
  return node->parent() == root ? node->name : pathOf(node->parent(), root) + "/" + node->name;
}

constexpr int curveSteps = 60;  // a curve is stored as 61 values, at the times 0, 1/60, 2/60 and so on up to 1
// Names are looked up from the front, so Once is written as "Once" even if the file said "Clamp".
constexpr std::pair<std::string_view, Curve::Wrap> wrapModes[]{
    {"Default", Curve::Wrap::Default}, {"Once", Curve::Wrap::Once},         {"Clamp", Curve::Wrap::Once},
    {"Loop", Curve::Wrap::Loop},       {"PingPong", Curve::Wrap::PingPong}, {"ClampForever", Curve::Wrap::ClampForever}};

Curve::Wrap wrapNamed(std::string_view name) {
  for (const auto& mode : wrapModes)
    if (mode.first == name) return mode.second;
  return Curve::Wrap::Default;
}

std::string_view nameOf(Curve::Wrap wrap) {
  for (const auto& mode : wrapModes)
    if (mode.second == wrap) return mode.first;
  return "Default";
}

}  // namespace

std::optional<std::string> GameConfigManager::ImportConfig(const std::string& name) {
  auto text = files::readNewest("config/" + name + ".txt");
  // Drops the UTF-8 byte order mark, which would otherwise stick to the first line and keep it
  // from matching a name.
  if (text && text->starts_with("\xEF\xBB\xBF")) text->erase(0, 3);
  return text;
}

std::vector<AssetInfo> GameConfigManager::GetAssetFromCfg(const std::string& name) {
  std::vector<AssetInfo> assets;
  const auto file = ImportConfig(name).value_or("");
  for (std::string_view text = file; !text.empty();) {
    const auto entry = takeLine(text);
    if (entry != "mSoundPath" && entry != "mEffPath") continue;
    eachLineOfBlock(text, [&](std::string_view line) {
      if (!line.empty()) assets.push_back({entry == "mEffPath" ? BundleType::EFFECT : BundleType::AUDIO, std::string(line)});
    });
  }
  return assets;
}

std::map<std::string, float> GameConfigManager::GetAssetConfig(std::string_view text) {
  const auto items = split(text, ',');
  const auto begin = std::ranges::find(items, "memberConfig"), end = std::ranges::find(items, "memberConfigEnd");
  std::map<std::string, float> members;
  if (end == items.end()) return members;
  // For "memberConfig,a,1.5,memberConfigEnd" the loop starts at "a", stores 1.5 and stops at the
  // end marker. Without the first marker it starts at the first item; without the last one the
  // result is empty. A key left without a value is ignored.
  for (auto key = begin == items.end() ? items.begin() : begin + 1; end - key >= 2; key += 2)
    if (!members.emplace(key[0], number(key[1])).second) throw std::invalid_argument(fmt::format("\"{}\" occurs twice", *key));
  return members;
}

FormationType GameConfigManager::GetSoldierType(int soldierType) {
  using enum FormationType;
  static const std::map<int, FormationType> types{{11, QiangBing}, {12, BuBing},       {13, DunBing},  {14, BuBing},
                                                  {21, QiBing},    {22, QiBing},       {23, QiBing},   {24, QiBing},
                                                  {31, GongBing},  {32, GongBing},     {33, GongBing}, {34, GongBing},
                                                  {41, BuBing},    {42, GongChengChe}, {101, DunBing}};
  // Numbers outside the table give None. Several numbers can share a type, such as 21 to 24 for
  // QiBing.
  const auto found = types.find(soldierType);
  return found == types.end() ? None : found->second;
}

// --- reading ------------------------------------------------------------------------------------------------------------

void GameConfigManager::readValue(std::string_view& text, const Node*, int& value) {
  const auto line = takeValue(text);
  value = known(parseInt(line), line);
}
void GameConfigManager::readValue(std::string_view& text, const Node*, float& value) { value = number(takeValue(text)); }
void GameConfigManager::readValue(std::string_view& text, const Node*, std::string& value) { value = takeValue(text); }

void GameConfigManager::readValue(std::string_view& text, const Node*, bool& value) {
  std::string line;
  // Spaces and capitals don't matter: " True" becomes "true".
  for (const unsigned char letter : takeValue(text))
    if (!std::isspace(letter)) line += char(std::tolower(letter));
  value = line == "true";
  if (!value && line != "false") throw std::invalid_argument(fmt::format("\"{}\" is neither True nor False", line));
}

void GameConfigManager::readValue(std::string_view& text, const Node*, glm::vec3& value) {
  value = Util::Parse(std::string(takeValue(text)));
}

void GameConfigManager::readValue(std::string_view& text, const Node*, std::vector<std::string>& value) {
  value.clear();
  eachLineOfBlock(text, [&](std::string_view line) { value.emplace_back(line); });
}

void GameConfigManager::readValue(std::string_view& text, const Node*, Curve& value) {
  value = {};
  value.preWrapMode = wrapNamed(takeLine(text));
  value.postWrapMode = wrapNamed(takeLine(text));
  // Step 30 becomes a key at the time 30 / 60 = 0.5. An empty line adds no key, but the later
  // samples keep their times.
  for (int step = 0; step <= curveSteps; ++step)
    if (const auto line = takeLine(text); !line.empty()) value.keys.push_back({float(step) / curveSteps, number(line)});
  eachLineOfBlock(text, [](std::string_view) {});
}

void GameConfigManager::readValue(std::string_view& text, const Node* root, std::vector<Curve>& value) {
  value.clear();
  eachLineOfBlock(text, [&](std::string_view line) {
    // The nested call reads on in the same `text` and takes the curve's "end", so the next "end"
    // seen here closes the list.
    if (line == "curve") readValue(text, root, value.emplace_back());
    else logs::error("曲线列表读取错误{}", line);
  });
}

void GameConfigManager::readValue(std::string_view& text, const Node* root, Ref<Node>& value) {
  value = nodeAt(root, takeValue(text));
}

void GameConfigManager::readValue(std::string_view& text, const Node* root, std::vector<Ref<Node>>& value) {
  std::vector<std::string> paths;
  readValue(text, root, paths);
  value.clear();
  // An empty path stays as a null entry, so that the items after it keep their index; a path that
  // isn't found is dropped.
  for (const auto& path : paths)
    if (auto* node = nodeAt(root, path); node || path.empty()) value.emplace_back(node);
}

// --- writing ------------------------------------------------------------------------------------------------------------

namespace GameConfigManager {

Lines linesOf(int value, const Node*) { return fmt::format("{}\n", value); }
Lines linesOf(float value, const Node*) { return numberText(value) + "\n"; }
Lines linesOf(bool value, const Node*) { return value ? "True\n" : "False\n"; }
// The text "null" counts as no value, and the file then lacks the entry.
Lines linesOf(const std::string& value, const Node*) { return value == "null" ? Lines() : value + "\n"; }
// One decimal is kept, so 2.34 is written as 2.3.
Lines linesOf(const glm::vec3& value, const Node*) { return formatText("({0:F1}, {1:F1}, {2:F1})\n", value.x, value.y, value.z); }
Lines linesOf(const Ref<Node>& value, const Node* root) { return value ? pathOf(value.get(), root) + "\n" : Lines(); }

Lines linesOf(const std::vector<std::string>& value, const Node*) {
  std::string lines;
  for (const auto& item : value) lines += item + "\n";
  return lines;
}

Lines linesOf(const std::vector<Ref<Node>>& value, const Node* root) {
  std::string lines;
  for (const auto& node : value) lines += pathOf(node.get(), root) + "\n";
  return lines;
}

Lines linesOf(const Curve& value, const Node* root) {
  auto lines = fmt::format("{}\n{}\n", nameOf(value.preWrapMode), nameOf(value.postWrapMode));
  // Samples the curve instead of writing its keys, so a key between two samples, such as one at
  // 0.51, isn't kept.
  for (int step = 0; step <= curveSteps; ++step) lines += *linesOf(value.Evaluate(float(step) / curveSteps), root);
  return lines;
}

Lines linesOf(const std::vector<Curve>& value, const Node* root) {
  std::string lines;
  for (const auto& curve : value) lines += "curve\n" + *linesOf(curve, root) + "end\n";
  // An empty list leaves out the entry, unlike an empty list of strings, which is written as a
  // name followed directly by "end".
  return value.empty() ? Lines() : lines;
}

}  // namespace GameConfigManager
