#include "simulated_players.h"

#include <algorithm>
#include <ranges>

#include "answers.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "generals.h"
#include "lineups.h"
#include "tables.h"

namespace {

constexpr int population = 24;                       // simulated players have the ids 1 to 24, real players higher ones
constexpr std::int32_t homes[]{1, 6, 10, 2, 7, 11};  // home regions (ConfigState) of simulated players, two in each country
constexpr std::string_view names[]{"韩遂", "张燕", "公孙度", "士燮", "刘繇", "王朗", "严白虎", "蔡琰",
                                   "刘虞", "王异", "陶谦",   "伏寿", "赵娥", "桥瑁", "辛宪英", "臧洪",
                                   "吴苋", "张绣", "刘表",   "黄祖", "刘璋", "张鲁", "马腾",   "笮融"};
constexpr std::string_view women[]{"蔡琰", "王异", "伏寿", "赵娥", "辛宪英", "吴苋"};  // they get a female portrait

void settle(Player& lord) {
  const auto id = std::int32_t(lord.id());
  const SimulatedProfile profile(id);
  lord.base.Name = profile.name;
  lord.base.HeadIndex = profile.headIndex;
  lord.base.VipLevel = id % 5 == 0 ? 1 : 0;
  lord.base.StateId = lord.base.StateIdPersonal = homes[std::size_t(id - 1) % std::size(homes)];
  lord.base.Level = 5 + 2 * id;
  lord.misc.Signature = "乱世之中，谁与争锋？";
  std::vector<ConfigWarrior> generals;
  std::ranges::copy_if(table<ConfigWarrior>(), std::back_inserter(generals), [&](const ConfigWarrior& general) {
    return general.GoodsType != 0 && std::ranges::count(lord.warriors, general.Id, &CLS_WarriorInfo::ConfigId) == 0;
  });
  for (int i = 0; i < 3 + lord.base.Level / 20; ++i) {
    lord.gain({.Type = EAwardType::武将, .ConfigId = generals.at(std::size_t(id * 5 + i * 7) % generals.size()).Id, .Count = 1});
    auto& general = lord.warriors.back();
    general.Level = lord.base.Level;
    general.Satr = std::max(general.Satr, std::min(general.Level / 10, 6));
    general.AdvanceLv = std::min(general.Level / 8, 6);
    generals::refresh(lord, general);
  }
  // Each simulated player gets a piece of equipment, so that the rankings of equipment have entries.
  const int slot = 1 + id % 4, troopType = 1 + id % 3, quality = 1 + id / 8;
  lord.gain({.Type = EAwardType::装备, .ConfigId = 20000 + slot * 1000 + troopType * 100 + quality, .Count = 1});
}

}  // namespace

std::vector<Player*> simulatedPlayers(World& world) {
  std::vector<Player*> all;
  for (std::int64_t id = 1; id <= population; ++id) {
    Player* lord = world.find(id);
    if (!lord) settle(*(lord = &world.create(id)));
    all.push_back(lord);
  }
  return all;
}

bool isSimulated(const Player& player) { return player.id() <= population; }

// Simulated players with an id above 18, and every third of the others, are always offline.
SimulatedProfile::SimulatedProfile(std::int64_t id)
    : name(names[id - 1]), headIndex(std::ranges::count(women, name) > 0), hoursAway(id % 3 == 2 || id > 18 ? int(4 * id) : 0) {}

std::optional<SimulatedProfile> simulatedProfileOf(std::string_view chatId) {
  const int id = parseInt(chatId.substr(std::min<std::size_t>(chatId.size(), 3))).value_or(0);
  if (!chatId.starts_with("qvr") || id < 1 || id > population) return {};
  return SimulatedProfile(id);
}

// Returns a lord's public profile. If he has no team for the arena, the profile shows his strongest generals.
CLS_PlayerData cardOf(Player& player) {
  CLS_PlayerData card{.Puid = player.id(),
                      .HeadIndex = player.base.HeadIndex,
                      .StateId = player.base.StateId,
                      .StateIdPersonal = player.base.StateIdPersonal,
                      .Name = player.base.Name,
                      .Level = player.base.Level,
                      .VipLevel = player.base.VipLevel,
                      .Signature = player.misc.Signature,
                      .GuildName = player.base.GuildName};
  if (!isSimulated(player)) card.DictArenaWarrior = lineups::generalsOf(player, ETeamType::竞技场防守);
  if (card.DictArenaWarrior.empty()) {
    auto generals = player.warriors;
    std::ranges::stable_sort(generals, std::greater(), &CLS_WarriorInfo::CombatPower);
    for (std::int32_t slot = 1; const auto& general : generals | std::views::take(5)) card.DictArenaWarrior[slot++] = general;
  }
  // Score doesn't contain the power of the arena team, because the client adds it.
  card.Score = player.combatPower();
  for (const auto& [slot, general] : card.DictArenaWarrior) card.Score -= general.CombatPower;
  return card;
}
