// The player's tasks: calculates his progress, and gives him the award of a completed task when he claims it.
#include "data/tables/tasks.h"

#include <algorithm>
#include <set>

#include "answers.h"
#include "awards.h"
#include "data/tables/functions.h"
#include "data/tables/lord.h"
#include "deeds.h"
#include "events.h"
#include "fief.h"
#include "generals.h"
#include "news.h"
#include "protocol/activity/Acitvity.h"
#include "protocol/core/Info.h"
#include "protocol/core/Title.h"
#include "protocol/core/player_flags.h"
#include "spoils.h"
#include "tables.h"

namespace {

struct DeedCount {
  Deed What{};
  std::int32_t Target{};
  std::int64_t Ever{}, Today{};
};

struct Deeds {
  std::vector<DeedCount> All;
  std::int64_t Day{};
  OrderedMap<std::int32_t, std::vector<std::int32_t>> Rewarded;  // ids of tasks with a claimed reward, keyed by ETaskType
  CLS_DailyActivityInfo Activity;
};

// Returns the counters for the player's tasks. If a new day or week has begun, first resets the counters of the day or week.
Deeds& deedsOf(Player& player) {
  auto& deeds = player.of<Deeds>();
  const auto today = DateTime::Now().Ticks / ticksPerDay, before = std::exchange(deeds.Day, today);
  if (before == today) return deeds;
  for (auto& deed : deeds.All) deed.Today = 0;
  deeds.Rewarded[int(ETaskType::每日任务)].clear();
  player.misc.TitleFlag = false;
  auto& activity = deeds.Activity;
  postUnopened(player, "日常任务", activity.ActivityDay, activity.ListDayGet, &ConfigDailyTaskReward::TotalScore);
  activity.ActivityDay = 0;
  activity.ListDayGet.clear();
  if (before / 7 != today / 7) {  // a new week has begun; weeks begin on Monday
    postUnopened(player, "每周日常任务", activity.ActivityWeek, activity.ListWeekGet, &ConfigWeekTaskReward::TotalScore);
    activity = {};
  }
  return deeds;
}

// A task from one of the tables in data/tables/tasks.h.
struct Task {
  ETaskType Type{};
  std::int32_t Id{}, Action{}, Needed{};
  std::vector<std::int32_t> Targets;
  std::string Award;
};

template <class Row>
Task taskOf(ETaskType type, const Row& row) {
  return {type, row.Id, row.TaskAction, row.TaskArgs, row.TaskTargets, row.Award};
}

template <class Row, class Condition>
std::vector<Task> tasksOf(ETaskType type, Condition counts) {
  std::vector<Task> tasks;
  for (const auto& row : table<Row>())
    if (counts(row)) tasks.push_back(taskOf(type, row));
  return tasks;
}

struct Chapter {
  std::int32_t Id{};
  bool Over{};  // true if the player has completed this chapter, and no other chapter is open
};

// Returns the chapter that the player must complete for his next title. If there is no such chapter, or his level is too low for
// it, returns the last completed chapter.
Chapter chapterOf(const Player& player) {
  const auto *own = levelRow<ConfigNobility>(player.misc.TitleId), *next = row<ConfigNobility>(player.misc.TitleId + 1);
  const auto* chapter = next ? row<ConfigBuilt>(next->OpenChapter) : nullptr;
  if (chapter && player.base.Level >= chapter->Level) return {chapter->Id};
  return {own ? own->OpenChapter : 0, true};
}

// Returns 1 on the day when the lord was created, 2 on the next day, and so on.
std::int32_t dayOf(const Player& player) {
  return std::int32_t((DateTime::Now().Date() - DateTime(player.misc.TickTimeRegister).Date()).TotalDays()) + 1;
}

std::vector<Task> tasks(Player& player, ETaskType type) {
  const auto always = [](const auto&) { return true; };
  const auto canBeReached = [&](const auto& row) {
    const auto& links = table<ConfigInterfaceFunction>();
    const auto link = std::ranges::find(links, row.Jump, &ConfigInterfaceFunction::Id);
    return link == links.end() || link->Level <= player.base.Level;
  };
  switch (type) {
    case ETaskType::主线任务: return tasksOf<ConfigTask>(type, canBeReached);
    case ETaskType::支线任务: return tasksOf<ConfigBranchTask>(type, canBeReached);
    case ETaskType::每日任务:
      return tasksOf<ConfigDailyTask>(type, [&](const auto& row) { return row.OpenLevel <= player.base.Level; });
    case ETaskType::章节任务:
      return tasksOf<ConfigChapterTask>(type, [&](const auto& row) { return row.Ascription == chapterOf(player).Id; });
    case ETaskType::势力任务: return tasksOf<ConfigGuildTask>(type, [&](const auto&) { return player.base.GuildUid != 0; });
    case ETaskType::新手任务: return tasksOf<ConfigSprogTask>(type, always);
    case ETaskType::七日任务:
      return tasksOf<ConfigActivity7Day>(type, [&](const auto& row) { return row.DayNum <= dayOf(player); });
    default: return {};
  }
}

std::int64_t progressOf(Player& player, const Task& task) {
  const bool daily = task.Type == ETaskType::每日任务;
  const auto highest = [](const auto& all, auto value) {
    std::int64_t most = 0;
    for (const auto& each : all) most = std::max<std::int64_t>(most, value(each));
    return most;
  };
  switch (task.Action) {
    case int(Deed::BuildingRaised):
      if (daily) break;
      return highest(task.Targets, [&](auto type) { return fief::levelOf(player, EBuildingType(type)); });
    case 4: return highest(player.warriors, [](const auto& general) { return general.Level; });
    case 8: return highest(player.warriors, [](const auto& general) { return general.DictEquiped.size(); });
    case 9: return player.base.GuildUid != 0;
    case 10: return std::int64_t(player.warriors.size());
    case 16: return player.base.Level;
    case 17: return dayOf(player);
    default: break;
  }
  std::int64_t count = 0;
  for (const auto& deed : deedsOf(player).All)
    if (int(deed.What) == task.Action && (task.Targets.empty() || std::ranges::count(task.Targets, deed.Target)))
      count += daily ? deed.Today : deed.Ever;
  return count;
}

CLS_TaskInfo describe(Player& player, const Task& task) {
  const auto progress = std::min<std::int64_t>(progressOf(player, task), task.Needed);
  const bool rewarded = std::ranges::count(deedsOf(player).Rewarded[int(task.Type)], task.Id);
  const auto state = rewarded                  ? ETaskState::已领取奖励
                     : progress == task.Needed ? ETaskState::已完成条件
                                               : ETaskState::未完成条件;
  return {.Tuid = int(task.Type) * 100'000 + task.Id,
          .Id = task.Id,
          .State = std::uint8_t(state),
          .Schedule = progress,
          .ScheduleMax = task.Needed,
          .TaskType = task.Type};
}

// Returns the tasks of a type. Main, branch and clan tasks form series with growing requirements. Of each series, returns only
// the first task whose reward the player hasn't claimed.
std::vector<CLS_TaskInfo> list(Player& player, ETaskType type) {
  std::vector<CLS_TaskInfo> all;
  std::set<std::pair<std::int32_t, std::vector<std::int32_t>>> begun;
  const bool inSteps = type == ETaskType::主线任务 || type == ETaskType::支线任务 || type == ETaskType::势力任务;
  for (const auto& task : tasks(player, type)) {
    const auto info = describe(player, task);
    const bool done = info.State == int(ETaskState::已领取奖励);
    if (inSteps && (done || !begun.emplace(task.Action, task.Targets).second)) continue;
    all.push_back(info);
  }
  return all;
}

// Returns a chapter with its tasks. When all tasks are completed, the player can claim the chapter's own reward.
CLS_ChapterTaskInfo chapter(Player& player, ETaskType type, std::int32_t id) {
  auto all = list(player, type);
  const auto last = std::ranges::min_element(all, {}, &CLS_TaskInfo::State);
  return {id, last == all.end() ? std::uint8_t() : std::min(last->State, std::uint8_t(ETaskState::已完成条件)), all};
}

CLS_ChapterTaskInfo chapterNow(Player& player) {
  const auto [id, isOver] = chapterOf(player);
  auto now = chapter(player, ETaskType::章节任务, id);
  if (isOver) now.State = std::uint8_t(ETaskState::已领取奖励);
  return now;
}

std::vector<CLS_AwardItem> claim(Player& player, const Task& task) {
  deedsOf(player).Rewarded[int(task.Type)].push_back(task.Id);
  return player.give(task.Award);
}

// Ends the current chapter: raises the lord's title and gives him the chapter's awards.
std::vector<CLS_AwardItem> endChapter(Player& player) {
  const auto& chapter = known<ConfigBuilt>(chapterOf(player).Id);
  player.tell(G2C_Info_NotifyTitle{++player.misc.TitleId});
  congratulate(player, "晋升为" + known<ConfigNobility>(player.misc.TitleId).Name);
  for (auto& general : player.warriors) generals::refresh(player, general);
  return player.give(chapter.Award + "|" + chapter.ExpectAward);
}

template <class Reply, class Row>
Reply openBox(Player& player, std::int32_t id, std::int32_t points, std::vector<std::int32_t>& opened) {
  const auto& box = known<Row>(id);
  if (points < box.TotalScore) refuse(EProtocolResult::每日任务尚未完成);
  if (std::ranges::count(opened, id)) refuse(EProtocolResult::每日任务奖励已领取);
  auto awards = player.give(box.Award);
  opened.push_back(id);
  return {.ConfigId = id, .ListAward = std::move(awards), .DailyActivityInfo = deedsOf(player).Activity};
}

// Updates the flags that tell the client whether the player can claim task awards.
const EverySecond taskMarks([](Player& player) {
  using enum EFlagBool;
  const auto claimable = [&](ETaskType type) {
    return std::ranges::count(list(player, type), std::uint8_t(ETaskState::已完成条件), &CLS_TaskInfo::State) > 0;
  };
  const auto waits = [](const auto& boxes, std::int32_t points, const std::vector<std::int32_t>& opened) {
    return std::ranges::any_of(boxes,
                               [&](const auto& box) { return points >= box.TotalScore && !std::ranges::count(opened, box.Id); });
  };
  const auto& activity = deedsOf(player).Activity;
  player.misc.set(章节任务可领, claimable(ETaskType::章节任务) || chapterNow(player).State == int(ETaskState::已完成条件));
  player.misc.set(日常任务可领, claimable(ETaskType::每日任务));
  player.misc.set(日常任务活跃奖励可领, waits(table<ConfigDailyTaskReward>(), activity.ActivityDay, activity.ListDayGet) ||
                                            waits(table<ConfigWeekTaskReward>(), activity.ActivityWeek, activity.ListWeekGet));
});

const Answers taskRules{
    answer([](Player& player, const C2G_Task_List& request) {
      return G2C_Task_List{request.TaskType, list(player, ETaskType(request.TaskType))};
    }),
    answer([](Player& player, const C2G_Task_ListChapter&) { return G2C_Task_ListChapter{chapterNow(player)}; }),
    answer([](Player& player, const C2G_Task_ListSprog&) { return G2C_Task_ListSprog{chapter(player, ETaskType::新手任务, 1)}; }),
    answer([](Player& player, const C2G_Task_Daily&) {
      return G2C_Task_Daily{list(player, ETaskType::每日任务), deedsOf(player).Activity};
    }),

    answer([](Player& player, const C2G_Task_Get& request) {
      for (const auto& task : tasks(player, ETaskType(request.TaskType))) {
        const auto info = describe(player, task);
        if (info.Tuid != request.Tuid) continue;
        if (info.State == int(ETaskState::未完成条件)) refuse(EProtocolResult::任务尚未完成);
        if (info.State == int(ETaskState::已领取奖励)) refuse(EProtocolResult::任务奖励已领取);
        return G2C_Task_Get{claim(player, task)};
      }
      refuse(EProtocolResult::ID错误);
    }),
    answer([](Player& player, const C2G_Task_GetAll& request) {
      G2C_Task_GetAll reply;
      const auto type = ETaskType(request.TaskType);
      if (type == ETaskType::章节任务 && chapterNow(player).State != int(ETaskState::已完成条件))
        refuse(EProtocolResult::任务尚未完成);
      const auto claimed = tasks(player, type);
      // Called before claim(), because the client must receive a new title before a new level.
      if (type == ETaskType::章节任务) reply.ListAward = endChapter(player);
      for (const auto& task : claimed)
        if (describe(player, task).State == int(ETaskState::已完成条件)) addAwards(reply.ListAward, claim(player, task));
      return reply;  // can be empty: one button sends requests for main and branch tasks, even if only one kind has awards
    }),

    // The tasks of the player's first week. Rows of ConfigActivity7Day with a DiscountPrice are offers, not tasks: the player
    // buys their award with ingots.
    answer([](Player& player, const C2G_Acitvity_7Day&) { return G2C_Acitvity_7Day{list(player, ETaskType::七日任务)}; }),
    answer([](Player& player, const C2G_Acitvity_7DayGet& request) {
      const auto* config = row<ConfigActivity7Day>(request.confID);
      if (!config || config->DayNum > dayOf(player)) refuse(EProtocolResult::配置ID错误);
      const auto task = taskOf(ETaskType::七日任务, *config);
      const auto state = ETaskState(describe(player, task).State);
      if (state == ETaskState::已领取奖励) refuse(EProtocolResult::任务奖励已领取);
      if (state != ETaskState::已完成条件 && !config->DiscountPrice) refuse(EProtocolResult::任务尚未完成);
      // The player doesn't pay for an offer that designers have removed.
      if (!existing(goods(config->Award)).empty()) player.pay({{.Type = EAwardType::元宝, .Count = config->DiscountPrice}});
      return G2C_Acitvity_7DayGet{claim(player, task)};
    }),

    answer([](Player& player, const C2G_Title_GetAward&) {  // claims the daily salary of the player's title
      deedsOf(player);
      const auto* title = levelRow<ConfigNobility>(player.misc.TitleId);
      if (!title || std::exchange(player.misc.TitleFlag, true)) refuse(EProtocolResult::您没有可以领取的奖励);
      return G2C_Title_GetAward{player.give(title->DailyReward)};
    }),

    answer([](Player& player, const C2G_Task_DailyDayGet& request) {
      auto& activity = deedsOf(player).Activity;
      return openBox<G2C_Task_DailyDayGet, ConfigDailyTaskReward>(player, request.ConfigId, activity.ActivityDay,
                                                                  activity.ListDayGet);
    }),
    answer([](Player& player, const C2G_Task_DailyWeekGet& request) {
      auto& activity = deedsOf(player).Activity;
      return openBox<G2C_Task_DailyWeekGet, ConfigWeekTaskReward>(player, request.ConfigId, activity.ActivityWeek,
                                                                  activity.ListWeekGet);
    }),
};

}  // namespace

