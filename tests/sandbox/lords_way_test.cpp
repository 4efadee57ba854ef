// Simulates a player until he reaches level 40. He plays four times a day for 45 minutes, makes sensible choices and fights
// automatically. Use this test to balance the tables of levels, stages, chapters, tasks and titles. This command prints what each
// level brings:
//   tests --gtest_filter='LordsWay.*' --gtest_also_run_disabled_tests
#include <fmt/ranges.h>

#include <map>

#include "../sandbox/chance.h"
#include "../sandbox/clans.h"
#include "../sandbox/fief.h"
#include "../sandbox/tables.h"
#include "data/tables/battles.h"
#include "data/tables/functions.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "data/tables/offers.h"
#include "data/tables/skills.h"
#include "data/tables/tasks.h"
#include "data/tables/teams.h"
#include "direct_client.h"
#include "protocol/activity/Preference.h"
#include "protocol/activity/Sign.h"
#include "protocol/activity/Task.h"
#include "protocol/battle/Arena.h"
#include "protocol/battle/Pve.h"
#include "protocol/battle/Station.h"
#include "protocol/battle/Tower.h"
#include "protocol/core/Title.h"
#include "protocol/core/player_flags.h"
#include "protocol/economy/BuildingPlayer.h"
#include "protocol/economy/Draw.h"
#include "protocol/economy/Equip.h"
#include "protocol/economy/Item.h"
#include "protocol/economy/Recruit.h"
#include "protocol/economy/Science.h"
#include "protocol/economy/Warrior.h"
#include "protocol/social/Guild.h"
#include "protocol/social/Mail.h"
#include "protocol/world/Bandits.h"

namespace {

constexpr int lastLevel = 40;

class Lord : public DirectClient {
public:
  using DirectClient::DirectClient;

  struct Level {
    int day = 0;
    std::vector<std::string> news;
  };
  std::map<int, Level> way;

  struct Visit {
    int day = 0, level = 0;
    std::int64_t power = 0;
    std::vector<std::string> battles;  // names of the battles against opponents of similar strength
  };
  std::vector<Visit> visits;
  int battles = 0, raids = 0;
  std::string firstShortage;  // day and level at which the best generals first lacked soldiers; empty: never

  void live() {
    for (day_ = 1; day_ <= 60 && player->base.Level < lastLevel; ++day_)
      for (const int hoursUntilNextTime : {4, 5, 3, 9}) {
        visits.push_back({.day = day_});
        for (const auto leaves = minute() + 45; minute() < leaves; wait(3)) {
          for (const auto call : EverySecond::all()) call(*player);
          claimAwards();
          develop();
          train();
          fight();
          visits.back().level = player->base.Level;
          visits.back().power = power();
          if (const int before = std::exchange(title_, player->misc.TitleId); before < title_)
            addNews(row<ConfigNobility>(title_)->Name);
        }
        wait(60 * hoursUntilNextTime);
      }
  }

private:
  int day_ = 1, title_ = 1;
  std::int32_t lastWon_ = 0;

  // --- records what each level brings

  void addNews(std::string news) {
    recordUnlockedFeatures();
    way[player->base.Level].news.push_back(std::move(news));
  }

  void recordUnlockedFeatures() {
    for (int level = int(way.size()) + 1; level <= player->base.Level; ++level) {
      auto& [day, news] = way[level];
      day = day_;
      const auto opens = [&](const auto& rows, auto levelOf, auto nameOf) {
        for (const auto& row : rows)
          if (row.*levelOf == level && std::ranges::count(news, row.*nameOf) == 0) news.push_back(row.*nameOf);
      };
      opens(table<ConfigInterfaceFunction>(), &ConfigInterfaceFunction::Level, &ConfigInterfaceFunction::Title);
      opens(table<ConfigBuilt>(), &ConfigBuilt::Level, &ConfigBuilt::Name);
      opens(table<ConfigAffairs>(), &ConfigAffairs::AffairsLevel, &ConfigAffairs::Name);
      opens(table<ConfigUnmatchedWarriors>(), &ConfigUnmatchedWarriors::OpenLevel, &ConfigUnmatchedWarriors::Name);
    }
  }

