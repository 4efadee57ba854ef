#pragma once
// Rankings of players, generals, equipment and clans. The client caches them until the server changes TopVersion.
#include "protocol/core/PlayerRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

enum class ETopType {
  玩家等级 = 1,       // players by level
  玩家战力 = 2,       // players by combat power
  武将战力 = 11,      // generals by combat power
  装备武将武器 = 21,  // weapons by power
  装备武将衣服 = 22,  // armour by power
  装备武将头盔 = 23,  // helmets by power
  装备武将鞋子 = 24,  // boots by power
  势力战力 = 31,      // clans by combat power
};

struct CLS_TopData {
  std::int64_t Uid{};      // id of the ranked player, general, piece of equipment or clan
  std::int64_t Puid{};     // player id of the ranked player, of the owner (generals, equipment) or of the leader (clans)
  std::string PlayerName;  // name of the ranked player, of the owner (generals, equipment) or of the clan
  std::int64_t Score{};
  std::string Others;  // players: "HeadIndex|TitleId"; generals and equipment: ConfigId; clans: "leader's name|number of cities"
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
  std::int64_t Uid{};  // the general's id (CLS_TopData::Uid)
};

struct G2C_Top_InfoWarrior {
  static constexpr EProtocolId ProtocolId{4007};
  CLS_WarriorInfo InfoWarrior;
};

struct C2G_Top_InfoEquip {
  static constexpr EProtocolId ProtocolId{4008};
  std::int64_t Uid{};  // id of the piece of equipment (CLS_TopData::Uid)
};

struct G2C_Top_InfoEquip {
  static constexpr EProtocolId ProtocolId{4009};
  CLS_EquipInfo InfoEquip;
};
