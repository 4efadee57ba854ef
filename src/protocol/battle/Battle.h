#pragma once
// Battles between two players. Each client makes the decisions for its own player's armies and sends them to a fight server. The
// fight server forwards them to both clients. The game server sends the address of the fight server.
#include "protocol/message.h"

enum class InputType {
  None = 0,
  LockTarget = 1,
  UnLockTarget = 2,
  LockCity = 3,
  UnLockCity = 4,
  UseSkill = 5,
  UseSkillCompel = 6,
  MovePos = 7,
  ForcePos = 8,
  AttackWall = 9,
  TiggerBuff = 10,
  DispelBuff = 11,
  FocusAttack = 12,
  InspireBuff = 13,
  ComHP = 14,
  Treatment = 15,
  SoldierMove = 16,
  LockLineDef = 17,
  SoldierLockTarget = 18,
  FindIdlePos = 19,
  SoldierToFigthing = 20,
  ViceUp = 21,
};

enum class PlayerState {
  None = 0,
  Birth = 1,
  Idle = 2,
  Move = 3,
  Fighting = 4,
  AttackCity = 5,
  UseSkilling = 6,
  Fail = 7,
};

struct CLS_FightServerInfo {
  std::int32_t ConfigId{};
  std::string ServerIp;
  std::int32_t ServerPort{};
  std::int32_t CountLoad{};
};

struct CLS_ForwardData {
  std::int16_t Status{};  // the army's new state (PlayerState); 0 if the message contains an action
  OrderedMap<std::string, std::string> DictStatusData;
  std::int16_t Action{};  // the action (InputType); 0 if the message contains a new state
  OrderedMap<std::string, std::string> DictActionData;
};

struct C2G_Battle_Demo : EmptyMessage<15000> {};

struct G2C_Battle_Demo : EmptyMessage<15001> {};

struct C2G_Battle_FightReady : EmptyMessage<15002> {};

struct G2C_Battle_FightReady : EmptyMessage<15003> {};

struct G2C_Battle_NotifyFightReady {
  static constexpr EProtocolId ProtocolId{15004};
  std::int64_t PlayerId{};
};

struct C2G_Battle_Ready : EmptyMessage<15005> {};

struct G2C_Battle_Ready : EmptyMessage<15006> {};

struct G2C_Battle_NotifyReady {
  static constexpr EProtocolId ProtocolId{15007};
  bool IsReadyAll{};
};

struct C2G_Battle_ForwardData {
  static constexpr EProtocolId ProtocolId{15009};
  std::int64_t BattlePlayerAtt{};
  std::int64_t BattlePlayerDef{};
  std::int64_t WarriorUid{};  // general whose army the message is about; 0 if the message is about the whole battle
  CLS_ForwardData ForwardData;
};

struct G2C_Battle_ForwardData {
  static constexpr EProtocolId ProtocolId{15010};
  std::int64_t PlayerId{};  // player who sent the data; can be this client's own player
  std::int64_t WarriorUid{};
  CLS_ForwardData ForwardData;
};

struct C2G_Battle_GetFightServer : EmptyMessage<15011> {};

struct G2C_Battle_GetFightServer {
  static constexpr EProtocolId ProtocolId{15012};
  CLS_FightServerInfo FightServerInfo;
};

struct C2F_Battle_Calling {
  static constexpr EProtocolId ProtocolId{15013};
  std::int64_t PlayerId{};
};

struct G2F_Battle_Calling : EmptyMessage<15014> {};