  void claimAwards() {
    if (ask<G2C_Mail_GetAll>(C2G_Mail_GetAll{})) ask<G2C_Mail_DeleteReaded>(C2G_Mail_DeleteReaded{});
    ask<G2C_Sign_Sign>(C2G_Sign_Sign{});
    ask<G2C_Title_GetAward>(C2G_Title_GetAward{});
    ask<G2C_BuildingPlayer_HarvestAll>(C2G_BuildingPlayer_HarvestAll{});
    ask<G2C_Sign_OnlineReward>(C2G_Sign_OnlineReward{player->misc.OnlineRewardInfo.ConfigId + 1});
    for (const auto& meal : table<ConfigGetEnergy>()) ask<G2C_Preference_SpiritGet>(C2G_Preference_SpiritGet{meal.Id});
    if (const auto chapter = player->misc[EFlagInt::章节宝箱可领的章节ID])
      for (const auto chest : {EFlag::Flag1, EFlag::Flag2, EFlag::Flag3})
        ask<G2C_Station_Reward>(C2G_Station_Reward{chapter, chest});

    using enum ETaskType;
    const auto claim = [&](ETaskType type, const std::vector<CLS_TaskInfo>& tasks) {
      for (const auto& task : tasks)
        if (task.State == int(ETaskState::已完成条件)) ask<G2C_Task_Get>(C2G_Task_Get{std::uint8_t(type), task.Tuid});
    };
    claim(新手任务, ask<G2C_Task_ListSprog>(C2G_Task_ListSprog{})->TaskInfo.ListTask);
    claim(每日任务, ask<G2C_Task_Daily>(C2G_Task_Daily{})->ListTask);
    for (const auto type : {主线任务, 支线任务, 势力任务, 章节任务}) ask<G2C_Task_GetAll>(C2G_Task_GetAll{std::uint8_t(type)});
    for (const auto& chest : table<ConfigDailyTaskReward>()) ask<G2C_Task_DailyDayGet>(C2G_Task_DailyDayGet{chest.Id});
    for (const auto& chest : table<ConfigWeekTaskReward>()) ask<G2C_Task_DailyWeekGet>(C2G_Task_DailyWeekGet{chest.Id});
  }

  // --- buildings, soldiers and research

  // Upgrades buildings, recruits soldiers and does research. Buildings that the current tasks require come first. Lumber yards
  // are preferred, too, because wood is scarce.
  void develop() {
    std::vector<std::int32_t> wanted;
    const auto chapter = ask<G2C_Task_ListChapter>(C2G_Task_ListChapter{});
    for (const auto& task : chapter->TaskInfo.ListTask) {
      constexpr int raising = 1;
      const auto& config = *row<ConfigChapterTask>(task.Id);
      if (task.State == int(ETaskState::未完成条件) && config.TaskAction == raising) wanted.push_back(config.TaskTargets.front());
    }
    const auto haste = [&](const Building& each) {
      const bool lumberYard = each.Type / 100 == 12 && each.Type % 10 == 3;
      return std::ranges::count(wanted, each.Type) ? 100 : lumberYard ? 2 : 0;
    };
    auto buildings = fief::buildingsOf(*player);
    std::ranges::stable_sort(buildings, {}, [&](const Building& each) { return each.Level - haste(each); });
    auto builders = row<ConfigVipPrivilege>(player->base.VipLevel)->WorkerNum -
                    std::ranges::count(buildings, true, [](const Building& each) { return each.Growth.Running; });
    for (const auto& building : buildings) {
      if (builders == 0) break;
      const auto begun = ask<G2C_BuildingPlayer_Build>(C2G_BuildingPlayer_Build{building.Place});
      if (!begun && !building.Growth.Running && haste(building) == 100) break;
      builders -= begun.has_value();
    }
    for (const auto& building : buildings) {
      if (!fief::troopTypeOf(building) || building.Level == 0) continue;
      ask<G2C_BuildingPlayer_Harvest>(C2G_BuildingPlayer_Harvest{building.Place});
      const auto& barracks = fief::configOf(building);
      const auto room = barracks.Capacity - player->owned({.Type = *fief::troopTypeOf(building)});
      ask<G2C_Recruit_Start>(C2G_Recruit_Start{building.Place, std::int32_t(std::min<std::int64_t>(barracks.Recruit, room))});
    }
    for (const auto science : {1, 2, 3, 4, 21, 22, 11, 12, 23}) ask<G2C_Science_Learn>(C2G_Science_Learn{science});
    if (player->base.Level >= 8 && !player->base.GuildUid) clans::join(*player, false);
    ask<G2C_Guild_Donate>(C2G_Guild_Donate{1});
  }

  // --- generals

  // Returns the strongest generals. If the player has the same general several times, only the strongest copy counts.
  std::vector<CLS_WarriorInfo> bestGenerals(std::size_t count = 6) {
    auto all = player->warriors;
    std::ranges::sort(all, std::greater(), &CLS_WarriorInfo::CombatPower);
    std::vector<CLS_WarriorInfo> best;
    for (const auto& general : all)
      if (best.size() < count && !std::ranges::count(best, general.ConfigId, &CLS_WarriorInfo::ConfigId)) best.push_back(general);
    return best;
  }

