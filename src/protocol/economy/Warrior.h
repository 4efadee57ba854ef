#pragma once
// Generals: the roster and everything that develops a general.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

struct C2G_Warrior_WarriorList {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_WARRIORLIST;
};

struct G2C_Warrior_WarriorList {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_WARRIORLIST;
  std::vector<CLS_WarriorInfo> ListWarrior;
  std::vector<std::int64_t> ListInBattle;
};

// Locks an open general, opens a locked one.
struct C2G_Warrior_Lock {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_LOCK;
  std::int64_t Id{};
};

struct G2C_Warrior_Lock {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_LOCK;
  std::int64_t Id{};
};

struct C2G_Warrior_Advance {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_ADVANCE;
  std::int64_t Id{};
  std::vector<std::int64_t> MateriaWarriorID;  // generals that are used up
};

struct G2C_Warrior_Advance {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_ADVANCE;
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Warrior_Rename {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_RENAME;
  std::int64_t Id{};
  std::string MarkName;
};

struct G2C_Warrior_Rename {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_RENAME;
};

struct C2G_Warrior_UpLevel {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_UPLEVEL;
  std::int64_t Id{};
  std::vector<std::int64_t> ListWarrior;  // generals that are used up
};

struct G2C_Warrior_UpLevel {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_UPLEVEL;
  std::int64_t Id{};
  std::int32_t Level{};
  std::int32_t Exp{};
};

struct G2C_Warrior_NotifyLevelUp {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_NOTIFYLEVELUP;
};

struct C2G_Warrior_UpLevelNew {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_UPLEVELNEW;
  std::int64_t Id{};
  std::vector<CLS_ItemInfo> ListItem;
};

struct G2C_Warrior_UpLevelNew {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_UPLEVELNEW;
  std::int64_t Id{};
  std::int32_t Level{};
  std::int32_t Exp{};
};

struct C2G_Warrior_ImproveInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_IMPROVEINFO;
};

struct G2C_Warrior_ImproveInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_IMPROVEINFO;
  std::vector<CLS_ItemInfo> ListItem;  // items that train attributes
};

struct C2G_Warrior_Improve {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_IMPROVE;
  std::int64_t Id{};
  CLS_ItemInfo ItemInfo;
};

struct G2C_Warrior_Improve {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_IMPROVE;
};

struct C2G_Warrior_Star {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_STAR;
  std::int64_t Id{};
  std::vector<std::int64_t> MateriaWarriorID;  // generals that are used up
};

struct G2C_Warrior_Star {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_STAR;
};

struct C2G_Warrior_Skill {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_SKILL;
  std::int64_t Id{};
  std::int32_t Skill{};  // SkillId
};

struct G2C_Warrior_Skill {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_SKILL;
};

struct C2G_Warrior_Intensify {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_INTENSIFY;
  std::int64_t Id{};
};

struct G2C_Warrior_Intensify {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_INTENSIFY;
};

struct C2G_Warrior_Sell {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_SELL;
  std::vector<std::int64_t> ListIds;
};

struct G2C_Warrior_Sell {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_SELL;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Warrior_NewMark {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_NEWMARK;
  std::int64_t Id{};
};

struct G2C_Warrior_NewMark {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_NEWMARK;
  std::int64_t Id{};
};

struct C2G_Warrior_InBattle {
  static constexpr auto ProtocolId = EProtocolId::C2G_WARRIOR_INBATTLE;
  std::vector<std::int64_t> ListInBattle;
};

struct G2C_Warrior_InBattle {
  static constexpr auto ProtocolId = EProtocolId::G2C_WARRIOR_INBATTLE;
};
