#pragma once
// Tables of tasks. Names and descriptions are text keys. Most tables have these columns:
// - Jump: navigation link to the screen where the player can do the task
// - Skip: building site (ConfigBuildingPlayer::Id) whose menu opens on this screen; 0: none
// - GuidePlace: button that is marked in this menu; 0: none
#include <cstdint>
#include <string>
#include <vector>

#include "data/ConfigUtil.h"

struct ConfigTask {  // tasks of the main story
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

struct ConfigDailyTask {
  std::int32_t Id{};
  std::string Name, Desc;
  std::int32_t OpenLevel{};  // required level of the lord
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Jump;
  std::string Award;
  std::int32_t Skip{}, GuidePlace{};
  std::string Icon;
};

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

struct ConfigChapterTask {
  std::int32_t Id{};
  std::int32_t Ascription{};  // chapter of the task (ConfigBuilt::Id)
  std::string Name, Desc;
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Jump;
  std::string Award;
  std::int32_t Skip{}, GuidePlace{};
};

struct ConfigSprogTask {  // tasks for new players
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

struct ConfigActivity7Day {  // tasks for a new player's first seven days
  std::int32_t Id{};
  std::int32_t DayNum{};
  std::int32_t Type{};  // tab on the page of this day; tab 4 shows a discounted offer instead of tasks
  std::string Name;
  std::int32_t TaskAction{};
  std::vector<std::int32_t> TaskTargets;
  std::int32_t TaskArgs{};
  std::string Award;
  std::int32_t Price{}, DiscountPrice{};
  std::string Jump;
};

struct ConfigBuilt {  // chapters, which group the tasks in ConfigChapterTask
  std::int32_t Id{};
  std::string Name, Nam3;  // Nam3: the chapter's number as a text, such as "第一章"
  std::int32_t Level{};
  // Sprites and texts that are shown when the chapter begins (Frist...) and when it ends (Last...). Sprite "0": shows nothing.
  std::string FristPicture, FristDesc, LastPicture, LastDesc;
  std::string Award, ExpectAward;
};

// A chest that the player can open after he has earned TotalScore points with daily tasks in one day.
struct ConfigDailyTaskReward {
  std::int32_t Id{};
  std::int32_t TotalScore{};
  std::string Award;
};

// A chest that the player can open after he has earned TotalScore points with daily tasks in one week.
struct ConfigWeekTaskReward {
  std::int32_t Id{};
  std::int32_t TotalScore{};
  std::string Award;
};

// A military affair: a task on which the player sends generals for some time.
struct ConfigAffairs {
  std::int32_t Id{};
  std::int32_t Type{};  // 1 daily, 2 weekly
  std::int32_t AffairsLevel{}, Quality{};
  std::string Name, Desc, Icon, BigIcon;
  std::int32_t NumNeed{};          // required number of generals
  std::int32_t Time{}, MinTime{};  // normal and minimum duration in seconds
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