  // Improves the best generals. To raise their stars, uses up generals that aren't in the line-up.
  void train() {
    constexpr std::int32_t ticket = 63000101, books[]{64000101, 64000102, 64000103};
    const auto owned = [&](std::int32_t id) { return std::int32_t(player->owned({.Type = EAwardType::道具, .ConfigId = id})); };
    while (owned(ticket) > 0 && ask<G2C_Draw_Luck>(C2G_Draw_Luck{1, int(EDrawType::一次)})) {}
    for (const auto& item : std::vector(player->items))
      if (row<ConfigItem>(item.Id)->CanUse && !std::ranges::count(books, item.Id))
        ask<G2C_Item_Use>(C2G_Item_Use{item.Id, item.Count});

    const auto best = bestGenerals();
    for (const auto& general : best) {
      for (const auto book : books)
        if (owned(book) > 0)
          ask<G2C_Warrior_UpLevelNew>(C2G_Warrior_UpLevelNew{general.Id, {{.Id = book, .Count = owned(book)}}});
      std::vector<std::int64_t> spare;
      const auto fighters = bestGenerals(6 + reserves());
      for (const auto& each : player->warriors)
        if (!std::ranges::count(fighters, each.Id, &CLS_WarriorInfo::Id)) spare.push_back(each.Id);
      spare.resize(std::min(spare.size(), std::size_t(general.Satr)));
      ask<G2C_Warrior_Star>(C2G_Warrior_Star{general.Id, spare});
      ask<G2C_Warrior_Intensify>(C2G_Warrior_Intensify{general.Id});
      for (const auto& skill : general.ListSkill)
        while (ask<G2C_Warrior_Skill>(C2G_Warrior_Skill{general.Id, skill.SkillId})) {}
      dress(general.Id);
      for (const auto pill : {64000201, 64000202, 64000203, 64000204})
        if (owned(pill) > 0) ask<G2C_Warrior_Improve>(C2G_Warrior_Improve{general.Id, {.Id = pill, .Count = owned(pill)}});
    }
  }

  void dress(std::int64_t id) {
    for (const auto& piece : std::vector(player->equips)) {
      const auto& worn = std::ranges::find(player->warriors, id, &CLS_WarriorInfo::Id)->DictEquiped;
      const auto* before = worn.find(piece.EquipType);
      if (!before || before->Score < piece.Score) ask<G2C_Equip_WarriorWield>(C2G_Equip_WarriorWield{id, {piece.Id}});
    }
  }

  // --- battles; each takes two minutes

  std::size_t reserves() {
    const auto isOpen = [&](const ConfigTeamNnlocked& slot) { return slot.Level <= player->base.Level; };
    return std::size_t(std::ranges::count_if(table<ConfigTeamNnlocked>(), isOpen));
  }

  // Returns the power of the line-up, including the reserve generals.
  std::int64_t power() {
    std::int64_t sum = 0;
    for (const auto& general : bestGenerals(6 + reserves())) sum += general.CombatPower;
    return sum;
  }

  // Records a battle if the opponent has more than 80 % of the player's power.
  void remember(std::int32_t stage, std::string name) {
    if (10 * row<ConfigStage>(stage)->Battleforce > 8 * power()) visits.back().battles.push_back(std::move(name));
  }

  // Assumes that automatic play wins if the player has the recommended power.
  bool wouldWin(std::int32_t stage) { return power() >= row<ConfigStage>(stage)->Battleforce; }

