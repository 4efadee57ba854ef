#pragma once
// Resource points: places on the world map that yield resources. Players fight for them, and occupy them for a limited time.
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

struct CLS_Grab_ArmyInfo {
  std::int32_t Id{};
  std::int64_t PalyerId{};  // id of the player who occupies the resource point; 0: none
  std::string Name;
  std::string GuildName;
  OrderedMap<std::int32_t, std::int64_t> DictWarrior;  // ids of generals, keyed by position in the line-up
  DateTime BeginTime;
  DateTime EndTime;
};

struct C2G_Grab_List {
  static constexpr EProtocolId ProtocolId{8600};
  std::int32_t StateId{};
  std::int32_t Type{};  // resource; 1: silver, 2: grain, 3: wood, 4: iron
};

struct G2C_Grab_List {
  static constexpr EProtocolId ProtocolId{8601};
  std::int32_t Buy{};    // number of fights that the player has bought today
  std::int32_t Total{};  // number of fights that the player can still start today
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
  std::int64_t BattleUid{};  // the battle's code, which the server sent in G2C_Pve_GoBattle
  bool BattleResult{};
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpAtt;  // number of soldiers lost, keyed by general id
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpDef;
};

struct G2C_Grab_Fight {
  static constexpr EProtocolId ProtocolId{8605};
  bool bSuccess{};  // true if the player has conquered the resource point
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
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictWarrior;  // generals, keyed by position in the line-up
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

struct C2G_Grab_Mine : EmptyMessage<8610> {};

struct G2C_Grab_Mine {
  static constexpr EProtocolId ProtocolId{8611};
  std::vector<CLS_Grab_ArmyInfo> ListItem;
};

struct C2G_Grab_Buy : EmptyMessage<8612> {};

struct G2C_Grab_Buy {
  static constexpr EProtocolId ProtocolId{8613};
  std::int32_t Buy{};
  std::int32_t Total{};
};
