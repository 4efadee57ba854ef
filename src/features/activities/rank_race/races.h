#pragma once
// Data of the ranking events, prepared for their screens.
#include <string>
#include <vector>

#include "protocol/activity/AcitvityRank.h"

struct ConfigActivityRank;

enum class EActivityRankType { 玩家战力 = 101, 武将战力, 演武排名, 武器评分, 铠甲评分, 头盔评分, 战靴评分, 势力排行 = 201 };

namespace races {

// Returns the server's data about an event. If there is none, returns an ended event without progress.
CLS_AcitvityRank_Info recordOf(std::int32_t race);

struct RankRange {
  std::string label, awards;  // `label` is for example "4-10"
  bool operator==(const RankRange&) const = default;
};
// Returns the awards for each range of ranks: daily awards in the server's first days, later weekly awards.
std::vector<RankRange> rangesOf(const ConfigActivityRank& race);

struct GiftBag {
  std::uint8_t number;  // 1 or 2: each event for players has two gift bags
  std::string picture, name, goods;
  EAwardType currency;
  std::int64_t price;
  int left;

  bool affordable() const;
};
GiftBag bagOf(const ConfigActivityRank& race, int number);

}  // namespace races