std::string nextTask(Player& player) {
  const auto now = chapterNow(player);
  if (now.State == int(ETaskState::已领取奖励)) return {};
  if (now.State == int(ETaskState::已完成条件)) return "本章奖励可领取";
  for (const auto state : {ETaskState::已完成条件, ETaskState::未完成条件})
    for (const auto& task : now.ListTask)
      if (task.State == int(state))
        return known<ConfigChapterTask>(task.Id).Name + (state == ETaskState::已完成条件 ? "，奖励可领取" : "");
  return {};
}

void did(Player& player, Deed deed, std::int64_t count, std::int32_t target) {
  auto& all = deedsOf(player).All;
  auto at = std::ranges::find_if(all, [&](const DeedCount& each) { return each.What == deed && each.Target == target; });
  if (at == all.end()) at = all.insert(at, {.What = deed, .Target = target});
  at->Ever += count;
  at->Today += count;
}

bool events::hasWeekAward(Player& player) {
  // After the player's first week, the client no longer shows the tasks of that week.
  if (DateTime::Now().Ticks - player.misc.TickTimeRegister >= 7 * ticksPerDay) return false;
  return std::ranges::count(list(player, ETaskType::七日任务), std::uint8_t(ETaskState::已完成条件), &CLS_TaskInfo::State) > 0;
}

void addActivity(Player& player, std::int32_t points) {
  auto& activity = deedsOf(player).Activity;
  activity.ActivityDay += points;
  activity.ActivityWeek += points;
}

void achieve(Player& player, ETaskType type, std::int32_t id) {
  for (const auto& task : tasks(player, type))
    if (id == 0 || task.Id == id) did(player, Deed(task.Action), task.Needed, task.Targets.empty() ? 0 : task.Targets.front());
}
