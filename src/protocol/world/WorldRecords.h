#pragma once
// Records about battles between players, and positions on maps. Messages in several files use them.
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

enum class EBattleType { 城池攻打 = 0, 郡城战斗 = 1, 演武厅练习 = 11, 演武厅天梯 = 12, 王城争夺 = 21 };

struct CLS_BattlePlayer {
  std::int64_t Puid{};
  std::string Name;
  std::string GuildName;
  bool IsReady{};
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictWarrior;  // keyed by position in the line-up
};

struct CLS_BattleInfo {
  std::int32_t BattleUid{};
  EBattleType BattleType{};
  bool IsReadyAll{};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  CLS_BattlePlayer BattlePlayerAtt;
  CLS_BattlePlayer BattlePlayerDef;
};

struct CLS_Vector2 {
  float X{};
  float Y{};  // z coordinate in the scene; the height isn't sent
};
