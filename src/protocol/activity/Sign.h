#pragma once
// Daily sign-in and rewards for time online.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/message.h"

struct CLS_SignInfo {
  bool IsSigned{};  // today
  std::int32_t SignDays{};
  std::int32_t ReSignDays{};  // missed days made up for
  std::int32_t SignIndex{};   // today's day of the period
  std::int64_t AliveTime{};   // seconds left in the period
  std::int64_t TotalTime{};
};

struct C2G_Sign_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_SIGN_INFO;
};

struct G2C_Sign_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_SIGN_INFO;
  CLS_SignInfo SignInfo;
};

struct C2G_Sign_Sign {
  static constexpr auto ProtocolId = EProtocolId::C2G_SIGN_SIGN;
};

struct G2C_Sign_Sign {
  static constexpr auto ProtocolId = EProtocolId::G2C_SIGN_SIGN;
  CLS_SignInfo SignInfo;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Sign_ReSign {
  static constexpr auto ProtocolId = EProtocolId::C2G_SIGN_RESIGN;
};

struct G2C_Sign_ReSign {
  static constexpr auto ProtocolId = EProtocolId::G2C_SIGN_RESIGN;
  CLS_SignInfo SignInfo;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Sign_OnlineReward {
  static constexpr auto ProtocolId = EProtocolId::C2G_SIGN_ONLINEREWARD;
  std::int32_t ConfigId{};
};

struct G2C_Sign_OnlineReward {
  static constexpr auto ProtocolId = EProtocolId::G2C_SIGN_ONLINEREWARD;
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_OnlineRewardInfo OnlineRewardInfo;
};
