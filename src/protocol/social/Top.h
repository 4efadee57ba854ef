#pragma once
// The server's rankings. The client caches lists and details until TopVersion changes.
#include "protocol/core/PlayerRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

enum class ETopType {
  玩家等级 = 1,       // lords by level
  玩家战力 = 2,       // lords by combat power
  武将战力 = 11,      // generals by combat power
  装备武将武器 = 21,  // weapons of generals
  装备武将衣服 = 22,  // armour of generals
  装备武将头盔 = 23,  // helmets of generals
  装备武将鞋子 = 24,  // boots of generals
  势力战力 = 31,      // clans by combat power
};

struct CLS_TopData {
  std::int64_t Uid{};      // id of the ranked player, general, piece of equipment or clan
  std::int64_t Puid{};     // owner's player id
  std::string PlayerName;  // player's name; in rankings of clans, the clan's name
  std::int64_t Score{};
  std::string Others;  // players: "portrait|title"; generals and equipment: table row; clans: "leader|cities"
};

struct C2G_Top_TopVersion : EmptyMessage<4000> {};

struct G2C_Top_TopVersion {
  static constexpr EProtocolId ProtocolId{4001};
  std::int64_t TopVersion{};
};

struct C2G_Top_Toplist {
  static constexpr EProtocolId ProtocolId{4002};
  ETopType TopType{};
};

struct G2C_Top_Toplist {
  static constexpr EProtocolId ProtocolId{4003};
  std::int64_t TopVersion{};
  ETopType TopType{};
  std::vector<CLS_TopData> ListTopData;  // best rank first
};

struct C2G_Top_InfoPlayer {
  static constexpr EProtocolId ProtocolId{4004};
  std::int64_t Uid{};
};

struct G2C_Top_InfoPlayer {
  static constexpr EProtocolId ProtocolId{4005};
  CLS_PlayerData InfoPlayer;
};

struct C2G_Top_InfoWarrior {
  static constexpr EProtocolId ProtocolId{4006};
  std::int64_t Uid{};  // the Uid from CLS_TopData
};

struct G2C_Top_InfoWarrior {
  static constexpr EProtocolId ProtocolId{4007};
  CLS_WarriorInfo InfoWarrior;
};

struct C2G_Top_InfoEquip {
  static constexpr EProtocolId ProtocolId{4008};
  std::int64_t Uid{};  // the Uid from CLS_TopData
};

struct G2C_Top_InfoEquip {
  static constexpr EProtocolId ProtocolId{4009};
  CLS_EquipInfo InfoEquip;
};
