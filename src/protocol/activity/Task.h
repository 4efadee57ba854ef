#pragma once
// Tasks of all types, chapters of tasks, and the activity points that the player gets for daily tasks.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

enum class ETaskType {
  主线任务 = 1,  // main story tasks
  每日任务 = 2,  // daily tasks
  势力任务 = 3,  // clan tasks
  支线任务 = 4,  // side story tasks
  章节任务 = 5,  // chapter tasks
  七日任务 = 6,  // tasks for a new player's first seven days
  新手任务 = 7,  // beginners' tasks
};

enum class ETaskState { 未激活 = 0, 等级不够 = 1, 未完成条件 = 2, 已完成条件 = 3, 已领取奖励 = 4 };

struct CLS_TaskInfo {
  std::int64_t Tuid{};
  std::int32_t Id{};
  std::uint8_t State{};  // ETaskState
  std::int64_t Schedule{};
  std::int64_t ScheduleMax{};
  ETaskType TaskType{};
};

struct CLS_ChapterTaskInfo {
  std::int32_t Id{};
  std::uint8_t State{};  // ETaskState
  std::vector<CLS_TaskInfo> ListTask;
};

struct CLS_DailyActivityInfo {
  std::int32_t ActivityDay{};
  std::int32_t ActivityWeek{};
  std::vector<std::int32_t> ListDayGet;   // daily award boxes that the player has claimed (ConfigDailyTaskReward::Id)
  std::vector<std::int32_t> ListWeekGet;  // weekly award boxes that the player has claimed (ConfigWeekTaskReward::Id)
};

struct C2G_Task_List {
  static constexpr EProtocolId ProtocolId{4100};
  std::uint8_t TaskType{};  // ETaskType
};

struct G2C_Task_List {
  static constexpr EProtocolId ProtocolId{4101};
  std::uint8_t TaskType{};  // ETaskType
  std::vector<CLS_TaskInfo> ListTask;
};

struct C2G_Task_ListChapter : EmptyMessage<4102> {};

struct G2C_Task_ListChapter {
  static constexpr EProtocolId ProtocolId{4103};
  CLS_ChapterTaskInfo TaskInfo;
};

struct C2G_Task_ListSprog : EmptyMessage<4104> {};

struct G2C_Task_ListSprog {
  static constexpr EProtocolId ProtocolId{4105};
  CLS_ChapterTaskInfo TaskInfo;
};

struct C2G_Task_Get {
  static constexpr EProtocolId ProtocolId{4106};
  std::uint8_t TaskType{};  // ETaskType
  std::int64_t Tuid{};
};

struct G2C_Task_Get {
  static constexpr EProtocolId ProtocolId{4107};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Task_GetAll {
  static constexpr EProtocolId ProtocolId{4108};
  std::uint8_t TaskType{};  // ETaskType
};

struct G2C_Task_GetAll {
  static constexpr EProtocolId ProtocolId{4109};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Task_Daily : EmptyMessage<4111> {};

struct G2C_Task_Daily {
  static constexpr EProtocolId ProtocolId{4112};
  std::vector<CLS_TaskInfo> ListTask;
  CLS_DailyActivityInfo DailyActivityInfo;
};

struct C2G_Task_DailyDayGet {
  static constexpr EProtocolId ProtocolId{4113};
  std::int32_t ConfigId{};
};

struct G2C_Task_DailyDayGet {
  static constexpr EProtocolId ProtocolId{4114};
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_DailyActivityInfo DailyActivityInfo;
};

struct C2G_Task_DailyWeekGet {
  static constexpr EProtocolId ProtocolId{4115};
  std::int32_t ConfigId{};
};

struct G2C_Task_DailyWeekGet {
  static constexpr EProtocolId ProtocolId{4116};
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_DailyActivityInfo DailyActivityInfo;
};
