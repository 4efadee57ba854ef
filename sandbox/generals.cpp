/*
 * Builds generals and pieces of equipment from the design tables and turns their levels, stars,
 * gear and bonds into final attributes and a combat power. Each calculation starts again from base
 * values, so refreshing twice never adds a bonus twice. A piece must be refreshed before the
 * general who wears it, because the general's sum reads the piece's finished attributes. A general
 * is first calculated without a lord; refresh adds the lord's bonuses. A check every second
 * repeats this for all generals of a lord whose bonuses have changed, while other changes need an
 * explicit refresh.
 */
#include "generals.h"

#include <algorithm>
#include <cmath>
#include <map>

#include "answers.h"
#include "bonuses.h"
#include "chance.h"
#include "constants.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "events.h"
#include "protocol/economy/Warrior.h"
#include "rules/generals.h"
#include "sciences.h"
#include "tables.h"

namespace {

using Attributes = OrderedMap<std::int32_t, float>;

std::int64_t newId() {
  // Two calls within one tick still differ: if `last` equals the current ticks, `last` + 1 wins.
  // Generals and equipment share this counter.
  static std::int64_t last = 0;
  return last = std::max(last + 1, DateTime::UtcNow().Ticks);  // unique even after a restart
}

void strengthen(Player& lord, const ConfigWarrior& config, Attributes& attributes) {
  using enum EPassiveType;
  const auto troopType = config.Job;
  if (seasons::favours(lord, config.Id))
    for (auto& [attribute, value] : attributes) value *= float(1 + number(EGlobalId::赛季武将属性加成) / 10'000.0);
  const auto bonuses = bonusesOf(lord);
  for (const auto& [bonus, attribute] : {std::pair{Bonus::武将攻击, 攻击},
                                         {Bonus::武将防御, 防御},
                                         {Bonus::武将谋略, 谋略},
                                         {Bonus::武将兵力, 兵力},
                                         {Bonus::武将攻城, 攻城}})
    attributes[int(attribute)] += bonuses.get(int(bonus));
  // The attack bonuses for the troop types must follow 兵种攻击 in the enum in the order of the Job
  // numbers, since the type is added as an offset.
  attributes[int(攻击)] *= float(1 + shareOf(bonuses, Bonus(int(Bonus::兵种攻击) + troopType)));
  attributes[int(防御)] *= float(1 + shareOf(bonuses, Bonus::部队防御));
  attributes[int(兵力)] *= float(1 + shareOf(bonuses, Bonus::部队兵力));
}

// Returns how much an attribute adds to the combat power of a general, or to the score of a piece of equipment.
double worth(int attribute, double value) {
  // 1000 soldiers are worth 200. Attributes numbered below 命中 count in full, the others a
  // twentieth: 500 adds 25.
  if (attribute == int(EPassiveType::兵力)) return value / generals::soldiersPerPower;
  return attribute < int(EPassiveType::命中) ? value : value / 20;
}

// Adds the bonuses of talents. The values must match the descriptions in ConfigAdvanceTalent.
void addTalents(const CLS_WarriorInfo& general, Attributes& attributes) {
  static const std::map<int, std::pair<EPassiveType, float>> raised{
      {1, {EPassiveType::攻击, 0.05f}}, {2, {EPassiveType::防御, 0.05f}}, {3, {EPassiveType::兵力, 0.1f}}};
  const auto* advances = row<ConfigWarriorAdvance>(general.ConfigId);
  // Talents are separated by "|". For example, "1_3_2" raises defence by 5% from advancement level
  // 3 on. Entries with another number of parts and talents that aren't in `raised` are skipped.
  for (const auto talent : split(advances ? advances->Talent : "", '|')) {
    const auto parts = splitInts(talent, '_');  // slot, required advancement level, talent
    if (parts.size() != 3 || general.AdvanceLv < parts[1]) continue;
    if (const auto found = raised.find(parts[2]); found != raised.end())
      attributes[int(found->second.first)] *= 1 + found->second.second;
  }
}

// Adds the bonuses of pills, equipment and bonds with other generals.
void addBonuses(const CLS_WarriorInfo& general, Attributes& all) {
  // Growth ids 1 to 4 index this array after subtracting 1, so its order matters. Other ids are
  // ignored.
  constexpr EPassiveType grown[]{EPassiveType::攻击, EPassiveType::防御, EPassiveType::谋略, EPassiveType::攻城};
  for (const auto& [growth, value] : general.DictStremgthen)
    if (growth >= 1 && growth <= 4) all[int(grown[growth - 1])] += value;
  for (const auto& [slot, piece] : general.DictEquiped)
    for (const auto& [attribute, value] : piece.CombatProperty) all[attribute] += value;
  // Relies on the Valid flags that updateBonds stores in each general. CollectData such as
  // "1_50|2_30" adds 50 to attribute 1 and 30 to attribute 2.
  for (const auto& [id, bond] : general.DictWarriorCollect)
    if (const auto* bonuses = bond.Valid ? row<ConfigWarriorCollect>(id) : nullptr)
      for (const auto bonus : split(bonuses->CollectData, '|'))
        if (const auto pair = splitInts(bonus, '_'); pair.size() == 2) all[pair[0]] += float(pair[1]);
}

// Adds attribute values that are the same for all generals, or depend only on the troop type and the number of soldiers.
void addCommon(std::int32_t troopType, Attributes& all) {
  constexpr std::int32_t cavalry = 2;
  constexpr float carriedByEach = 5;
  // The load uses the final number of soldiers, bonuses included: 1000 soldiers carry 5000. The
  // values are added to what is there, so an affix of 300 for 暴击 gives 800.
  for (const auto& [attribute, value] :
       std::initializer_list<std::pair<EPassiveType, float>>{{EPassiveType::攻速, 1},
                                                             {EPassiveType::负重, carriedByEach * all[int(EPassiveType::兵力)]},
                                                             {EPassiveType::移速, troopType == cavalry ? 7 : 5},
                                                             {EPassiveType::出场怒气, 500},
                                                             {EPassiveType::怒气恢复, 40},
                                                             {EPassiveType::暴击, 500},
                                                             {EPassiveType::暴伤, 5000},
                                                             {EPassiveType::格挡, 500},
                                                             {EPassiveType::格免, 5000},
                                                             {EPassiveType::士兵攻击, 10},
                                                             {EPassiveType::士兵血量, 100}})
    all[int(attribute)] += value;
}

// Pass null as `lord` for a general who belongs to nobody yet. CurrentHp is left alone, even if
// the maximum changes.
void recalculate(CLS_WarriorInfo& general, Player* lord) {
  const auto* const config = row<ConfigWarrior>(general.ConfigId);
  general.CombatPower = 0;
  if (!config) return;  // designers have removed this general, so the client doesn't show him
  const auto own =
      rules::ownAttributes(general, config, row<ConfigWarriorStar>(general.ConfigId),
                           row<ConfigWarriorAdvance>(general.ConfigId), levelRow<ConfigWarriorIntensify>(general.IntensifyId));
  general.BaseHp = own.Army;
  general.BaseAtk = float(own.Atk);
  general.BaseDef = float(own.Def);
  general.BaseInte = float(own.Inte);
  general.BaseBreak = float(own.Break);

  // Overwrites the old attributes, which is what makes repeated calls harmless. Talents come next,
  // so their percentages apply to the general's own values and not to pills or equipment.
  auto& all = general.CombatProperty;
  all = {{int(EPassiveType::兵力), float(general.BaseHp)},
         {int(EPassiveType::攻击), general.BaseAtk},
         {int(EPassiveType::防御), general.BaseDef},
         {int(EPassiveType::谋略), general.BaseInte},
         {int(EPassiveType::攻城), general.BaseBreak}};
  addTalents(general, all);
  addBonuses(general, all);
  if (lord) strengthen(*lord, *config, all);

  double power = 0;
  for (auto& [attribute, value] : all) {
    // The power sums the values before their decimals are cut and is rounded once. Two attributes
    // of 10.4 with full worth give 20.8, so 21, although the client gets 10 and 10.
    power += worth(attribute, value);
    value = generals::cutDecimals(value);
  }
  general.CombatPower = std::int32_t(std::lround(power));
  addCommon(config->Job, all);  // added last, because these values aren't part of the combat power
}

// The bonuses with which the lord's generals were last recalculated by the check below.
struct BonusesKnown {
  Bonuses All;
};

// Code that changes a lord's bonuses needn't refresh his generals, as this notices the difference.
// Comparing first avoids recalculating everybody each second.
const EverySecond encouragement{[](Player& player) {
  auto& known = player.of<BonusesKnown>().All;
  if (auto now = bonusesOf(player); now != known) {
    known = std::move(now);
    for (auto& general : player.warriors) generals::refresh(player, general);
  }
}};

}  // namespace

// The result points into player.warriors, so don't keep it while generals are added or removed.
CLS_WarriorInfo* generals::find(Player& player, std::int64_t id) {
  const auto at = std::ranges::find(player.warriors, id, &CLS_WarriorInfo::Id);
  return at == player.warriors.end() ? nullptr : &*at;
}

CLS_WarriorInfo& generals::of(Player& player, std::int64_t id) {
  if (auto* general = find(player, id)) return *general;
  refuse(EProtocolResult::错误的武将ID);
}

// Only creates the general; adding him to a player is up to the caller, who should then refresh
// him to include the lord's bonuses.
CLS_WarriorInfo generals::make(std::int32_t configId) {
  const auto& config = known<ConfigWarrior>(configId);
  const auto* stars = row<ConfigWarriorStar>(configId);
  CLS_WarriorInfo general{.Id = newId(),
                          .ConfigId = configId,
                          .NewMark = true,
                          .Level = 1,
                          .MarkName = config.Name,
                          .Satr = stars ? stars->StarLv : 1,
                          .IntensifyId = 1};
  for (const auto& growth : table<ConfigWarriorStrengthen>()) general.DictStremgthen[growth.Id] = 0;
  // A skill number holds id and level: 12003 is skill 12 at level 3. Numbers of 0 or less mean
  // that there is no skill.
  for (const auto skill : {config.NormalAttack, config.Skill, config.PassiveSkill1, config.PassiveSkill2})
    if (skill > 0) general.ListSkill.push_back({.SkillId = skill / 1000, .Level = skill % 1000});
  recalculate(general, nullptr);
  // Must follow recalculate, which fills in BaseHp.
  general.CurrentHp = general.BaseHp;
  return general;
}

void generals::refresh(Player& lord, CLS_WarriorInfo& general) { recalculate(general, &lord); }

// Call it after a lord gains or loses generals. A general can belong to several bonds, as 3102
// does to 1 and 5.
void generals::updateBonds(Player& lord) {
  auto& all = lord.warriors;
  static const std::map<std::int32_t, std::vector<std::int32_t>> members{{1, {3101, 3102, 3103}},
                                                                         {2, {3202, 3203}},
                                                                         {3, {3003, 3004}},
                                                                         {4, {3009, 3109, 3208}},
                                                                         {5, {3102, 3103, 3104, 3105, 3106}}};
  for (const auto& [id, kinds] : members) {
    CLS_WarriorCollect bond{.CollectId = id};
    for (const auto kind : kinds) bond.DictHas[kind] = std::ranges::count(all, kind, &CLS_WarriorInfo::ConfigId) > 0;
    bond.Valid = std::ranges::all_of(bond.DictHas, [](const auto& member) { return member.second; });
    // The exchange stores the new bond in every member, so that DictHas is up to date for partial
    // bonds too; only a change of Valid leads to a recalculation. If a lord with 3003 gets 3004,
    // bond 3 becomes valid and both are refreshed.
    for (auto& general : all)
      if (bond.DictHas.contains(general.ConfigId) && std::exchange(general.DictWarriorCollect[id], bond).Valid != bond.Valid)
        refresh(lord, general);
  }
}

CLS_EquipInfo generals::makeEquip(std::int32_t configId) {
  // In the slot formula below, types 13 and 83 both give an offset of 2 from the weapon's slot.
  const auto& config = known<ConfigEquip>(configId);
  // Divine equipment (EquipType 81 to 84) uses the same slots as normal equipment (11 to 14).
  const auto slot = (config.EquipType - 1) % 10 + int(EEquipType::武将武器);
  CLS_EquipInfo piece{.Id = newId(), .ConfigId = configId, .EquipType = slot, .MarkName = config.Name};
  // A range such as "10|20" rolls 10 to 20; the + 1 is needed because between excludes its upper
  // end. A range without two numbers, or with an upper end of 0, leaves the attribute out.
  const auto roll = [&](EPassiveType attribute, const std::string& range) {
    const auto ends = splitInts(range, '|');
    if (ends.size() == 2 && ends[1] > 0) piece.CombatPropertyBase[int(attribute)] = float(chance().between(ends[0], ends[1] + 1));
  };
  roll(EPassiveType::攻击, config.Atk);
  roll(EPassiveType::防御, config.Def);
  roll(EPassiveType::谋略, config.Inte);
  roll(EPassiveType::攻城, config.Break);
  roll(EPassiveType::兵力, config.Army);
  // Quality 3 gives one affix, 4 and above give two, and lower qualities none.
  for (int affixes = std::min(config.Quality - 2, 2); affixes > 0; --affixes) piece.ListSuffix.push_back(rollAffix());
  refresh(piece);
  return piece;
}

// Creates a random bonus (affix) for equipment. The values of the last two attributes are in 1/10000.
CLS_EquipSuffix generals::rollAffix() {
  static constexpr EPassiveType attributes[]{EPassiveType::攻击, EPassiveType::防御, EPassiveType::谋略,
                                             EPassiveType::攻城, EPassiveType::暴击, EPassiveType::格挡};
  // `kind` also decides the scale: the first four attributes get 5 to 30 points, the last two 200
  // to 1500, which is 2% to 15%.
  const int kind = chance().between(0, int(std::size(attributes)));
  return {.ConfigId = kind + 1,
          .PassiveType = int(attributes[kind]),
          .SuffixValue = float(kind < 4 ? chance().between(5, 31) : chance().between(200, 1501))};
}

// Base 20, intensified by 5, with an affix of 10 gives 35. Call it after any change to these
// parts, then refresh the general who wears the piece.
void generals::refresh(CLS_EquipInfo& piece) {
  piece.CombatProperty = piece.CombatPropertyBase;
  for (const auto& [attribute, value] : piece.CombatPropertyIntensify) piece.CombatProperty[attribute] += value;
  for (const auto* affixes : {&piece.ListSuffix, &piece.ListSuffix2})
    for (const auto& affix : *affixes) piece.CombatProperty[affix.PassiveType] += affix.SuffixValue;
  double score = 0;
  for (const auto& [attribute, value] : piece.CombatProperty) score += worth(attribute, value);
  piece.Score = std::lround(score);
}

static const Answers roster{
    answer(
        [](Player& player, const C2G_Warrior_WarriorList&) { return G2C_Warrior_WarriorList{.ListWarrior = player.warriors}; }),
    answer([](Player& player, const C2G_Warrior_NewMark& request) {
      // An id that the player doesn't own changes nothing and is still confirmed.
      for (auto& general : player.warriors)
        if (general.Id == request.Id) general.NewMark = false;
      return G2C_Warrior_NewMark{.Id = request.Id};
    }),
};
