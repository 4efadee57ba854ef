// Tests the bonuses from a player's clan and country, and from the talents of his generals.
#include "../sandbox/bonuses.h"

#include <gmock/gmock.h>

#include <array>

#include "../sandbox/clans.h"
#include "../sandbox/generals.h"
#include "../sandbox/royal_city.h"
#include "direct_client.h"
#include "protocol/social/Goddess.h"
#include "protocol/world/Country.h"

namespace {

TEST_F(WithWorld, PoliciesBlessingsAndCitiesGiveBonuses) {
  constexpr int grain = 1, attack = 4, percent = 100;
  DirectClient king{world};
  clans::join(*king.player, true);
  royal_city::crown(*king.player);
  const auto share = [&](Bonus kind) { return std::lround(shareOf(bonusesOf(*king.player), kind) * percent); };
  clans::of(*king.player).Cities.clear();
  constexpr int royalCity = 16;
  EXPECT_EQ(share(Bonus::粮草产量), royalCity);
  ASSERT_TRUE(king.ask<G2C_Goddess_Choose>(C2G_Goddess_Choose{king.player->id()}));
  EXPECT_EQ(share(Bonus::粮草产量), royalCity + 1);
  ASSERT_TRUE(king.ask<G2C_Country_PolicySet>(C2G_Country_PolicySet{grain}));
  EXPECT_EQ(share(Bonus::粮草产量), royalCity + 21);
  constexpr int town = 702;  // a city of level 2: production rises by 4 %
  clans::seize(world, town, &clans::of(*king.player));
  EXPECT_EQ(share(Bonus::粮草产量), royalCity + 25);

  const auto attackOfHisGeneral = [&] {
    for (const auto call : EverySecond::all()) call(*king.player);
    return king.player->warriors.at(0).CombatProperty.get(int(EPassiveType::攻击));
  };
  const auto before = attackOfHisGeneral();
  king.wait(25 * 60);  // 25 hours: the first policy has expired, because it lasts one day
  ASSERT_TRUE(king.ask<G2C_Country_PolicySet>(C2G_Country_PolicySet{attack}));
  EXPECT_FLOAT_EQ(attackOfHisGeneral(), before * 1.05f);
}

TEST_F(WithWorld, TalentsCountFromTheirAdvancementLevelOn) {
  using enum EPassiveType;
  DirectClient lord{world};
  auto general = generals::make(3101);
  const auto gains = [&](int advance) {
    general.AdvanceLv = advance;
    generals::refresh(*lord.player, general);
    const auto percent = [&](EPassiveType attribute, double own) {
      return std::lround(100 * (general.CombatProperty.get(int(attribute)) / own - 1));
    };
    return std::array{percent(攻击, general.BaseAtk), percent(防御, general.BaseDef), percent(兵力, general.BaseHp)};
  };
  EXPECT_THAT(gains(0), testing::ElementsAre(0, 0, 0));
  EXPECT_THAT(gains(1), testing::ElementsAre(5, 0, 0));
  EXPECT_THAT(gains(6), testing::ElementsAre(5, 5, 10));
}

}  // namespace
