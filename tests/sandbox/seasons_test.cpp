// Tests the points that victories earn in a season.
#include "../sandbox/events.h"
#include "../sandbox/tables.h"
#include "data/tables/items.h"
#include "direct_client.h"

namespace {

using Seasons = WithWorld;

TEST_F(Seasons, VictoriesEarnPointsOfTheCurrentPeriod) {
  DirectClient lord{world};
  auto& player = *lord.player;
  // A reference, so the checks below see the points change, while "before" keeps a copy.
  const auto& points = player.misc.InfoSeason.InfoPlayer;
  // The number of the award type is also the key of its row, which names the item that shows these
  // points in the bag.
  const CLS_AwardItem inBag{EAwardType::道具, row<ResourceItemConfig>(int(EAwardType::积分冬季))->ItemId};

  seasons::turnTo(player, seasons::winter);
  const auto before = points.SeasonScore4;
  EXPECT_TRUE(seasons::spoils(player, seasons::summer).empty());
  const auto won = seasons::spoils(player, seasons::winter).at(0).Count;
  seasons::keepUp(player);
  EXPECT_EQ(points.SeasonScore4, before + won);
  EXPECT_EQ(player.owned(inBag), points.SeasonScore4);

  // The points of winter leave the bag when the next season begins.
  seasons::turnTo(player, seasons::spring);
  EXPECT_EQ(player.owned(inBag), 0);
}

}  // namespace