  void lineUp(ETeamType purpose) {
    OrderedMap<std::int32_t, std::int64_t> slots;
    for (const auto& general : bestGenerals()) slots[int(slots.size())] = general.Id;
    ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{int(purpose), slots}});
  }

  std::optional<std::int64_t> goBattle(ETeamType purpose, std::int32_t what = 0) {
    lineUp(purpose);
    if (const auto price = ask<G2C_Pve_SupplyInfo>(C2G_Pve_SupplyInfo{int(purpose)}); price->NeedGem > 0 && firstShortage.empty())
      firstShortage = fmt::format("on day {}, at level {}", day_, player->base.Level);
    const auto begun = ask<G2C_Pve_GoBattle>(C2G_Pve_GoBattle{int(purpose), what});
    if (!begun) return {};
    wait(2);
    return begun->BattleCode;
  }

  static constexpr int victory = 1, allStars = 7;

  // Fights against bandits, in the arena, in the tower, and then in the next station of the story. If the player is too weak
  // for this station, repeats an earlier one.
  void fight() {
    const auto level = player->base.Level;
    lineUp(ETeamType::征讨匪寇);
    for (int camp = 5; camp > 0 && level >= 7; --camp) ask<G2C_Bandits_Battle>(C2G_Bandits_Battle{camp});
    if (level >= 8 && player->misc.TitleId > 1)
      if (const auto match = ask<G2C_ArenaMatch_Battle>(C2G_ArenaMatch_Battle{3}))
        if (const auto key = goBattle(ETeamType::竞技场进攻)) ask<G2C_ArenaMatch_Balance>(C2G_ArenaMatch_Balance{*key, victory});
    const auto tower = ask<G2C_Tower_Info>(C2G_Tower_Info{});
    for (const auto& floor : tower->ListTowerInfo)
      if (level >= 10 && floor.TowerState == ETowerState::已解锁 && wouldWin(row<ConfigTower>(floor.Id)->StageId) &&
          ask<G2C_Tower_Battle>(C2G_Tower_Battle{floor.Id}))
        if (const auto key = goBattle(ETeamType::武神塔)) {
          remember(row<ConfigTower>(floor.Id)->StageId, fmt::format("tower {}", floor.Id));
          ask<G2C_Tower_BattleEnd>(C2G_Tower_BattleEnd{floor.Id, *key, victory});
        }

    const auto story = ask<G2C_Station_Section>(C2G_Station_Section{});
    for (const auto section : {story->SectionId, story->SectionIdHard}) {
      const auto stations = ask<G2C_Station_Info>(C2G_Station_Info{section});
      for (const auto& [id, station] : stations->DicStation) {
        const auto& config = *row<ConfigStation>(id);
        if (station.StationState != EStationState::未通关可战斗 || !wouldWin(config.StageId) || !win(id)) continue;
        if (config.Type == 1) lastWon_ = id;
        remember(config.StageId, fmt::format("{}", id));
        return addNews(row<ConfigSection>(section)->SectionName + config.DungeonName);
      }
    }
    const auto* last = row<ConfigStation>(lastWon_);
    while (last && player->base.Spirit >= last->Cost + last->WinCost) {
      if (!ask<G2C_Station_Rush>(C2G_Station_Rush{last->Id, 1})) return void(win(last->Id));
      ++raids;
    }
  }

  bool win(std::int32_t station) {
    if (!ask<G2C_Station_Battle>(C2G_Station_Battle{station})) return false;
    const auto key = goBattle(ETeamType::剧情副本, station);
    battles += key.has_value();
    return key && ask<G2C_Station_Balance>(C2G_Station_Balance{*key, allStars, victory});
  }
};

class LordsWay : public WithWorld {
protected:
  Lord lord{world};

  LordsWay() {
    chance() = Random(7);
    lord.live();
  }
};

TEST_F(LordsWay, BringsSomethingNewAtLeastEverySecondLevel) {
  EXPECT_GE(lord.player->base.Level, lastLevel);  // can be higher, because the player plays until the end of the day
  EXPECT_EQ(lord.player->misc.TitleId, table<ConfigNobility>().back().Id);
  for (int level = 2; level <= lastLevel; ++level) {
    EXPECT_FALSE(lord.way[level].news.empty() && lord.way[level - 1].news.empty()) << "level " << level;
    EXPECT_LE(lord.way[level].day - lord.way[level - 1].day, 2) << "stuck before level " << level;
  }
}

TEST_F(LordsWay, HasEnoughSoldiersForTheBestGenerals) { EXPECT_EQ(lord.firstShortage, ""); }

TEST_F(LordsWay, HasADifficultBattleEveryDay) {
  std::map<int, std::size_t> battles;
  // Ignores the day on which the player reaches the last level.
  for (const auto& visit : lord.visits)
    if (visit.day < lord.way[lastLevel].day) battles[visit.day] += visit.battles.size();
  for (const auto& [day, count] : battles) EXPECT_GT(count, 0u) << "day " << day;
}

// Each skill level needs a row in ConfigSkillData, because the client shows its description.
TEST_F(LordsWay, SkillsStayWithinTheirLastLevel) {
  for (const auto& general : lord.player->warriors)
    for (const auto& skill : general.ListSkill)
      EXPECT_TRUE(row<ConfigSkillData>(skill.SkillId * 1000 + skill.Level)) << skill.SkillId;
}

TEST_F(LordsWay, DISABLED_PrintsEachLevel) {
  for (const auto& [level, what] : lord.way) {
    std::printf("| %d | %d |", level, what.day);
    for (const auto& news : what.news) std::printf(" %s,", news.c_str());
    std::printf("\n");
  }
  for (const auto& [day, level, power, battles] : lord.visits)
    std::printf("| %d | %d | %ld | %s |\n", day, level, long(power), fmt::format("{}", fmt::join(battles, ", ")).c_str());
  std::printf("%d battles and %d raids on stations of the story\n", lord.battles, lord.raids);
}

}  // namespace
