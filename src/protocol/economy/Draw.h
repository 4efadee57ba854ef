#pragma once
// The banquet hall, where the player pays for random generals, as in a lottery. Each general also raises the player's score. When
// the score is high enough, he can open award boxes.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

enum class EDrawType { 一次 = 1, 五次 = 2 };

struct C2G_Draw_GetInfo : EmptyMessage<3300> {};

struct G2C_Draw_GetInfo {
  static constexpr EProtocolId ProtocolId{3301};
  std::int32_t DrawScore{};
  std::vector<std::int32_t> ListDrawFlag;  // ids of the award boxes that the player has claimed
};

struct C2G_Draw_Luck {
  static constexpr EProtocolId ProtocolId{3302};
  std::int32_t DrawPoolId{};
  std::int32_t DrawType{};  // buy one general, or several at once (EDrawType)
};

struct G2C_Draw_Luck {
  static constexpr EProtocolId ProtocolId{3303};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Draw_GetAward {
  static constexpr EProtocolId ProtocolId{3304};
  std::int32_t Id{};
};

struct G2C_Draw_GetAward {
  static constexpr EProtocolId ProtocolId{3305};
  std::vector<CLS_AwardItem> ListAward;
};
