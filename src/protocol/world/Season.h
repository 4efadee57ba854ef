#pragma once
// Rankings and awards of a game season. Each season has four periods: spring, summer, autumn and winter.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/message.h"

enum class ESeasonTopType {
  排行春季 = 1,  // player ranking for spring
  排行夏季 = 2,  // player ranking for summer
  排行秋季 = 3,  // player ranking for autumn
  排行冬季 = 4,  // player ranking for winter
  排行四季 = 5,  // player ranking for all four periods together
  排行势力 = 6,  // clan ranking
};

struct CLS_SeasonInfoNotify {
  std::int32_t SeasonNum{};
  std::int32_t SeasonPeriod{};  // 1: spring, 2: summer, 3: autumn, 4: winter
  std::int32_t SeasonDay{};
  CLS_SeasonInfoTime InfoTime;
};

struct CLS_SeasonTop {
  std::int64_t Uid{};  // player id; in the clan ranking: clan id
  std::string Name;
  std::int64_t Score{};
  std::int32_t Country{};
};

struct C2G_Season_Info : EmptyMessage<4900> {};

struct G2C_Season_Info {
  static constexpr EProtocolId ProtocolId{4901};
  CLS_SeasonInfo Info;
};

struct G2C_Season_InfoNotify {
  static constexpr EProtocolId ProtocolId{4903};
  CLS_SeasonInfoNotify InfoNotify;
};

struct C2G_Season_Top {
  static constexpr EProtocolId ProtocolId{4905};
  ESeasonTopType TopType{};
};

struct G2C_Season_Top {
  static constexpr EProtocolId ProtocolId{4906};
  ESeasonTopType TopType{};
  std::vector<CLS_SeasonTop> ListTop;  // best first
};

struct C2G_Season_GetAward {
  static constexpr EProtocolId ProtocolId{4907};
  std::int32_t AwardId{};
};

struct G2C_Season_GetAward {
  static constexpr EProtocolId ProtocolId{4908};
  std::int32_t AwardId{};
  std::vector<CLS_AwardItem> ListAward;
};
