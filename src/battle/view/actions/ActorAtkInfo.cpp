/*
 * Reads an action script from its plan file and its art file, and generates both texts again. The
 * plan file defines the steps and the actions; the art file only adds art items, matched to the
 * actions by position. So ImportPlanConfig() has to run before ImportArtConfig(), and an action
 * inserted into one file needs a block at the same place in the other. Steps name their action,
 * and GetActionInfo() looks it up.
 */
#include "battle/view/actions/ActorAtkInfo.h"

#include <algorithm>
#include <array>

#include "battle/view/GameConfigManager.h"
#include "engine/log.h"

using namespace GameConfigManager;

namespace {

constexpr std::string_view scriptBlock = "Node:ActorAtkInfo", actionBlock = "node:atkInfo";
constexpr std::string_view planItemBlock = "node:planAtkInfo", artItemBlock = "node:artsAtkInfo";
// Reading and writing share this table, so a keyword can't differ between the two.
constexpr std::pair<std::string_view, std::vector<ActorAtkInfo::Info> ActorAtkInfo::*> stepBlocks[]{
    {"node:comboList", &ActorAtkInfo::comboList},
    {"node:moveList", &ActorAtkInfo::moveList},
    {"node:specialComboList", &ActorAtkInfo::specialComboList}};

std::string keyOf(const std::string& name, CharaConfigType family) {
  constexpr std::array prefixes{"", "Formaltion_", "skillAndBuff_"};
  // The enum's value is the index; at() throws std::out_of_range for an index above 2.
  return prefixes.at(std::size_t(family)) + name;
}

std::string block(std::string_view keyword, const std::string& lines) { return fmt::format("{}\n{}end\n", keyword, lines); }

template <class Record>
std::string blocks(std::string_view keyword, const std::vector<Record>& records) {
  std::string text;
  for (const auto& record : records) text += block(keyword, Write(record));
  return text;
}

}  // namespace

std::string ActorAtkInfo::planFile(const std::string& name, CharaConfigType family) {
  return "planConfig_" + keyOf(name, family);
}
std::string ActorAtkInfo::artFile(const std::string& name, CharaConfigType family) { return "artConfig_" + keyOf(name, family); }

std::shared_ptr<const ActorAtkInfo> ActorAtkInfo::Import(const std::string& name, CharaConfigType family) {
  // Logs the problem once and makes Import() return null.
  const auto fails = [&name](const std::string& why) { return logs::once(logs::Kind::Error, name + why), nullptr; };
  const auto plan = ImportConfig(planFile(name, family)), art = ImportConfig(artFile(name, family));
  if (!plan) return fails("缺少策划配置" + planFile(name, family));
  if (!art) return fails("缺少美术配置" + artFile(name, family));
  auto script = std::make_shared<ActorAtkInfo>();
  try {
    script->ImportPlanConfig(*plan);
    script->ImportArtConfig(*art);
  } catch (const std::invalid_argument& problem) {
    return fails(fmt::format(": mend {} or its art: {}", planFile(name, family), problem.what()));
  }
  return script;
}

// Starts from an empty script, so a second import doesn't add to the first.
void ActorAtkInfo::ImportPlanConfig(std::string_view text) {
  *this = {};
  while (!text.empty()) {
    auto keyword = takeLine(text);
    if (keyword == "node:normalSkillList") keyword = "node:moveList";  // older files use this name for moveList
    if (keyword == scriptBlock) ReadBlock(text, *this);
    for (const auto& [name, steps] : stepBlocks)
      if (keyword == name) ReadBlock(text, (this->*steps).emplace_back());
    if (keyword != actionBlock) continue;
    auto& action = atkInfo.emplace_back();
    eachLineOfBlock(text, [&](std::string_view line) {
      // Items are nested blocks with an "end" of their own; other lines name a field of the
      // action.
      if (line == planItemBlock) ReadBlock(text, action.planAtkInfoList.emplace_back());
      else AnalysisConfigInfo(line, text, action);
    });
  }
}

void ActorAtkInfo::ImportArtConfig(std::string_view text) {
  for (auto action = atkInfo.begin(); action != atkInfo.end() && !text.empty();) {
    if (takeLine(text) != actionBlock) continue;
    // The third action block goes to atkInfo[2]. Blocks beyond the last action aren't read, and
    // actions without a block keep their list.
    auto& items = action++->artsAtkInfoList;
    items.clear();
    eachLineOfBlock(text, [&](std::string_view line) {
      if (line == artItemBlock) ReadBlock(text, items.emplace_back());
    });
  }
}

std::string ActorAtkInfo::GeneratePlanConfig() const {
  // Write() leaves out lists of records, for which linesOf() has no overload; the lines below add
  // them as blocks.
  auto text = block(scriptBlock, Write(*this));
  for (const auto& [name, steps] : stepBlocks) text += blocks(name, this->*steps);
  for (const auto& action : atkInfo) text += block(actionBlock, Write(action) + blocks(planItemBlock, action.planAtkInfoList));
  return text;
}

std::string ActorAtkInfo::GenerateArtConfig() const {
  std::string text;
  for (const auto& action : atkInfo) text += block(actionBlock, blocks(artItemBlock, action.artsAtkInfoList));
  return text;
}

const RoleAtkStuff* ActorAtkInfo::GetActionInfo(const Info& step) const {
  // The first action with this name counts. The returned pointer holds only as long as atkInfo
  // isn't changed.
  const auto action = std::ranges::find(atkInfo, step.indexName, &RoleAtkStuff::indexName);
  return action == atkInfo.end() ? nullptr : &*action;
}
