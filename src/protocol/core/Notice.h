#pragma once
// Announcements: the system notice, and the lines that run across the marquee.
#include "protocol/message.h"

struct CLS_NoticeRolling {
  std::uint8_t Type{};  // 0 a player's line, 1 a notice shown once, 2 and 3 a notice shown Count times
  std::string Text;
  std::int32_t Count{};
};

struct C2G_Notice_System {
  static constexpr auto ProtocolId = EProtocolId::C2G_NOTICE_SYSTEM;
};

struct G2C_Notice_System {
  static constexpr auto ProtocolId = EProtocolId::G2C_NOTICE_SYSTEM;
  std::string Text;
};

struct C2G_Notice_Activity {
  static constexpr auto ProtocolId = EProtocolId::C2G_NOTICE_ACTIVITY;
};

struct G2C_Notice_Activity {
  static constexpr auto ProtocolId = EProtocolId::G2C_NOTICE_ACTIVITY;
  std::vector<std::string> ListText;  // a line each
};

struct G2C_Notice_Rolling {
  static constexpr auto ProtocolId = EProtocolId::G2C_NOTICE_ROLLING;
  std::vector<CLS_NoticeRolling> ListNoticeRolling;
};
