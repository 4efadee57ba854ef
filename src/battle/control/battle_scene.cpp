/*
 * Finds the ConfigStage and the scene for a battle through the functions in its BattleKind. The
 * scene's list of weighted names then goes through getSceneName(), which draws by seed for a match
 * between players and at random otherwise.
 */
#include "battle/control/battle_scene.h"

#include <random>

#include "app/random.h"
#include "battle/control/battle_kinds.h"
#include "data/global_constants.h"
#include "data/tables/battles.h"
#include "engine/format.h"
#include "engine/split.h"

using Battle::BattleType;

std::string getSceneName(const std::string& sences, std::optional<std::int32_t> seed) {
  struct Choice {
    std::string_view name;
    int weight;
  };
  if (sences.find('|') == sences.npos) return sences;
  std::vector<Choice> choices;
  int all = 0;
  for (const auto part : split(sences, '|')) {
    // Without '@', find() returns npos, which is limited to the length of the part; the weight's
    // text is then empty and the weight 0.
    const auto at = std::min(part.find('@'), part.size());
    choices.push_back({part.substr(0, at), parseInt(part.substr(std::min(at + 1, part.size()))).value_or(0)});
    all += choices.back().weight;
  }
  // For "a@1|b@3", `all` is 4. A draw of 0 gives a; a draw of 2 isn't below 1, becomes 1, and
  // gives b. The C++ standard fixes the numbers of mt19937 but not those of its distributions, so
  // the remainder gives both clients the same scene.
  int drawn = seed && all > 0 ? int(std::mt19937(std::uint32_t(*seed))() % unsigned(all)) : Util::Random(0, all);
  for (const auto& [name, weight] : choices) {
    if (drawn < weight) return std::string(name);
    drawn -= weight;
  }
  // Reached if all weights are 0, as in a list without '@': the last scene is used.
  return std::string(choices.back().name);
}

const ConfigStage* GetConfigStage(BattleType type, const BattleInitData& rData) {
  const auto stage = kindOf(type).stage;
  return stage ? stage(rData) : nullptr;
}

std::string GetSceneNameByBattoleType(BattleType type, const BattleInitData& rData) {
  using enum BattleType;
  const auto& match = rData.pvpData;
  // A Puid of 0 means that there is no opposing player, and so no seed to share.
  const auto seed = match.BattlePlayerAtt.Puid ? std::optional(match.BattleUid) : std::nullopt;
  if (type == GeneralsWar || type == Arena) return getSceneName(UIDataManager::GetEGlobalData(EGlobalId::Arena_Sence));
  if (type == Teaching) return "city_zhandou_guid";
  const auto ground = kindOf(type).ground;
  const auto* stage = ground ? ground(rData) : GetConfigStage(type, rData);
  return stage ? getSceneName(stage->Sence, seed) : "";
}
