#pragma once
// Data of the ranking events, prepared for their screens.
#include <string>
#include <vector>

#include "protocol/activity/AcitvityRank.h"

struct ConfigActivityRank;

enum class EActivityRankType { 玩家战力 = 101, 武将战力, 演武排名, 武器评分, 铠甲评分, 头盔评分, 战靴评分, 势力排行 = 201 };

namespace races {

CLS_AcitvityRank_Info recordOf(std::int32_t race);  // if the server has sent no data: an ended event without progress

struct RankRange {
  std::string label, awards;  // `label` is for example "4-10"
  bool operator==(const RankRange&) const = default;
};
std::vector<RankRange> rangesOf(const ConfigActivityRank& race);  // daily awards in the server's first days, then weekly awards

struct GiftBag {
  std::uint8_t number;  // 1 or 2: each event has two gift bags
  std::string picture, name, goods;
  EAwardType currency;
  std::int64_t price;
  int left;

  bool affordable() const;
};
GiftBag bagOf(const ConfigActivityRank& race, int number);

}  // namespace races
