#pragma once
// Red envelopes: a player gives away ingots, and members of his clan can take shares. Fields with "Sugar" in their name contain
// amounts of ingots.
#include "protocol/message.h"

namespace RedPacketError {  // values of the fields named Error; 0 means success
inline constexpr std::int32_t gone = 1000, noShareLeft = 1002, notAllowed = 1003;
}

enum class ERedPacketState { 可领取 = 1, 已领取 = 2, 已抢完 = 3 };

struct CLS_RedPacketMember {
  std::int64_t PlayerID{};
  std::int32_t HeadId{};
  std::string Name;
  std::int32_t Bonus{};  // ingots that this member has taken
};

struct CLS_RedPacketsInfo {
  std::int64_t RedPacketsID{};
  CLS_RedPacketMember Owner;
  std::int32_t State{};    // 1: the player can take a share, 2: he has taken one, 3: no share is left (ERedPacketState)
  std::int32_t TimeEnd{};  // seconds until the envelope expires
};

struct CLS_RedPacket {
  std::int64_t RedPacketsID{};
  std::int32_t TotalSugar{};
  std::int32_t TotalNumber{};
  std::int32_t SurplusSugar{};
  std::int32_t SurplusNumber{};
  CLS_RedPacketMember Owner;
  std::int32_t TimeEnd{};
  std::vector<CLS_RedPacketMember> ListMember;
  std::string Txt;
};

struct C2G_Red_Packet_List : EmptyMessage<6200> {};

struct G2C_Red_Packet_List {
  static constexpr EProtocolId ProtocolId{6201};
  std::int32_t GetMax{};  // 1: the player can't take more shares today
  std::vector<CLS_RedPacketsInfo> Info;
};

struct C2G_Red_Packet_Info {
  static constexpr EProtocolId ProtocolId{6202};
  std::int64_t RedPacketsID{};
};

struct G2C_Red_Packet_Info {
  static constexpr EProtocolId ProtocolId{6203};
  std::int32_t Error{};
  CLS_RedPacket Info;
};

struct C2G_Give_Red_Packet {
  static constexpr EProtocolId ProtocolId{6204};
  std::int32_t Sugar{};
  std::int32_t Number{};
  std::string Txt;
};

struct G2C_Give_Red_Packet : EmptyMessage<6205> {};

struct G2C_Red_Packet_Receive {
  static constexpr EProtocolId ProtocolId{6206};
  CLS_RedPacketsInfo Info;
  std::vector<CLS_RedPacketsInfo> InfoList;
};

struct C2G_Get_Red_Packet {
  static constexpr EProtocolId ProtocolId{6207};
  std::int64_t RedPacketsID{};
};

struct G2C_Get_Red_Packet {
  static constexpr EProtocolId ProtocolId{6208};
  std::int32_t Error{};
  std::int32_t Bonus{};
  std::int32_t GetMax{};
  CLS_RedPacket Info;
};
