// Tests the bonuses from a player's clan and country, and from the talents of his generals.
#include "../sandbox/bonuses.h"

#include <gmock/gmock.h>

#include <array>
#include <cmath>

#include "../sandbox/cheats.h"
#include "../sandbox/clans.h"
#include "../sandbox/generals.h"
#include "../sandbox/royal_city.h"
#include "../sandbox/sciences.h"
#include "../sandbox/tables.h"
#include "data/tables/warriors.h"
#include "direct_client.h"
#include "protocol/core/Buff.h"
#include "protocol/social/Goddess.h"
#include "protocol/world/Country.h"

namespace {

TEST_F(WithWorld, PoliciesBlessingsAndCitiesGiveBonuses) {
  constexpr int grain = 1, attack = 4, percent = 100;
  DirectClient king{world};
  clans::join(*king.player, true);
  royal_city::crown(*king.player);
  // Gives a bonus in whole percent. Rounding is needed, because a share such as 0.04 has no exact
  // binary form.
  const auto share = [&](Bonus kind) { return std::lround(shareOf(bonusesOf(*king.player), kind) * percent); };
  // Without cities, 4 % remain. The steps below each add one source and expect the sum, so their
  // order matters.
  clans::of(*king.player).Cities.clear();
  EXPECT_EQ(share(Bonus::粮草产量), 4);
  clans::of(*king.player).Capital = royal_city::holderFor(*king.player).CityUid;
  completeCapital(*king.player);  // the bonus grows with the city's government office
  constexpr int royalCity = 40;
  EXPECT_EQ(share(Bonus::粮草产量), royalCity);
  ASSERT_TRUE(king.ask<G2C_Goddess_Choose>(C2G_Goddess_Choose{king.player->id()}));
  EXPECT_EQ(share(Bonus::粮草产量), royalCity + 1);
  ASSERT_TRUE(king.ask<G2C_Country_PolicySet>(C2G_Country_PolicySet{grain}));
  // The policy adds 20 to the blessing's 1.
  EXPECT_EQ(share(Bonus::粮草产量), royalCity + 21);
  constexpr int town = 702;  // production rises by 2 %
  clans::seize(world, town, &clans::of(*king.player));
  EXPECT_EQ(share(Bonus::粮草产量), royalCity + 23);

  const auto attackOfHisGeneral = [&] {
    // Runs the regular work once, so that the general's attributes are calculated anew before they
    // are read.
    for (const auto call : EverySecond::all()) call(*king.player);
    return king.player->warriors.at(0).CombatProperty.get(int(EPassiveType::攻击));
  };
  const auto before = attackOfHisGeneral();
  king.wait(25 * 60);  // 25 hours: the first policy has expired, because it lasts one day
  ASSERT_TRUE(king.ask<G2C_Country_PolicySet>(C2G_Country_PolicySet{attack}));
  // Bonuses are added, not multiplied: 5 % became 5 % + 5 %, hence 1.1 / 1.05.
  EXPECT_NEAR(attackOfHisGeneral(), before * 1.1f / 1.05f, 1.1f);  // the season's bonus is 5 %, too; both values are rounded
}

TEST_F(WithWorld, TheListOfBonusesIncludesSciences) {
  DirectClient lord{world};
  auto& general = lord.player->warriors.at(0);
  const auto troopType = known<ConfigWarrior>(general.ConfigId).Job;
  // The list contains ten-thousandths: 1000 means 10 %.
  const auto listed = [&](int bonus) { return lord.ask<G2C_Buff_InfoAll>(C2G_Buff_InfoAll{})->DictBuff.get(bonus); };
  const auto attack = [&] {
    // CombatProperty holds stored results, so a changed science shows only after a refresh.
    generals::refresh(*lord.player, general);
    return general.CombatProperty.get(int(EPassiveType::攻击));
  };
  // Divides the listed bonus out of the attack. What remains must be the same after the science
  // has risen, otherwise the list and the calculation disagree.
  const auto before = attack() / (10'000 + listed(int(Bonus::兵种攻击) + troopType));
  sciences::scienceOf(*lord.player, troopType).Level = 5;  // the sciences 1 to 3 are for the troop types 1 to 3
  EXPECT_NEAR(attack() / (10'000 + listed(int(Bonus::兵种攻击) + troopType)) / before, 1, 0.01);
  EXPECT_GT(listed(int(Bonus::兵种攻击) + troopType), 1000);
  EXPECT_EQ(attack(), std::round(attack()));
}

TEST_F(WithWorld, DecimalsOfAGeneralsOwnAttributesDontLookLikeABonus) {
  const auto general = generals::make(3109);
  // With a whole number, the comparison below would prove nothing.
  ASSERT_NE(general.BaseBreak, std::floor(general.BaseBreak));
  EXPECT_EQ(general.CombatProperty.get(int(EPassiveType::攻城)), std::floor(general.BaseBreak));
}

TEST_F(WithWorld, TalentsCountFromTheirAdvancementLevelOn) {
  using enum EPassiveType;
  DirectClient lord{world};
  auto general = generals::make(3101);
  generals::refresh(*lord.player, general);
  // A copy from before any advancement, with which all later values are compared.
  const auto untaught = general;
  const auto gains = [&](int advance) {
    general.AdvanceLv = advance;
    generals::refresh(*lord.player, general);
    const auto percent = [&](EPassiveType attribute, double grown) {
      // Advancement raises the general's own attributes, too. This growth is taken out, so that
      // only the talents' share is left: if 100 grows by a fifth to 120 and the result is 126, the
      // talent gives 5 %.
      const auto before = untaught.CombatProperty.get(int(attribute)) * grown;
      return std::lround(100 * (general.CombatProperty.get(int(attribute)) / before - 1));
    };
    return std::array{percent(攻击, general.BaseAtk / untaught.BaseAtk), percent(防御, general.BaseDef / untaught.BaseDef),
                      percent(兵力, double(general.BaseHp) / untaught.BaseHp)};
  };
  EXPECT_THAT(gains(0), testing::ElementsAre(0, 0, 0));
  EXPECT_THAT(gains(1), testing::ElementsAre(5, 0, 0));
  // Talents stay in force as further ones join: the 5 % of attack from level 1 still count.
  EXPECT_THAT(gains(6), testing::ElementsAre(5, 5, 10));
}

}  // namespace
