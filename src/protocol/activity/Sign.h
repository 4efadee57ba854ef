#pragma once
// Awards for the daily sign-in, and a series of gifts with waiting times between them.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/message.h"

struct CLS_SignInfo {
  bool IsSigned{};  // the player has signed in today
  std::int32_t SignDays{};
  std::int32_t ReSignDays{};  // number of missed days for which the player has signed in later
  std::int32_t SignIndex{};   // number of the current day in the sign-in period, from 1
  std::int64_t AliveTime{};   // seconds until the sign-in period ends
  std::int64_t TotalTime{};
};

struct C2G_Sign_Info : EmptyMessage<7050> {};

struct G2C_Sign_Info {
  static constexpr EProtocolId ProtocolId{7051};
  CLS_SignInfo SignInfo;
};

struct C2G_Sign_Sign : EmptyMessage<7052> {};

struct G2C_Sign_Sign {
  static constexpr EProtocolId ProtocolId{7053};
  CLS_SignInfo SignInfo;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Sign_ReSign : EmptyMessage<7054> {};

struct G2C_Sign_ReSign {
  static constexpr EProtocolId ProtocolId{7055};
  CLS_SignInfo SignInfo;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Sign_OnlineReward {
  static constexpr EProtocolId ProtocolId{7057};
  std::int32_t ConfigId{};
};

struct G2C_Sign_OnlineReward {
  static constexpr EProtocolId ProtocolId{7058};
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_OnlineRewardInfo OnlineRewardInfo;
};
