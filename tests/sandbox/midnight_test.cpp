// Tests what the stand-in servers do at midnight: they end the day's contests and send the awards by mail.
#include <fstream>

#include "../sandbox/bandits.h"
#include "../sandbox/cities.h"
#include "../sandbox/clans.h"
#include "../sandbox/constants.h"
#include "../sandbox/fief.h"
#include "../sandbox/sciences.h"
#include "../sandbox/simulated_players.h"
#include "../sandbox/tables.h"
#include "data/tables/countries.h"
#include "data/tables/lord.h"
#include "data/tables/wars.h"
#include "direct_client.h"
#include "protocol/activity/FirstActivity.h"
#include "protocol/activity/Purchase.h"
#include "protocol/activity/Task.h"
#include "protocol/battle/Arena.h"
#include "protocol/battle/MansionBoss.h"
#include "protocol/battle/Pve.h"
#include "protocol/battle/Tower.h"
#include "protocol/economy/Equip.h"
#include "protocol/economy/Wall.h"
#include "protocol/economy/Warrior.h"
#include "protocol/social/Goddess.h"
#include "protocol/social/Guild.h"
#include "protocol/social/Mail.h"
#include "protocol/world/Affairs.h"
#include "protocol/world/Bandits.h"
#include "protocol/world/Bank.h"
#include "protocol/world/Grab.h"
#include "protocol/world/King.h"
#include "protocol/world/Metro.h"
#include "protocol/world/Strategy.h"

namespace {

// Lets days pass in a world with one player who is in a clan, and checks that contests end, awards
// arrive by mail exactly as often as they should, and daily attempts are restored. A typical test
// begins a battle with goBattle, hands its key back with the result, calls waitDays and then looks
// at mails, scores or owners. The clock and the rules of EverySecond are separate steps, and
// waitDays does both. The helpers act for whoever lord.player points to, so tests with two players
// switch that pointer. The last test stands apart: it writes saved files with outdated data and
// checks that a world can still load and run them.
constexpr int won = 1;

struct Midnight : WithWorld {
  DirectClient lord{world};

  // Looks the clan up at each call, so the result changes when lord.player points to somebody else
  // or when the player joins another clan.
  Clan& clan() { return clans::of(*lord.player); }

  // Prepares the first general for this purpose and begins the battle. The returned code is the
  // key that the request with the result must carry, so keep it until the battle is settled. If
  // the server refuses to begin, value() throws.
  std::int64_t goBattle(ETeamType purpose, std::int32_t what = 0) {
    lord.player->gain({.Type = EAwardType::全兵种兵力, .Count = 10'000});
    lord.ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{int(purpose), {{0, lord.player->warriors.at(0).Id}}}});
    return lord.ask<G2C_Pve_GoBattle>(C2G_Pve_GoBattle{int(purpose), what}).value().BattleCode;
  }

  // Moves the clock in one step and then runs the rules once, as for a player who was away the
  // whole time. With 0 days it only runs the rules.
  void waitDays(int count) {
    lord.wait(24 * 60 * count);
    for (const auto call : EverySecond::all()) call(*lord.player);
  }

  // A failed ASSERT leaves only this helper, and the calling test goes on.
  void fightBoss() {
    const auto key = goBattle(ETeamType::势力boss);
    ASSERT_TRUE(lord.ask<G2C_MansionBoss_Battle>(C2G_MansionBoss_Battle{clan().Uid}));
    ASSERT_TRUE(lord.ask<G2C_MansionBoss_Balance>(C2G_MansionBoss_Balance{clan().Uid, 1'000'000, key, won}));
  }

  // Counts only mails that have attachments, so a mere message with the same title isn't taken for
  // an award.
  std::int64_t mails(const std::string& title) {
    const auto all = lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
    return std::ranges::count_if(all, [&](const auto& mail) { return mail.Title == title && mail.HasAttachments; });
  }
  bool hasMail(const std::string& title) { return mails(title) > 0; }

