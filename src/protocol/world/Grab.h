#pragma once
// Resource points on the world map. Players conquer them from each other and hold them for a limited time.
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

struct CLS_Grab_ArmyInfo {
  std::int32_t Id{};
  std::int64_t PalyerId{};  // player who holds the point; below 1: nobody
  std::string Name;
  std::string GuildName;
  OrderedMap<std::int32_t, std::int64_t> DictWarrior;  // general ids, keyed by slot
  DateTime BeginTime;
  DateTime EndTime;
};

struct C2G_Grab_List {
  static constexpr EProtocolId ProtocolId{8600};
  std::int32_t StateId{};
  std::int32_t Type{};  // type of resource, from 1 to 4
};

struct G2C_Grab_List {
  static constexpr EProtocolId ProtocolId{8601};
  std::int32_t Buy{};    // number of attempts bought
  std::int32_t Total{};  // attempts left
  std::vector<CLS_Grab_ArmyInfo> ListItem;
};

struct C2G_Grab_Battle {
  static constexpr EProtocolId ProtocolId{8602};
  std::int32_t Id{};
};

struct G2C_Grab_Battle {
  static constexpr EProtocolId ProtocolId{8603};
  std::vector<CLS_WarriorInfo> ListWarriorOther;
};

struct C2G_Grab_Fight {
  static constexpr EProtocolId ProtocolId{8604};
  std::int64_t BattleUid{};  // the BattleCode from G2C_Pve_GoBattle
  bool BattleResult{};
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpAtt;  // number of soldiers lost, keyed by general id
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpDef;
};

struct G2C_Grab_Fight {
  static constexpr EProtocolId ProtocolId{8605};
  bool bSuccess{};  // the player has conquered the point
};

struct C2G_Grab_Info {
  static constexpr EProtocolId ProtocolId{8606};
  std::int32_t Id{};
};

struct G2C_Grab_Info {
  static constexpr EProtocolId ProtocolId{8607};
  std::int32_t Id{};
  std::int64_t PalyerId{};
  std::string Name;
  std::string GuildName;
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictWarrior;  // generals, keyed by slot
  DateTime EndTime;
};

struct C2G_Grab_GiveUp {
  static constexpr EProtocolId ProtocolId{8608};
  std::int32_t Id{};
};

struct G2C_Grab_GiveUp {
  static constexpr EProtocolId ProtocolId{8609};
  std::int32_t Id{};
};

struct C2G_Grab_Mine : Bare<8610> {};

struct G2C_Grab_Mine {
  static constexpr EProtocolId ProtocolId{8611};
  std::vector<CLS_Grab_ArmyInfo> ListItem;
};

struct C2G_Grab_Buy : Bare<8612> {};

struct G2C_Grab_Buy {
  static constexpr EProtocolId ProtocolId{8613};
  std::int32_t Buy{};
  std::int32_t Total{};
};
