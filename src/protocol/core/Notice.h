#pragma once
// Announcements: the system notice, the event notices, and lines that scroll across the screen.
#include "protocol/message.h"

struct CLS_NoticeRolling {
  std::uint8_t Type{};  // 0: message of a player, 1: shown once, 2 and 3: shown Count times
  std::string Text;
  std::int32_t Count{};
};

struct C2G_Notice_System : Bare<1200> {};

struct G2C_Notice_System {
  static constexpr EProtocolId ProtocolId{1201};
  std::string Text;
};

struct C2G_Notice_Activity : Bare<1202> {};

struct G2C_Notice_Activity {
  static constexpr EProtocolId ProtocolId{1203};
  std::vector<std::string> ListText;  // each text is one notice
};

struct G2C_Notice_Rolling {
  static constexpr EProtocolId ProtocolId{1205};
  std::vector<CLS_NoticeRolling> ListNoticeRolling;
};
