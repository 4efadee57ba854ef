/*
 * Reads generals' design data and records to answer questions about names, availability and
 * talents, and to build new generals for display or lists. CreateWarriorList parses text and
 * passes each id to GenerateWarriorInfo, which needs two table rows. The talent functions share
 * GetGiftList, which parses the talent column again at each call, so nothing is cached here.
 */
#include "data/WarriorHelper.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "engine/split.h"
#include "rules/generals.h"

std::string WarriorHelper::nameOf(const CLS_WarriorInfo& warrior) {
  const auto name = LanguageManager::GetTextByKey(warrior.MarkName);
  return warrior.AdvanceLv > 0 ? fmt::format("{}+{}", name, warrior.AdvanceLv) : name;
}

bool WarriorHelper::CheckIsInArmy(const CLS_WarriorInfo& warrior) {
  return warrior.InAffairs || warrior.InGrab || warrior.InBandits || warrior.InExileAtt;
}

// Worn equipment alone doesn't make a general unavailable, so that result counts as free just like
// success.
bool WarriorHelper::isFree(const CLS_WarriorInfo& warrior) {
  const auto reason = rules::reasonToKeep(warrior);
  return reason == EProtocolResult::成功 || reason == EProtocolResult::武将身上有装备;
}

std::optional<CLS_WarriorInfo> WarriorHelper::GenerateWarriorInfo(std::int32_t configId, EAwardType type) {
  const auto* row = ConfigUtil::mConfigWarriorData[configId];
  const auto* growth = ConfigUtil::mConfigWarriorStarData[configId];
  // Both rows are needed: one has the name and skills, the other the initial stars and attributes.
  if (!row || !growth) return {};
  // Id is 1 for each general created here, so generals from this function can't be told apart by
  // Id.
  CLS_WarriorInfo warrior{.Id = 1,
                          .ConfigId = configId,
                          .Level = 1,
                          .MarkName = LanguageManager::GetTextByKey(row->Name),
                          .Binding = type == EAwardType::绑定武将,
                          .Satr = growth->StarLv};
  // A skill column with 0 is an empty slot. The ids in the table divided by 1000 give SkillId, so
  // 12001 becomes 12.
  for (const auto skill : {row->NormalAttack, row->Skill, row->PassiveSkill1, row->PassiveSkill2})
    if (skill != 0) warrior.ListSkill.push_back({.SkillId = skill / 1000, .Level = 1});
  const auto attributes = growth->at(growth->StarLv);
  using enum EPassiveType;
  warrior.CombatProperty = {{int(攻击), float(attributes.Atk)},
                            {int(防御), float(attributes.Def)},
                            {int(谋略), float(attributes.Inte)},
                            {int(攻城), float(attributes.Break)},
                            {int(兵力), float(attributes.Army)}};
  return warrior;
}

std::vector<CLS_WarriorInfo> WarriorHelper::CreateWarriorList(std::string_view text) {
  std::vector<CLS_WarriorInfo> warriors;
  for (const auto entry : split(text, '|')) {
    const auto parts = split(entry, '_');
    // With a single field, the entry is just an id: "3101" gets the default type. "24_3102_1" has
    // type 24 and id 3102.
    const auto type = parts.size() > 1 ? parseLong(parts[0]) : int(EAwardType::武将);
    const auto id = parseLong(parts[parts.size() > 1 ? 1 : 0]);
    if (!type || !id) continue;
    if (auto warrior = GenerateWarriorInfo(std::int32_t(*id), EAwardType(*type))) warriors.push_back(std::move(*warrior));
  }
  return warriors;
}

// --- talents ------------------------------------------------------------------------------------------------------------

std::vector<WarriorHelper::Talent> WarriorHelper::GetGiftList(std::int32_t configId) {
  const auto* row = ConfigUtil::mConfigWarriorAdvanceData[configId];
  std::vector<Talent> talents;
  if (!row) return talents;
  // Entries with fewer than three numbers are dropped without a message.
  for (const auto entry : split(row->Talent, '|'))
    if (const auto numbers = splitInts(entry, '_'); numbers.size() >= 3) talents.push_back({numbers[0], numbers[1], numbers[2]});
  return talents;
}

int WarriorHelper::GetUnlockGiftCount(std::int32_t configId, int advanceLevel) {
  return int(
      std::ranges::count_if(GetGiftList(configId), [&](const Talent& talent) { return talent.unlockLevel <= advanceLevel; }));
}

std::optional<WarriorHelper::Talent> WarriorHelper::GetNextUnlockGift(std::int32_t configId, int advanceLevel) {
  auto locked = GetGiftList(configId);
  std::erase_if(locked, [&](const Talent& talent) { return talent.unlockLevel <= advanceLevel; });
  // The table needn't be sorted. With talents at levels 2, 4 and 6 and advanceLevel 2, the first
  // is erased and the one at level 4 is returned.
  const auto next = std::ranges::min_element(locked, {}, &Talent::unlockLevel);
  return next == locked.end() ? std::nullopt : std::optional(*next);
}
