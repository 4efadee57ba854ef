#pragma once
// Announcements: the system notice, the notices about events, and texts that scroll across the screen.
#include "protocol/message.h"

struct CLS_NoticeRolling {
  std::uint8_t Type{};  // 0: news about a player, shown once; 1: notice, shown once; 2 or 3: notice, shown Count times
  std::string Text;
  std::int32_t Count{};
};

struct C2G_Notice_System : EmptyMessage<1200> {};

struct G2C_Notice_System {
  static constexpr EProtocolId ProtocolId{1201};
  std::string Text;
};

struct C2G_Notice_Activity : EmptyMessage<1202> {};

struct G2C_Notice_Activity {
  static constexpr EProtocolId ProtocolId{1203};
  std::vector<std::string> ListText;
};

struct G2C_Notice_Rolling {
  static constexpr EProtocolId ProtocolId{1205};
  std::vector<CLS_NoticeRolling> ListNoticeRolling;
};
