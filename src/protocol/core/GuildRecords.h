/*
 * Defines the clan record and its enumerations. No type here has a ProtocolId, so they can only
 * travel inside other messages.
 */
#pragma once
// Structs and enumerations for clans. Several protocol headers use them.
#include "protocol/core/MapRecords.h"

enum class EGuildJoinMode { 自由加入 = 0, 审核加入 = 1 };

// The values jump from 1 to 99, so they can't serve as dense indexes.
enum class EGuildOffice { 平民 = 0, 成员 = 1, 太守 = 99, 诸侯 = 100 };

struct CLS_GuildInfoDetails {
  std::int64_t Uid{};
  std::string Name;
  std::string LeaderName;
  std::int32_t StateId{};
  std::int32_t Level{};
  std::int32_t Exp{};
  std::int32_t CombatPower{};
  std::int64_t Fund{};
  std::int64_t Gold{};
  // An enum class doesn't convert implicitly, so cast before comparing this number with an
  // enumerator.
  std::uint8_t JoinMode{};  // EGuildJoinMode
  CLS_CountInfo CountMember;
  std::int32_t CapitalCity{};
  std::int32_t CountCity{};
  std::string Manifesto;
  std::string Notice;
  std::string GoddessName;
  std::int32_t GoddessCity{};
};