  Midnight() {
    lord.player->base.Level = 40;
    lord.player->base.StateId = 1;
    clans::join(*lord.player, true);
    // Runs the rules once before any test begins, without moving the clock.
    waitDays(0);
  }
};

TEST_F(Midnight, TheAwardsOfADayArriveByMail) {
  const auto gold = clan().Gold;
  ASSERT_TRUE(lord.ask<G2C_Bank_SignIn>(C2G_Bank_SignIn{1}));
  lord.wait(15);  // the war begins ten minutes after the clan has signed up
  const auto stronghold = table<ConfigBankNew>().front().Id;
  const auto key = goBattle(ETeamType::长安夺宝, stronghold);
  ASSERT_TRUE(lord.ask<G2C_Bank_WarZoneFight>(C2G_Bank_WarZoneFight{stronghold}));
  ASSERT_TRUE(lord.ask<G2C_Bank_WarZoneBalance>(C2G_Bank_WarZoneBalance{.BattleKey = key, .State = won}));
  EXPECT_EQ(lord.ask<G2C_Bank_Top>(C2G_Bank_Top{1})->ListPlayerTop.size(), 1) << "simulated players fight in the evening";

  waitDays(1);
  for (const auto* title : {"官职俸禄", "势力活跃宝箱", "长安夺宝奖励", "冲榜奖励", "夺城令"})
    EXPECT_TRUE(hasMail(title)) << title;
  // The registration for the war holds for one day only, so the clan must sign up again.
  EXPECT_FALSE(lord.ask<G2C_Bank_Info>(C2G_Bank_Info{})->BankInfo.IsSignUp);
  EXPECT_FALSE(hasMail("赛季排行奖励"));
  // Eight days have now passed in total, yet the award for the season's rank may arrive just once.
  waitDays(7);
  EXPECT_GT(clan().Gold, gold);
  EXPECT_EQ(mails("赛季排行奖励"), 1) << "a period is paid only once";
  EXPECT_TRUE(hasMail("赛季积分奖励"));
}

TEST_F(Midnight, AWeeksRevenueIsPaidOnceAfterALongAbsence) {
  std::int64_t revenue = 0;
  // Adds up seven days of revenue for each city that the clan holds. This happens before the wait,
  // while the owners are still those of today.
  for (const auto& [city, governor] : clans::citiesOf(world, clan())) revenue += 7 * cities::revenueOf(world, city).perDay;
  const auto gold = clan().Gold;
  waitDays(7);
  // If the clan had no revenue, the comparison below would prove nothing.
  EXPECT_GT(revenue, 0);
  EXPECT_EQ(clan().Gold, gold + revenue);
}

TEST_F(Midnight, ContestsForCapitalAndTreasureEndAndPay) {
  const C2G_King_Prelim contest{table<ConfigKingCityKeeper>().front().Id};
  // Moves the clock by some minutes, runs the rules and returns the state of the war for treasure.
  // The waits add up, so the four states below are seen after 961, 966, 968 and 971 minutes.
  const auto after = [&](int minutes) {
    lord.wait(minutes);
    for (const auto call : EverySecond::all()) call(*lord.player);
    return lord.ask<G2C_Bank_Info>(C2G_Bank_Info{})->BankInfo.BankTimeConf.BankState;
  };
  ASSERT_TRUE(lord.ask<G2C_King_Prelim>(contest));
  const auto key = goBattle(ETeamType::王城争夺预赛, contest.ConfigId);
  ASSERT_TRUE(lord.ask<G2C_King_PrelimEnd>(C2G_King_PrelimEnd{.BattleKey = key, .BattleResult = true}));

  EXPECT_EQ(after(16 * 60 + 1), EBankState::已结束);
  const auto mails = lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
  const auto mail = std::ranges::find(mails, "王城争夺奖励", &CLS_MailInfo::Title);
  ASSERT_NE(mail, mails.end());
  EXPECT_EQ(lord.ask<G2C_Mail_Read>(C2G_Mail_Read{mail->Id})->Details.listAward.at(0).Count,
            goods(table<ConfigKingCityRankAward2>().front().Award).at(0).Count)
      << "the player's clan has won the final";
  // The contest for the capital is closed for now. The same request succeeds again below, once the
  // war for treasure accepts registrations.
  EXPECT_FALSE(lord.ask<G2C_King_Prelim>(contest));
  EXPECT_EQ(after(5), EBankState::未开放);
  EXPECT_EQ(after(2), EBankState::报名前);
  EXPECT_EQ(after(3), EBankState::报名阶段);
  EXPECT_TRUE(lord.ask<G2C_King_Prelim>(contest));
}

TEST_F(Midnight, AClansBossIsDefeatedAfterThreeFights) {
  const C2G_MansionBoss_Info ask{clan().Uid};
  lord.ask<G2C_MansionBoss_Open>(C2G_MansionBoss_Open{clan().Uid});
  const auto boss = lord.ask<G2C_MansionBoss_Info>(ask)->ConfigID;
  for (int fight = 0; fight < 3; ++fight) fightBoss();
  EXPECT_TRUE(hasMail("讨伐首领奖励"));
  // The clan's next boss has the following number, so a higher ConfigID shows that the old one was
  // defeated.
  EXPECT_EQ(lord.ask<G2C_MansionBoss_Info>(ask)->ConfigID, boss + 1);
}

// Simulated members of a clan also damage the boss, but they must leave some of its life for the next player who fights it.
TEST_F(Midnight, SimulatedMembersWhoJoinLateLeaveSomeOfTheBosssLife) {
  // The player leaves the prepared clan and founds a new one, so that the first three fights take
  // place without simulated members.
  clans::dismiss(*lord.player, EGameLogType::脱离势力);
  const auto uid = clans::found(*lord.player, "桃园").Uid;
  lord.ask<G2C_MansionBoss_Open>(C2G_MansionBoss_Open{uid});
  const auto fight = [&] {
    const auto key = goBattle(ETeamType::势力boss);
    return lord.ask<G2C_MansionBoss_Balance>(C2G_MansionBoss_Balance{uid, 1'000'000, key, won});
  };
  for (int fights = 0; fights < 3; ++fights) ASSERT_TRUE(fight());
  Player& second = world.create(1002);
  clans::admit(second, clan());
  // The simulated member joins after three fights have already weakened the boss. If its damage
  // took all the remaining life, nothing would be left for the fight of the second player.
  clans::admit(*simulatedPlayers(world).front(), clan());
  lord.player = &second;
  ASSERT_TRUE(fight());
  EXPECT_TRUE(hasMail("讨伐首领奖励"));
}

TEST_F(Midnight, ASimulatedLeaderOpensOnlySomeBossesPerDay) {
  const auto openings = number(EGlobalId::CityBoss_StartCount);
  // Makes the last member the leader instead of the player. The next line makes sure that this
  // member is simulated, because the test is about bosses that such a leader opens.
  clans::handOver(clan(), *clans::members(world, clan()).back(), EGameLogType::诸侯禅让);
  ASSERT_TRUE(clans::hasSimulatedLeader(world, clan()));
  const auto isOpen = [&] { return lord.ask<G2C_MansionBoss_Info>(C2G_MansionBoss_Info{clan().Uid})->IsOpen; };
  // A boss takes three fights, so this is enough for all openings of a day. The boss must be open
  // before each fight, so the leader has to open the next one without delay.
  for (int fight = 0; fight < 3 * openings; ++fight) {
    ASSERT_TRUE(isOpen());
    fightBoss();
  }
  EXPECT_EQ(mails("讨伐首领奖励"), openings);
  EXPECT_FALSE(isOpen());
  waitDays(1);
  // Looks four times, 0, 130, 260 and 390 minutes after the first check. Nobody fights in the
  // meantime, so the same boss must remain open.
  for (int check = 0; check < 4; ++check, lord.wait(130)) EXPECT_TRUE(isOpen()) << "an undefeated boss stays";
}

TEST_F(Midnight, BattlesOverMidnightCountForTheOldDay) {
  constexpr std::int32_t county = 201;
  const auto inCounty = [&] { return lord.ask<G2C_Metro_TopScore>(C2G_Metro_TopScore{county})->ScoreMy.Score; };
  ASSERT_TRUE(lord.ask<G2C_Metro_Matching>(C2G_Metro_Matching{county}));
  // The battle begins before midnight and its result is sent after it. The key must stay valid
  // across the change of the day.
  auto key = goBattle(ETeamType::城战系统);
  waitDays(1);
  // The score is read after midnight, so the increase below can come only from the late result and
  // not from the change of the day.
  const auto before = inCounty();
  ASSERT_TRUE(lord.ask<G2C_Metro_AttackNpcBalance>(C2G_Metro_AttackNpcBalance{key, true}));
  EXPECT_GT(inCounty(), before);

  const C2G_King_Prelim keeper{table<ConfigKingCityKeeper>().front().Id};
  const auto inCapital = [&] { return lord.ask<G2C_King_TopScore>(C2G_King_TopScore{})->ScoreMy.Score; };
  ASSERT_TRUE(lord.ask<G2C_King_Prelim>(keeper));
  key = goBattle(ETeamType::王城争夺预赛, keeper.ConfigId);
  waitDays(1);
  EXPECT_TRUE(hasMail("郡城争夺奖励"));
  // As with the county, the comparison starts from the score after midnight.
  const auto anew = inCapital();
  ASSERT_TRUE(lord.ask<G2C_King_PrelimEnd>(C2G_King_PrelimEnd{.BattleKey = key, .BattleResult = true}));
  EXPECT_GT(inCapital(), anew);

  const auto stronghold = table<ConfigBankNew>().front();
  ASSERT_TRUE(lord.ask<G2C_Bank_SignIn>(C2G_Bank_SignIn{1}));
  lord.wait(15);
  key = goBattle(ETeamType::长安夺宝, stronghold.Id);
  ASSERT_TRUE(lord.ask<G2C_Bank_WarZoneFight>(C2G_Bank_WarZoneFight{stronghold.Id}));
  waitDays(1);
  // The damage equals the whole life of the stronghold. Even such a result is accepted after
  // midnight, but the player must not appear in the lists of the new day.
  const C2G_Bank_WarZoneBalance result{.HurtHp = stronghold.TotalHp, .BattleKey = key, .State = won};
  EXPECT_TRUE(lord.ask<G2C_Bank_WarZoneBalance>(result));
  for (const auto& country : lord.ask<G2C_Bank_TopCountry>(C2G_Bank_TopCountry{})->ListTop)
    EXPECT_EQ(std::ranges::count(country.ListPlayerTop, lord.player->id(), &CLS_BankTop::Uid), 0) << "this war is over";
  EXPECT_TRUE(hasMail("王城争夺宝箱"));  // the award for a victory in the contest for the capital
}

TEST_F(Midnight, TheFirstClanOfACountyContestGetsTheCityIfItHasFought) {
  constexpr std::int32_t county = 201;
  // Wins one battle for the county, lets the day end and returns the clan that holds the city
  // afterwards. The result is compared by address with clan().
  const auto holderAfterAVictory = [&] {
    EXPECT_TRUE(lord.ask<G2C_Metro_Matching>(C2G_Metro_Matching{county}));
    const auto key = goBattle(ETeamType::城战系统);
    EXPECT_TRUE(lord.ask<G2C_Metro_AttackNpcBalance>(C2G_Metro_AttackNpcBalance{key, true}));
    waitDays(1);
    return clans::holderOf(world, county);
  };
  EXPECT_EQ(holderAfterAVictory(), &clan());
  for (const auto& [camp, wall] : lord.ask<G2C_Wall_Info>(C2G_Wall_Info{county})->WallInfo.DictCampWall)
    EXPECT_EQ(wall.WallHp.Value, wall.WallHp.Limit) << "nobody has attacked this wall";
  // Hands over the leadership before the player leaves, so that his first clan still has a leader.
  clans::handOver(clan(), *clans::members(world, clan()).back(), EGameLogType::诸侯禅让);
  clans::dismiss(*lord.player, EGameLogType::脱离势力);
  clans::found(*lord.player, "桃园");
  // clan() is already the newly founded clan here, because the player has changed clans. The last
  // check therefore expects the new clan as the holder and not the first one.
  clans::seize(world, county, &clan());
  EXPECT_EQ(holderAfterAVictory(), &clan()) << "clans that haven't fought are ahead, but don't get the city";
}

TEST_F(Midnight, AClanThatLosesItsCountyIsToldOnceAndTheWinnerReadsThatItIsHis) {
  constexpr std::int32_t county = 201;
  Player& loser = world.create(1002);
  clans::seize(world, county, &clans::found(loser, "桃园"));
  // On the first day the county changes hands. On the second day the winner already holds it, so
  // the loser must not be told again.
  for (int day = 0; day < 2; ++day) {
    ASSERT_TRUE(lord.ask<G2C_Metro_Matching>(C2G_Metro_Matching{county}));
    const auto key = goBattle(ETeamType::城战系统);
    ASSERT_TRUE(lord.ask<G2C_Metro_AttackNpcBalance>(C2G_Metro_AttackNpcBalance{key, true}));
    waitDays(1);
  }
  // Collects the texts of all mails with this title for the player that lord.player points to at
  // the time of the call.
  const auto read = [&](const std::string& title) {
    std::vector<std::string> texts;
    for (const auto& mail : lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail)
      if (mail.Title == title) texts.push_back(lord.ask<G2C_Mail_Read>(C2G_Mail_Read{mail.Id})->Details.Body);
    return texts;
  };
  const auto& name = known<ConfigCity>(county).Name;
  for (const auto& text : read("郡城争夺奖励")) EXPECT_NE(text.find(name + "归本势力所有"), text.npos) << text;
  EXPECT_TRUE(read("城池失守").empty());
  // Must be stored before lord.player changes, because clan() would then give the loser's clan.
  const auto winner = clan().Name;
  lord.player = &loser;
  // The comparison with a list of one element checks both the text and that the mail came only
  // once.
  EXPECT_EQ(read("城池失守"), std::vector{name + "争夺已经结束，该城被势力“" + winner + "”夺取。"});
}

TEST_F(Midnight, ACountyHasARevenueFromTheDayAfterItsContestEvenIfNobodyIsOnline) {
  constexpr std::int32_t county = 201;
  constexpr int friday = 5;
  clans::seize(world, county, &clans::all(world).back());
  while (DateTime::Now().DayOfWeek() != friday) waitDays(1);
  ASSERT_TRUE(lord.ask<G2C_Metro_Matching>(C2G_Metro_Matching{county}));
  const auto key = goBattle(ETeamType::城战系统);
  ASSERT_TRUE(lord.ask<G2C_Metro_AttackNpcBalance>(C2G_Metro_AttackNpcBalance{key, true}));
  // Passes over four days in one step and runs the player's rules only at the end. The result of
  // Friday's contest must still count from the following day and not from the moment when somebody
  // comes back.
  waitDays(4);
  EXPECT_EQ(clans::holderOf(world, county), &clan());
  const auto revenue = cities::revenueOf(world, county);
  // Four days after Friday it is Tuesday. Only two days are included in the sum, which fits a week
  // that begins on Monday.
  EXPECT_EQ(revenue.soFar, 2 * revenue.perDay) << "it is Tuesday";
}

using Bandits = Midnight;

TEST_F(Bandits, GiveTheAwardOfTheirOwnRow) {
  const auto& rows = table<ConfigBankActive>();
  // Two fights more than there are rows, because the first row is fought at progress 0 and 1, and
  // the last row must repeat when the progress goes beyond the end.
  for (std::size_t fight = 0; fight < rows.size() + 2; ++fight) {
    const auto progress = std::size_t(lord.ask<G2C_Bank_Info>(C2G_Bank_Info{})->BankInfo.ActiveAllTick);
    // Progress 0 is raised to 1 and gives index 0, progress 3 gives index 2, and a progress beyond
    // the number of rows gives the last index. It must be read before the battle, because a
    // victory can change it.
    const auto& fought = rows[std::clamp<std::size_t>(progress, 1, rows.size()) - 1];  // the client chooses the row in this way
    const auto key = goBattle(ETeamType::清剿匪盗);
    const auto result = lord.ask<G2C_Bank_RobberBalance>(C2G_Bank_RobberBalance{.BattleKey = key, .State = won});
    EXPECT_EQ(result->ListAward.at(0).Count, goods(fought.Award).at(0).Count) << fight;
  }
}

// If the answer that begins a battle is lost, the server returns the attempt. If a new day has already restored all attempts, the
// player must not get an additional attempt.
TEST_F(Midnight, AReturnedAttemptDoesntExceedTheDailyNumber) {
  // Takes a function that reads the attempts and a request that begins a battle. The battle must
  // change the number, midnight must restore it, and the late refund must then leave it as it is.
  const auto beginsAnew = [&](const char* what, auto attempts, const auto& battle) {
    const auto all = attempts();
    ASSERT_EQ(lord.resultOf(battle), EProtocolResult::成功) << what;
    // Asks only for a difference, so it doesn't matter whether the number counts what is left or
    // what is used.
    EXPECT_NE(attempts(), all) << what;
    waitDays(1);
    EXPECT_EQ(attempts(), all) << what;
    // Takes the stored refund out of the player, leaves an empty one behind and calls it. The same
    // attempt can't be returned a second time in this way.
    std::exchange(lord.player->refundBattle, {})();
    EXPECT_EQ(attempts(), all) << what;
  };
  beginsAnew("arena", [&] { return lord.ask<G2C_Arena_Info>(C2G_Arena_Info{})->MatchTicks; }, C2G_ArenaMatch_Battle{0});
  beginsAnew("tower", [&] { return lord.ask<G2C_Tower_Info>(C2G_Tower_Info{})->TowerToken; }, C2G_Tower_Battle{1});
  beginsAnew("resource points", [&] { return lord.ask<G2C_Grab_List>(C2G_Grab_List{1, 1})->Total; }, C2G_Grab_Battle{1101});
  beginsAnew(
      "Jingzhou", [&] { return lord.ask<G2C_FirstActivity_Info>(C2G_FirstActivity_Info{})->WuShengInfo.WuShengTimes; },
      C2G_FirstActivity_DispatchBattle{1});
  beginsAnew("bandits", [&] { return lord.ask<G2C_Bank_Info>(C2G_Bank_Info{})->BankInfo.ActiveTick; }, C2G_Bank_RobberFight{});
}

TEST_F(Midnight, BoughtAttemptsAreKept) {
  lord.player->gain({.Type = EAwardType::元宝, .Count = 10'000});
  // First uses up the attempts of a day and buys more, then buys while attempts are left. If a day
  // gives 5 and a purchase adds 1, there must be 6 on the next day, and three further days must
  // not change a stock that is already above 5.
  const auto keeps = [&](const char* what, auto attempts, auto use, const auto& purchase) {
    // Read once before the loop, because each use changes the number that attempts() returns.
    const auto ofADay = attempts();
    for (int used = 0; used < ofADay; ++used) use();
    ASSERT_EQ(attempts(), 0) << what;
    ASSERT_EQ(lord.resultOf(purchase), EProtocolResult::成功) << what;
    const auto bought = attempts();
    EXPECT_GT(bought, 0) << what;
    waitDays(1);
    EXPECT_EQ(attempts(), ofADay + bought) << what;

    ASSERT_EQ(lord.resultOf(purchase), EProtocolResult::成功) << what;
    const auto all = attempts();
    // The daily refill may neither cut the stock down to the daily number nor add to it.
    waitDays(3);
    EXPECT_EQ(attempts(), all) << what << ", bought although all attempts were left";
  };
  const auto atPoints = [&] { return lord.ask<G2C_Grab_List>(C2G_Grab_List{1, 1})->Total; };
  // The number of bandit fights is lowered directly, while the other three kinds use up attempts
  // by beginning battles.
  keeps(
      "bandits", [&] { return lord.ask<G2C_Bandits_Info>(C2G_Bandits_Info{})->BanditsInfo.BanditsCount; },
      [&] { --bandits::around(*lord.player).BanditsCount; }, C2G_Bandits_Buy{});
  keeps("resource points", atPoints, [&] { lord.resultOf(C2G_Grab_Battle{1101}); }, C2G_Grab_Buy{});
  keeps(
      "arena", [&] { return lord.ask<G2C_Arena_Info>(C2G_Arena_Info{})->MatchTicks; },
      [&] { lord.resultOf(C2G_ArenaMatch_Battle{0}); }, C2G_ArenaMatch_Buy{});
  keeps(
      "tower", [&] { return lord.ask<G2C_Tower_Info>(C2G_Tower_Info{})->TowerToken; },
      [&] { lord.resultOf(C2G_Tower_Battle{1}); }, C2G_Tower_TokenBuy{});

  // The purchases above have left more attempts than a day gives. Unlike in the previous test, the
  // refund after midnight must therefore bring one back.
  const auto left = atPoints();
  goBattle(ETeamType::资源点系统);
  ASSERT_TRUE(lord.ask<G2C_Grab_Battle>(C2G_Grab_Battle{1101}));
  waitDays(1);
  std::exchange(lord.player->refundBattle, {})();
  EXPECT_EQ(atPoints(), left) << "a bought attempt is refunded on the next day, too";
}

TEST_F(Midnight, AnArmyThatLosesItsResourcePointBringsHomeWhatItHasGathered) {
  auto &loser = *lord.player, &winner = world.create(1002);
  // Lets the given player take the same resource point, 1101. It leaves lord.player pointing to
  // that player, so the test switches back before it reads the loser's mails.
  const auto conquer = [&](Player& player) {
    lord.player = &player;
    const auto key = goBattle(ETeamType::资源点系统);
    ASSERT_TRUE(lord.ask<G2C_Grab_Battle>(C2G_Grab_Battle{1101}));
    ASSERT_TRUE(lord.ask<G2C_Grab_Fight>(C2G_Grab_Fight{.BattleUid = key, .BattleResult = true})->bSuccess);
  };
  conquer(loser);
  // Gives the first army an hour to gather before it is driven away.
  lord.wait(60);
  conquer(winner);
  lord.player = &loser;
  EXPECT_TRUE(hasMail("资源采集"));
}

// The player earns enough for several chests but claims only some of them. The rest must come by
// mail at the end of the day, or of the longer period, and no mail may be repeated later.
TEST_F(Midnight, EarnedAwardsThatThePlayerHasntClaimedArriveByMailOnce) {
  lord.player->gain({.Type = EAwardType::活跃度, .Count = 300});
  lord.player->gain({.Type = EAwardType::军功, .Count = 500});
  ASSERT_TRUE(lord.ask<G2C_Task_DailyDayGet>(C2G_Task_DailyDayGet{5}));
  ASSERT_TRUE(lord.ask<G2C_FirstActivity_SignDaily>(C2G_FirstActivity_SignDaily{}));
  ASSERT_TRUE(lord.ask<G2C_Purchase_Complete>(C2G_Purchase_Complete{{.configID = "401", .PurchaseID = "1"}}));
  // The first number is for awards that are due after one day, the second for those with longer
  // periods. Each title is counted on its own.
  const auto expectMails = [&](int ofTheDay, int ofLongerTimes) {
    for (const auto* title : {"日常任务宝箱", "军功宝箱"}) EXPECT_EQ(mails(title), ofTheDay) << title;
    for (const auto* title : {"每周日常任务宝箱", "伤兵补偿宝箱", "荆州急报宝箱", "限时累充奖励", "袁绍来袭奖励"})
      EXPECT_EQ(mails(title), ofLongerTimes) << title;
  };
  expectMails(0, 0);
  // The second day brings no new activity, so the number of daily mails must stay at 1 instead of
  // rising to 2.
  for (int day = 0; day < 2; ++day) {
    waitDays(1);
    expectMails(1, 0);
  }
  const auto all = lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
  const auto mail = std::ranges::find(all, "日常任务宝箱", &CLS_MailInfo::Title);
  for (const auto& award : lord.ask<G2C_Mail_Read>(C2G_Mail_Read{mail->Id})->Details.listAward)
    EXPECT_NE(award.Type, EAwardType::元宝) << "he has already opened the chest with ingots";
  // With the two days above, the checks take place on the eighth and the ninth day. The last one
  // shows that the awards of the longer periods aren't sent twice.
  for (const int days : {6, 1}) {
    waitDays(days);
    waitDays(0);  // the rule for the event in Jingzhou may run before the season turns
    expectMails(1, 1);
  }
  const auto late = lord.ask<G2C_FirstActivity_SignDaily>(C2G_FirstActivity_SignDaily{});
  EXPECT_EQ(late->SignInfo.ListAwardFlag, (std::vector{1, 2})) << "the page must not offer a chest that comes by mail";
  const auto saint = number(EGlobalId::荆州急报困难关卡ID配置);
  const auto key = goBattle(ETeamType::荆州急报高难, saint);
  ASSERT_TRUE(lord.ask<G2C_FirstActivity_DispatchBattle>(C2G_FirstActivity_DispatchBattle{saint}));
  // This variable hides the constant won. The name already means the new variable inside its own
  // initialiser, so the state is written as EBattleResult there.
  const auto won = lord.ask<G2C_FirstActivity_DispatchBalance>(
      C2G_FirstActivity_DispatchBalance{.BattleKey = key, .State = int(EBattleResult::胜利)});
  ASSERT_TRUE(won);
  EXPECT_EQ(won->WuShengInfo.FirstWinAward, 2) << "the page must not offer an award that comes by mail";
  EXPECT_EQ(mails("大战武圣首通奖励"), 1);
}

TEST_F(Midnight, AwardsOfFinishedAffairsAreKept) {
  for (const int general : {3101, 3102, 3103, 3104, 3105})
    lord.player->gain({.Type = EAwardType::武将, .ConfigId = general, .Count = 1});
  // Returns a copy of the affair as it is now, so the state must be asked for again after each
  // change. The affair must be in the list, because the result of the search is used directly.
  const auto affairOf = [&](std::int32_t config) {
    const auto all = lord.ask<G2C_Affairs_List>(C2G_Affairs_List{})->ListAffairs;
    return *std::ranges::find(all, config, &CLS_Affairs::configid);
  };
  constexpr std::int32_t watchOverFields = 1, greatOne = 101;
  for (const auto config : {watchOverFields, greatOne}) {
    const auto affair = affairOf(config);
    std::vector<std::int64_t> generals;
    // Each job needs a general of its own, so the first generals are assigned one by one. They can
    // serve again in the second affair, because the first one has been finished and paid by then.
    for (std::size_t i = 0; i < affair.ListJob.size(); ++i) generals.push_back(lord.player->warriors.at(i).Id);
    ASSERT_TRUE(lord.ask<G2C_Affairs_Begin>(C2G_Affairs_Begin{affair.AffairsIndex, generals}));
    lord.wait(8 * 60);
    // Runs the rules when the eight hours are over, and only then lets a week pass. The finished
    // affair must keep its index and its award over that time.
    waitDays(0);
    waitDays(7);
    ASSERT_TRUE(lord.ask<G2C_Affairs_Award>(C2G_Affairs_Award{affair.AffairsIndex})) << config;
    EXPECT_EQ(affairOf(config).State, 0) << config;  // 0: the player can begin this military affair again
    // The award has just been taken, so a second request for the same index must fail.
    EXPECT_FALSE(lord.ask<G2C_Affairs_Award>(C2G_Affairs_Award{affair.AffairsIndex}));
  }
}

// If a battle lasted over midnight, older versions of the servers stored its points for the city 0, which doesn't exist. The
// trading house may still offer an item, a piece of equipment or a general that has been removed from the tables. Cities may still
// have a building that has been removed. Buildings, sciences, titles and other things may have a level that has been removed.
TEST(OldWorlds, DataOfOlderVersionsCanBeSettled) {
  // The process id keeps test runs that happen at the same time from sharing a folder.
  const auto folder = std::filesystem::temp_directory_path() / ("old-world-" + std::to_string(getpid()));
  std::filesystem::create_directories(folder / "players");
  // The stream is a temporary object, so the file is written and closed at the end of this
  // statement, before the world reads it.
  std::ofstream(folder / "players/1001.json") << R"({"CLS_Info_Base": {"Puid": 1001},
    "Affairs": {"All": [{"AffairsIndex": 1, "configid": 99, "State": 0}, {"AffairsIndex": 2, "configid": 99, "State": 1}]},
    "BanditsNear": {"Info": {"DictBandits": [[1, {"Uid": 1, "ConfigId": 99, "IsAlive": true, "IsFight": true}]]}}})";
  // The first entry gives clan 1 a score of 20 in city 0. The goddess and the boss also belong to
  // clan 1, and the goods on offer belong to player 1001.
  std::ofstream(folder / "world.json") << R"({"ContestScores": {"ByCityAndClan": [[0, [[1, 20]]]]},
    "ClanGoddesses": {"ByClan": [[1, {"Info": {"Advance": 9, "Level": 99}}]]},
    "ClanBosses": {"ByClan": [[1, {"Id": 99}]]},
    "HeldPoints": {"ById": [[13499, {"Id": 13499, "PalyerId": 1001, "BeginTime": 0, "EndTime": 36000000000}]]},
    "Realms": {"ByCountry": [[1, {"Corps": [[99, 1]]}]]},
    "House": {"Items": [{"AuctionInfoBase": {"Puid": 1001}, "ItemInfo": {"Id": 69999999, "Count": 1}}],
              "Equips": [{"AuctionInfoBase": {"Puid": 1001}, "EquipInfo": {"Id": 5, "ConfigId": 29999}}],
              "Warriors": [{"AuctionInfoBase": {"Puid": 1001}, "WarriorInfo": {"Id": 6, "ConfigId": 3999}}]},
    "Cities": {"Known": [{"Id": 101, "Buildings": [{"Type": 2101, "Level": 99}, {"Type": 2102}, {"Type": 2205}, {"Type": 2299}]}]}})";
  {
    // The world lives in a block of its own, so it is destroyed before its folder is removed.
    World world(folder);
    DirectClient lord(world);
    clans::join(*lord.player, true);
    // These levels are set in memory after loading. They go beyond the tables and concern
    // buildings, sciences, the lord, his title and his generals.
    for (auto& building : fief::buildingsOf(*lord.player)) building.Level = 99;
    sciences::scienceOf(*lord.player, 1).Level = 99;
    auto& base = lord.player->base;
    base.Level = base.VipLevel = lord.player->misc.TitleId = 99;
    for (auto& general : lord.player->warriors) general.Level = general.IntensifyId = 99;
    auto& clan = clans::of(*lord.player);
    // The saved data above is for clan 1. If the player were in another clan, the checks of the
    // boss and the goddess would miss that data.
    ASSERT_EQ(clan.Uid, 1);
    clan.Exp = 1'000'000'000;
    for (auto& science : clan.Sciences) science += 99;
    // Runs the rules on three days in a row, so that the midnight work also meets the outdated
    // data. No rule may throw.
    for (int day = 0; day < 3; ++day, lord.wait(24 * 60))
      for (const auto call : EverySecond::all()) EXPECT_NO_THROW(call(*lord.player));
    EXPECT_TRUE(lord.ask<G2C_King_TopScore>(C2G_King_TopScore{}));
    EXPECT_EQ(lord.player->owned({.Type = EAwardType::道具, .ConfigId = 69999999}), 1) << "the item returns to its seller";
    EXPECT_EQ(std::ranges::count(lord.player->equips, 5, &CLS_EquipInfo::Id), 1) << "the piece returns to its seller";
    EXPECT_TRUE(lord.ask<G2C_Equip_ResolveQuality>(C2G_Equip_ResolveQuality{{1}})) << "the piece prevents nothing in the bag";
    EXPECT_TRUE(lord.ask<G2C_Strategy_Map>(C2G_Strategy_Map{})) << "the building doesn't hide the map";
    EXPECT_TRUE(lord.ask<G2C_BuildingPlayer_List>(C2G_BuildingPlayer_List{}));
    EXPECT_TRUE(lord.ask<G2C_Info_GetAll>(C2G_Info_GetAll{}));
    EXPECT_TRUE(lord.ask<G2C_MansionBoss_Info>(C2G_MansionBoss_Info{}));
    EXPECT_TRUE(lord.ask<G2C_Goddess_GetInfo>(C2G_Goddess_GetInfo{}));
    // Level 99 is beyond the table, so the last row must be used instead.
    EXPECT_EQ(lord.player->privileges().Id, table<ConfigVipPrivilege>().back().Id);
    const auto& mails = lord.ask<G2C_Mail_GetAll>(C2G_Mail_GetAll{})->listAward;
    EXPECT_EQ(std::ranges::count(mails, EAwardType::铁矿, &CLS_AwardItem::Type), 1) << "the army at a removed point comes home";
    auto &taught = lord.player->warriors.at(0), &usedUp = lord.player->warriors.at(1);
    // The general needs a low level again, because one of level 99 would leave no room for the
    // rise that the next line expects.
    taught.Level = 1;
    EXPECT_GT(lord.ask<G2C_Warrior_UpLevel>(C2G_Warrior_UpLevel{taught.Id, {usedUp.Id}})->Level, 1);
    EXPECT_EQ(lord.ask<G2C_Guild_ScienceInfo>(C2G_Guild_ScienceInfo{})->ListTechnology.front(), 110);
  }
  std::filesystem::remove_all(folder);
}

}  // namespace
