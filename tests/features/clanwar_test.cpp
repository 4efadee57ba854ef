/*
 * Feeds small tables, server messages and log entries to the clan features and checks what they
 * make of them. The tables give boss awards by rank and the row of the next goddess level, while
 * two messages in turn fill the shared clan data. The notices are built from a log, and a later
 * object still knows what an earlier one dismissed. State therefore outlives the objects, and the
 * fixture forgets the account when a test ends.
 */
#include "data/tables/clans.h"
#include "features/clanwar/WarNotices.h"
#include "features/clanwar/goddess_levels.h"
#include "handlers_fixture.h"
#include "stores/ClanDataManager.h"
#include "stores/clan_boss.h"
#include "tables_fixture.h"

namespace {

class ClanWar : public WithHandlers {
protected:
  ~ClanWar() override { forgetAccount(); }
};

TEST_F(ClanWar, ARankGetsTheAwardOfItsRange) {
  giveTable("ConfigBossRank", R"(
    ["1"] = {Id = 1, BOSSLevel = 2, AwardType = 1, RankMin = 1, Award = "first", KillAward = "kill"},
    ["2"] = {Id = 2, BOSSLevel = 2, AwardType = 2, RankMin = 2, Award = "of another use"},
    ["3"] = {Id = 3, BOSSLevel = 1, AwardType = 1, RankMin = 2, Award = "of another level"},
    ["4"] = {Id = 4, BOSSLevel = 2, AwardType = 1, RankMin = 4, Award = "of no bracket"},
    ["9"] = {Id = 9, BOSSLevel = 2, AwardType = 1, RankMin = 3, Award = "replaced"},
    ["10"] = {Id = 10, BOSSLevel = 2, AwardType = 1, RankMin = 3, Award = "good"},
    ["11"] = {Id = 11, BOSSLevel = 2, AwardType = 1, RankMin = 11, Award = "rest"})");
  // Only rows with BOSSLevel 2 and AwardType 1 count, which leaves brackets from ranks 1, 3 and
  // 11. Rows 9 and 10 both begin at rank 3 and the higher id wins, so ids must be compared as
  // numbers, not as text.
  const ClanBossAwakeInfo awards(2);
  for (const auto& [rank, award] :
       {std::pair{-1, ""}, {0, ""}, {1, "first"}, {2, ""}, {3, "good"}, {10, "good"}, {11, "rest"}, {500, "rest"}})
    EXPECT_EQ(awards.rankAward(rank), award) << rank;
  EXPECT_EQ(awards.killAward(), "kill");
  EXPECT_EQ(awards.brackets().size(), 3u);
  EXPECT_EQ(ClanBossAwakeInfo(7).killAward(), "");
}

TEST_F(ClanWar, TheLastLevelIsFollowedByTheNextAdvance) {
  giveTable("ConfigGoddess", R"(["109"] = {Id = 109}, ["110"] = {Id = 110}, ["201"] = {Id = 201})");
  // A row's id is Advance * 100 + Level, so 1 and 9 give 109. After 110 the next row is 201,
  // across the gap.
  EXPECT_EQ(nextLevelRowOf({.Advance = 1, .Level = 9})->Id, 110);
  EXPECT_EQ(nextLevelRowOf({.Advance = 1, .Level = 10})->Id, 201);
  EXPECT_EQ(nextLevelRowOf({.Advance = 2, .Level = 1}), nullptr);
}

TEST_F(ClanWar, ADonationKeepsTheRestOfTheGoddesssData) {
  receive(G2C_Goddess_GetInfo{{.PlayerId = 5, .Advance = 1, .Level = 5, .Exp = 90}, {{"Li", 10}, {"Wu", 20}}});
  // The donation carries no player id, so the stored 5 must survive, while its list replaces both
  // earlier donors.
  receive(G2C_Goddess_Donate{2, 1, 0, {{"Li", 20}}});
  const auto& clan = ClanDataManager::Instance();
  EXPECT_EQ(clan.GoddessInfo.PlayerId, 5);
  EXPECT_EQ(clan.GoddessInfo.Advance, 2);
  EXPECT_EQ(clan.DonateInfo.size(), 1u);
}

TEST_F(ClanWar, DismissedNoticesArentReplacedByOlderOnes) {
  std::vector<CLS_GameLog> log;
  for (int city = 1; city <= 12; ++city)
    log.push_back({DateTime(2020, 5, 1, 12, city), EGameLogType::城池攻破, {"Li", "0", std::to_string(city)}});
  WarNotices notices(log);
  notices.turn(-1);
  // Turning back from the first page stays there. The first ten entries count, cities 1 to 10, so
  // dismissing 1 and then 10 leaves eight, and 11 and 12 don't move up.
  EXPECT_EQ(notices.counter(), "(1/10)");
  notices.dismiss();
  EXPECT_EQ(notices.city(), 2);
  notices.turn(20);
  notices.dismiss();
  EXPECT_EQ(notices.counter(), "(8/8)");
  EXPECT_EQ(notices.city(), 9);
  log.insert(log.begin(), {DateTime(2020, 5, 2), EGameLogType::城池攻破, {"Li", "0", "13"}});
  WarNotices news(log);
  EXPECT_EQ(news.city(), 13);
  news.turnToSame(notices);
  EXPECT_EQ(news.city(), 9) << "new reports don't change the page";
  log.front().GameLogTime = DateTime(2020, 5, 1, 12, 9);
  WarNotices sameTime(log);
  sameTime.turnToSame(notices);
  EXPECT_EQ(sameTime.city(), 9) << "nor do reports with the same time";
  std::vector<CLS_GameLog> later(10, log.front());
  WarNotices displaced(later);
  // None of the ten copies matches the old page, so that page's report takes the last of the ten
  // places.
  displaced.turnToSame(notices);
  EXPECT_EQ(displaced.city(), 9) << "nor do so many reports that this one would no longer be shown";
  EXPECT_EQ(displaced.counter(), "(10/10)");
  log.front().GameLogTime = log[1].GameLogTime;
  EXPECT_EQ(WarNotices(log).city(), 13) << "the player has only dismissed the other report of this time";
  log.erase(log.begin());
  EXPECT_EQ(WarNotices(log).counter(), "(1/8)");
  EXPECT_EQ(WarNotices({{DateTime(2021, 1, 1), EGameLogType::正在进攻, {}}}).city(), 0) << "this report names no city";
}

}  // namespace
