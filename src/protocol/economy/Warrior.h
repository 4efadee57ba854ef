#pragma once
// Generals: listing, selling and improving them.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

struct C2G_Warrior_WarriorList : EmptyMessage<2200> {};

struct G2C_Warrior_WarriorList {
  static constexpr EProtocolId ProtocolId{2201};
  std::vector<CLS_WarriorInfo> ListWarrior;
  std::vector<std::int64_t> ListInBattle;
};

// Locks a general, or unlocks a locked one. A locked general can't be sold or used up to improve another general.
struct C2G_Warrior_Lock {
  static constexpr EProtocolId ProtocolId{2202};
  std::int64_t Id{};
};

struct G2C_Warrior_Lock {
  static constexpr EProtocolId ProtocolId{2203};
  std::int64_t Id{};
};

struct C2G_Warrior_Advance {
  static constexpr EProtocolId ProtocolId{2204};
  std::int64_t Id{};
  std::vector<std::int64_t> MateriaWarriorID;  // generals that are used up to improve this general
};

struct G2C_Warrior_Advance {
  static constexpr EProtocolId ProtocolId{2205};
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Warrior_Rename {
  static constexpr EProtocolId ProtocolId{2206};
  std::int64_t Id{};
  std::string MarkName;
};

struct G2C_Warrior_Rename : EmptyMessage<2207> {};

struct C2G_Warrior_UpLevel {
  static constexpr EProtocolId ProtocolId{2208};
  std::int64_t Id{};
  std::vector<std::int64_t> ListWarrior;  // generals that are used up to improve this general
};

struct G2C_Warrior_UpLevel {
  static constexpr EProtocolId ProtocolId{2209};
  std::int64_t Id{};
  std::int32_t Level{};
  std::int32_t Exp{};
};

struct G2C_Warrior_NotifyLevelUp : EmptyMessage<2210> {};

struct C2G_Warrior_UpLevelNew {
  static constexpr EProtocolId ProtocolId{2211};
  std::int64_t Id{};
  std::vector<CLS_ItemInfo> ListItem;
};

struct G2C_Warrior_UpLevelNew {
  static constexpr EProtocolId ProtocolId{2212};
  std::int64_t Id{};
  std::int32_t Level{};
  std::int32_t Exp{};
};

struct C2G_Warrior_ImproveInfo : EmptyMessage<2213> {};

struct G2C_Warrior_ImproveInfo {
  static constexpr EProtocolId ProtocolId{2214};
  std::vector<CLS_ItemInfo> ListItem;  // items that improve generals' attributes
};

struct C2G_Warrior_Improve {
  static constexpr EProtocolId ProtocolId{2215};
  std::int64_t Id{};
  CLS_ItemInfo ItemInfo;
};

struct G2C_Warrior_Improve : EmptyMessage<2216> {};

struct C2G_Warrior_Star {
  static constexpr EProtocolId ProtocolId{2217};
  std::int64_t Id{};
  std::vector<std::int64_t> MateriaWarriorID;  // generals that are used up to improve this general
};

struct G2C_Warrior_Star : EmptyMessage<2218> {};

struct C2G_Warrior_Skill {
  static constexpr EProtocolId ProtocolId{2219};
  std::int64_t Id{};
  std::int32_t Skill{};  // the skill to improve (CLS_SkillInfo::SkillId)
};

struct G2C_Warrior_Skill : EmptyMessage<2220> {};

struct C2G_Warrior_Intensify {
  static constexpr EProtocolId ProtocolId{2221};
  std::int64_t Id{};
};

struct G2C_Warrior_Intensify : EmptyMessage<2222> {};

struct C2G_Warrior_Sell {
  static constexpr EProtocolId ProtocolId{2223};
  std::vector<std::int64_t> ListIds;
};

struct G2C_Warrior_Sell {
  static constexpr EProtocolId ProtocolId{2224};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Warrior_NewMark {
  static constexpr EProtocolId ProtocolId{2225};
  std::int64_t Id{};
};

struct G2C_Warrior_NewMark {
  static constexpr EProtocolId ProtocolId{2226};
  std::int64_t Id{};
};

struct C2G_Warrior_InBattle {
  static constexpr EProtocolId ProtocolId{8000};
  std::vector<std::int64_t> ListInBattle;
};

struct G2C_Warrior_InBattle : EmptyMessage<8001> {};
