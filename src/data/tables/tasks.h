#pragma once
// Tasks, chapters of tasks, and military affairs. Columns: see content/tables.
#include <cstdint>
#include <string>
#include <vector>

#include "data/ConfigUtil.h"

// A task of the main story.
struct ConfigTask {
  std::int32_t Id{};
  std::string Name, Desc;
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Jump;
  std::string Award;
  std::int32_t Skip{}, GuidePlace{};
  std::string Icon;
};

// A daily task.
struct ConfigDailyTask {
  std::int32_t Id{};
  std::string Name, Desc;
  std::int32_t OpenLevel{};
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Jump;
  std::string Award;
  std::int32_t Skip{}, GuidePlace{};
  std::string Icon;
};

// A task for members of a clan.
struct ConfigGuildTask {
  std::int32_t Id{};
  std::string Name, Desc;
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Jump;
  std::string Award;
  std::int32_t Skip{}, GuidePlace{};
  std::string Model, ModelName, Icon;
};

// A side task.
struct ConfigBranchTask {
  std::int32_t Id{};
  std::string Name, Desc;
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Jump;
  std::string Award;
  std::int32_t Skip{}, GuidePlace{};
  std::string Icon;
};

// A task of a chapter (ConfigBuilt).
struct ConfigChapterTask {
  std::int32_t Id{};
  std::int32_t Ascription{};
  std::string Name, Desc;
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Jump;
  std::string Award;
  std::int32_t Skip{}, GuidePlace{};
};

// A task for new players. They do the tasks in the order of the ids.
struct ConfigSprogTask {
  std::int32_t Id{};
  std::int32_t Ascription{};
  std::string Name, Desc;
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Jump;
  std::string Award;
  std::int32_t Skip{}, GuidePlace{};
  std::int32_t GiveUp{};
};

// A task or an offer for one of a new lord's first seven days.
struct ConfigActivity7Day {
  std::int32_t Id{};
  std::int32_t DayNum{};
  std::int32_t Type{};
  std::string Name;
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Award;
  std::int32_t Price{}, DiscountPrice{};
  std::string Jump;
};

// A chapter of tasks (ConfigChapterTask).
struct ConfigBuilt {
  std::int32_t Id{};
  std::string Name, Nam3;
  std::int32_t Level{};
  std::string FristPicture = "0", FristDesc, LastPicture = "0", LastDesc;
  std::string Award, ExpectAward;
};

// A chest that the player can open when he has earned `TotalScore` activity points in a day.
struct ConfigDailyTaskReward {
  std::int32_t Id{};
  std::int32_t TotalScore{};
  std::string Award;
};

// A chest that the player can open when he has earned `TotalScore` activity points in a week.
struct ConfigWeekTaskReward {
  std::int32_t Id{};
  std::int32_t TotalScore{};
  std::string Award;
};

// A military affair: a task on which the player sends generals for some time.
struct ConfigAffairs {
  std::int32_t Id{};
  std::int32_t Type{};
  std::int32_t AffairsLevel{}, Quality{};
  std::string Name, Desc, Icon, BigIcon;
  std::int32_t NumNeed{};
  std::int32_t Time{}, MinTime{};
  std::int32_t WarriorExp{};
  std::string AwardShow;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigTask> mConfigTaskData;
inline constinit const DataConfigDictionary<ConfigDailyTask> mConfigDailyTaskData;
inline constinit const DataConfigDictionary<ConfigGuildTask> mConfigGuildTaskData;
inline constinit const DataConfigDictionary<ConfigBranchTask> mConfigBranchTaskData;
inline constinit const DataConfigDictionary<ConfigChapterTask> mConfigChapterTaskData;
inline constinit const DataConfigDictionary<ConfigSprogTask> mConfigSprogTaskData;
inline constinit const DataConfigDictionary<ConfigActivity7Day> mConfigActivity7DayData;
inline constinit const DataConfigDictionary<ConfigBuilt> mConfigBuiltData;
inline constinit const DataConfigDictionary<ConfigDailyTaskReward> mConfigDailyTaskRewardData;
inline constinit const DataConfigDictionary<ConfigWeekTaskReward> mConfigWeekTaskRewardData;
inline constinit const DataConfigDictionary<ConfigAffairs> mConfigAffairsData;

}  // namespace ConfigUtil
