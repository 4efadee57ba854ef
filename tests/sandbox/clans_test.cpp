// Tests the stand-in servers' rules for clans.
#include "../sandbox/clans.h"

#include "../sandbox/cheats.h"
#include "../sandbox/cities.h"
#include "../sandbox/constants.h"
#include "../sandbox/royal_city.h"
#include "direct_client.h"
#include "protocol/battle/MansionBoss.h"
#include "protocol/battle/Pve.h"
#include "protocol/core/Info.h"
#include "protocol/economy/City.h"
#include "protocol/economy/Item.h"
#include "protocol/economy/Wall.h"
#include "protocol/social/Goddess.h"
#include "protocol/social/GuildSalary.h"
#include "protocol/social/Mail.h"
#include "protocol/social/RedPacket.h"
#include "protocol/world/Bank.h"
#include "protocol/world/Camp.h"
#include "protocol/world/Strategy.h"

namespace {

using Clans = WithWorld;

// While the lord is still a member, the test collects ids of real chests and envelopes. After his
// dismissal it sends one request after another and expects the same refusal for each, so the check
// for membership must come before other reasons to refuse.
TEST_F(Clans, ExpelledMembersAreRefused) {
  DirectClient lord{world};
  lord.player->base.StateId = 1;
  clans::join(*lord.player, false);
  lord.player->gain({.Type = EAwardType::元宝, .Count = 10'000});
  lord.player->gain({.Type = EAwardType::势力豪礼宝箱经验, .Count = 10'000});
  const auto chests = lord.ask<G2C_Guild_BoxInfo>(C2G_Guild_BoxInfo{})->BoxInfo.DictBox;
  const auto envelopes = lord.ask<G2C_Red_Packet_List>(C2G_Red_Packet_List{})->Info;
  // Later lines read the first chest and the first envelope, which would be undefined on empty
  // containers. ASSERT ends the test here, whereas EXPECT would let it run on.
  ASSERT_FALSE(chests.empty() || envelopes.empty());
  clans::dismiss(*lord.player, EGameLogType::被踢出势力);

  // The template parameter gives access to the request's ProtocolId, so a failure names the
  // request that wasn't refused. Without it, all failures would point to the same line.
  const auto isRefused = [&]<class Request>(const Request& request) {
    EXPECT_EQ(lord.resultOf(request), EProtocolResult::你尚未加入势力) << nameOf(Request::ProtocolId);
  };
  // The fold over the comma operator sends the requests one by one from left to right. EXPECT_EQ
  // doesn't stop the test, so one wrong answer doesn't hide those after it.
  const auto refuses = [&](const auto&... requests) { (isRefused(requests), ...); };
  refuses(C2G_Guild_BoxInfo{}, C2G_Guild_BoxGet{chests.begin()->first}, C2G_Guild_BoxGetAll{}, C2G_Guild_BoxLuxuryGet{});
  refuses(C2G_Guild_ShopInfo{}, C2G_Guild_ShopBuy{1, 1}, C2G_Guild_ShopRefresh{});
  refuses(C2G_Guild_DonateInfo{}, C2G_Guild_Donate{1}, C2G_Guild_ScienceInfo{}, C2G_Guild_GetActive{},
          C2G_Guild_ActiveAwardAll{});
  refuses(C2G_Guild_ListMbs{}, C2G_Guild_ListCity{}, C2G_Guild_ListLogRebate{}, C2G_GuildSalary_ListMbs{},
          C2G_Guild_ImpeachInfo{});
  refuses(C2G_Red_Packet_List{}, C2G_Get_Red_Packet{envelopes.front().RedPacketsID},
          C2G_Give_Red_Packet{.Sugar = 10, .Number = 1});
  refuses(C2G_MansionBoss_Info{}, C2G_MansionBoss_Battle{}, C2G_Goddess_GetInfo{}, C2G_Goddess_Donate{1}, C2G_Bank_RobberFight{});
}

// The giver leaves between giving the envelope and its expiry, so the refund has to find him
// without the help of his membership.
TEST_F(Clans, ExpiredEnvelopesAreRefundedEvenIfTheGiverHasLeftHisClan) {
  DirectClient lord{world};
  clans::join(*lord.player, false);
  lord.player->gain({.Type = EAwardType::元宝, .Count = 100});
  ASSERT_TRUE(lord.ask<G2C_Give_Red_Packet>(C2G_Give_Red_Packet{.Sugar = 100, .Number = 50}));
  clans::dismiss(*lord.player, EGameLogType::脱离势力);
  // This moves only the clock, by 1,500 minutes or 25 hours. Nothing happens on the servers until
  // the periodic functions are called on the next line.
  lord.wait(25 * 60);
  for (const auto call : EverySecond::all()) call(*lord.player);
  const auto mails = lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
  // Exactly one mail is expected: none would mean that the rest of the envelope is lost, and two
  // that it is paid back twice.
  EXPECT_EQ(std::ranges::count(mails, "红包退还", &CLS_MailInfo::Title), 1);
}

TEST_F(Clans, APaidChestWithoutRoomBecomesAnItem) {
  DirectClient lord{world};
  clans::found(*lord.player, "桃园");
  // The condition is <=, so the body runs once more than the limit allows. With a limit of 10, for
  // example, it would grant 11 chests, and the last one finds no room.
  for (int i = 0; i <= number(EGlobalId::势力宝箱玩家拥有上限); ++i)
    lord.player->gain({.Type = EAwardType::充值势力宝箱, .ConfigId = 6, .Count = 1});
  const CLS_AwardItem item{.Type = EAwardType::道具, .ConfigId = 64'000'016, .Count = 1};
  const C2G_Item_Use use{.Id = item.ConfigId, .Count = 1};
  EXPECT_EQ(lord.player->owned(item), 1);
  // The item can't be used while the chests still fill all places. The refusal must also leave the
  // item with the player, or the use after the expiry would fail.
  EXPECT_EQ(lord.resultOf(use), EProtocolResult::不可使用);
  lord.wait(25 * 60);  // the chests expire
  EXPECT_TRUE(lord.ask<G2C_Item_Use>(use));
  EXPECT_EQ(lord.player->owned(item), 0);
}

// The lord loses access in two steps: first his clan loses the city, then he loses his clan.
// Requests are checked after each step, because the expected reason differs between them.
TEST_F(Clans, OnlyMembersOfTheHoldingClanCanUseACity) {
  constexpr std::int32_t ore = 65'000'001, office = 1;
  DirectClient lord{world};
  lord.player->base.StateId = 1;
  lord.player->gain({.Type = EAwardType::道具, .ConfigId = ore, .Count = 60});
  clans::join(*lord.player, false);
  const auto city = clans::of(*lord.player).Cities.begin()->first;
  // This gift of 1 ore succeeds and shows that the request is valid in itself, so the later
  // refusals come from the change of ownership.
  const C2G_CityBuilding_Build gift{.Uid = city, .Pos = office, .DictBuildUse = {{ore, 1}}};
  EXPECT_EQ(lord.resultOf(gift), EProtocolResult::成功);
  EXPECT_EQ(lord.resultOf(C2G_CityBuilding_List{city}), EProtocolResult::成功);

  // Only the gifts depend on the parameter. The visits are refused with the same reason in both
  // calls, even when the lord has no clan at all.
  const auto refuses = [&](EProtocolResult why) {
    const std::array gifts{lord.resultOf(C2G_CityBuilding_Build{.Uid = city, .Pos = office, .DictBuildUse = {{ore, 2}}}),
                           lord.resultOf(C2G_City_DepotInfo{city}), lord.resultOf(C2G_Wall_Repair{city, 2}),
                           lord.resultOf(C2G_Wall_MakeWork{city, 2})};
    // The count equals the size only if each of the answers is the expected one, so a single
    // differing result fails the check.
    EXPECT_EQ(std::ranges::count(gifts, why), std::ssize(gifts));
    const std::array visits{lord.resultOf(C2G_CityBuilding_List{city}), lord.resultOf(C2G_Wall_Info{city}),
                            lord.resultOf(C2G_Camp_Info{city}), lord.resultOf(C2G_City_ShopInfo{city}),
                            lord.resultOf(C2G_City_ShopBuy{city, 1, 1})};
    EXPECT_EQ(std::ranges::count(visits, EProtocolResult::你的势力没有占领这个城池), std::ssize(visits));
  };
  Player& enemy = world.create(1002);
  // "auto" copies the amount here. A reference would follow the clan's gold through the conquest,
  // and the comparison below would compare the value with itself.
  const auto gold = clans::found(enemy, "桃园").Gold;
  clans::seize(world, city, &clans::of(enemy));
  EXPECT_GT(clans::of(enemy).Gold, gold) << "the conquerors plunder the city's revenue";
  refuses(EProtocolResult::你的势力没有占领这个城池);
  // The order matters: the lord must first be refused as a member of the clan that lost the city,
  // and only then as a player without a clan.
  clans::dismiss(*lord.player, EGameLogType::被踢出势力);
  refuses(EProtocolResult::你尚未加入势力);
  // Of 60 ore, only the accepted gift of 1 is gone. The refused gifts of 2, sent once in each
  // round, have taken nothing.
  EXPECT_EQ(lord.player->owned({.Type = EAwardType::道具, .ConfigId = ore}), 59);
}

TEST_F(Clans, AcceptingAllApplicantsStopsWhenTheClanIsFull) {
  DirectClient lord{world};
  auto& clan = clans::found(*lord.player, "桃园");
  // The founder already fills one place, so a limit of 50, for example, would leave 49 free.
  const auto free = clans::details(world, clan).CountMember.Limit - 1;
  constexpr std::int64_t waiting = 2;
  // This creates two applicants more than there are places. With 49 free places the ids would run
  // from 2001 to 2051, which makes 51 applicants. They are put into the list directly, without
  // requests of their own.
  for (std::int64_t id = 2001; id <= 2000 + free + waiting; ++id) clan.Applicants.push_back(world.create(id).id());
  const C2G_Guild_ApplyAction all{.HandleAction = int(EHandleAction::同意全部)};
  // The answer is an error although the request has an effect: applicants are admitted until the
  // clan is full, and the others stay in the list of applicants.
  EXPECT_EQ(lord.resultOf(all), EProtocolResult::势力人数已满);
  EXPECT_EQ(std::ssize(lord.ask<G2C_Guild_ListMbs>(C2G_Guild_ListMbs{})->ListMember), 1 + free);
  EXPECT_EQ(std::ssize(lord.ask<G2C_Guild_ListApply>(C2G_Guild_ListApply{})->ListApply), waiting);
}

TEST_F(Clans, TheRoyalCityCountsInEveryList) {
  DirectClient lord{world};
  lord.player->base.StateId = 1;
  clans::join(*lord.player, true);
  const auto& clan = clans::of(*lord.player);
  const auto cities = lord.ask<G2C_Guild_ListCity>(C2G_Guild_ListCity{})->ListCity.size();
  // The royal city isn't among clan.Cities, so code that counts a clan's cities has to add it. The
  // chests and the race below are held to the same total.
  EXPECT_EQ(cities, clan.Cities.size() + 1);
  EXPECT_EQ(lord.ask<G2C_Guild_BoxInfo>(C2G_Guild_BoxInfo{})->BoxInfo.DictBox.size(), cities);  // one chest from each city
  const auto race = lord.ask<G2C_Guild_ListTop>(C2G_Guild_ListTop{})->ListTop;
  EXPECT_EQ(std::ranges::find(race, clan.Uid, &CLS_GuildTopInfo::GuildUid)->CountCity, std::int32_t(cities));
}

TEST_F(Clans, TheRoyalCityCanHaveAGovernorAndBeTheCapital) {
  DirectClient lord{world};
  Player& winner = world.create(1002);
  lord.player->base.StateId = winner.base.StateId = 1;
  clans::join(*lord.player, true);
  const auto royal = royal_city::holderFor(*lord.player).CityUid;
  // The new governor has to be someone other than the lord. Otherwise the check after the
  // appointment couldn't be told from the one before it.
  const auto member = clans::members(world, clans::of(*lord.player)).back()->id();
  // Each call requests the list again, so it shows the servers' present state and not a copy from
  // before the last change.
  const auto governor = [&] {
    const auto cities = lord.ask<G2C_Guild_ListCity>(C2G_Guild_ListCity{})->ListCity;
    return std::ranges::find(cities, royal, &CLS_CityInfo4Guild::Uid)->LeaderPuid;
  };
  EXPECT_EQ(governor(), lord.player->id());  // at first, the leader governs the city himself
  EXPECT_TRUE(lord.ask<G2C_Guild_SetCityLeader>(C2G_Guild_SetCityLeader{royal, member}));
  EXPECT_EQ(governor(), member);
  EXPECT_TRUE(lord.ask<G2C_Guild_RemoveCityLeader>(C2G_Guild_RemoveCityLeader{royal}));
  // 0 stands for no governor. After a removal the office stays empty and doesn't fall back to the
  // leader, who held it at first.
  EXPECT_EQ(governor(), 0);

  EXPECT_TRUE(lord.ask<G2C_Guild_SetCapitalCity>(C2G_Guild_SetCapitalCity{royal}));
  EXPECT_EQ(lord.player->base.MyCapitalCity, royal);
  clans::found(winner, "桃园");
  royal_city::crown(winner);
  // When another clan wins the royal city, a capital there can't remain. It moves to the first of
  // the clan's own cities, and the lost city can't be chosen again.
  EXPECT_EQ(lord.player->base.MyCapitalCity, clans::of(*lord.player).Cities.begin()->first);
  EXPECT_EQ(lord.resultOf(C2G_Guild_SetCapitalCity{royal}), EProtocolResult::你的势力没有占领这个城池);
}

TEST_F(Clans, MissedWarReportsAreSentAtTheNextLogin) {
  DirectClient lord{world};
  lord.player->base.StateId = 1;
  clans::join(*lord.player, false);
  // Requesting all information stands for a login. Each request clears the received messages, so
  // the result concerns this login and not an earlier one.
  const auto isTold = [&] {
    EXPECT_TRUE(lord.ask<G2C_Info_GetAll>(C2G_Info_GetAll{}));
    return lord.hasReceived<G2C_Guild_NotifySituation>();
  };
  EXPECT_FALSE(isTold());  // new members aren't told about earlier wars
  // The clock stands still unless a test moves it. Without this minute, the war would happen at
  // the same moment as the login before it.
  lord.wait(1);
  clans::recordWar(clans::of(*lord.player), EGameLogType::正在被进攻, *lord.player, 102);
  EXPECT_TRUE(isTold());
  EXPECT_TRUE(lord.ask<G2C_Guild_ListLogSituation>(C2G_Guild_ListLogSituation{}));
  // The lord has now been told and has opened the log, so the next login must stay silent.
  EXPECT_FALSE(isTold());
}

// Two members of one clan start battles, but a rival takes the city before they report them. Both
// late reports, one against the wall and one against guards, must lead to a mail instead of being
// lost.
TEST_F(Clans, AMailSaysThatAnotherClanHasTakenTheBesiegedCity) {
  constexpr std::int32_t city = 605, innerCity = 1, westernWall = 2, lineUp = int(ETeamType::城战系统);
  DirectClient client{world};
  Player &lord = *client.player, &rival = world.create(1002), &ally = world.create(1003);
  for (auto* member : {&lord, &ally}) clans::join(*member, false);
  clans::found(rival, "桃园");
  const auto attack = [&](Player& by, std::int32_t camp) {
    // One client acts for all three players. Requests are answered for whoever is its current
    // player, so this has to be set before each change of side.
    client.player = &by;
    by.gain({.Type = EAwardType::全兵种兵力, .Count = 10'000});
    client.ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{lineUp, {{0, by.warriors.at(0).Id}}}});
    EXPECT_TRUE(client.ask<G2C_Strategy_Attack>(C2G_Strategy_Attack{city, camp}));
    return client.ask<G2C_Pve_GoBattle>(C2G_Pve_GoBattle{lineUp})->BattleCode;
  };
  const auto report = [&](Player& by, std::int64_t battle) {
    client.player = &by;
    // The damage is far beyond what a wall can bear, so a single report is enough to bring it
    // down.
    EXPECT_TRUE(client.ask<G2C_Strategy_AttackWallBalance>(
        C2G_Strategy_AttackWallBalance{.BattleCode = battle, .WallHpDamage = 1'000'000'000}));
  };
  // These battles must begin before the rival's. Their codes are kept and reported only after the
  // city has changed hands.
  const auto late = attack(lord, westernWall), lateAgainstGuards = attack(ally, westernWall);
  // The rival breaks through from the outside: first the western wall, then the inner city. The
  // second report makes him the holder.
  for (const auto camp : {westernWall, innerCity}) report(rival, attack(rival, camp));
  ASSERT_EQ(clans::holderOf(world, city), &clans::of(rival));
  // The mails are those of the client's current player. That is the lord after his report, and the
  // ally once he has been set below.
  const auto countMails = [&] {
    const auto mails = client.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
    return std::ranges::count(mails, "城池已被占领", &CLS_MailInfo::Title);
  };
  report(lord, late);
  EXPECT_EQ(countMails(), 1);
  client.player = &ally;
  EXPECT_TRUE(client.ask<G2C_Strategy_AttackNpcBalance>(C2G_Strategy_AttackNpcBalance{.BattleCode = lateAgainstGuards}));
  EXPECT_EQ(countMails(), 1);
}

// The garrison's page and the siege screen must show the same number of living guards, and
// attackers must meet exactly that many before none is left.
TEST_F(Clans, BesiegersMustBeatAllGuardsThatTheGarrisonShows) {
  constexpr std::int32_t westernWall = 2, lineUp = int(ETeamType::城战系统);
  DirectClient client{world};
  Player &lord = *client.player, &rival = world.create(1002);
  clans::join(lord, false);
  clans::found(rival, "桃园");
  // The notice about the matched opponent isn't an answer to a request. It reaches the test only
  // if the rival is linked to the client.
  rival.client = &client;
  const auto city = clans::of(lord).Capital;
  const auto guards = [&] {  // living guards on the garrison's page and on the siege screen
    client.player = &lord;
    const auto shown = client.ask<G2C_Camp_Info>(C2G_Camp_Info{city})->DictCamp.at(westernWall).DictCampNpc;
    const auto met = client.ask<G2C_Strategy_FightInfo>(C2G_Strategy_FightInfo{city})->CityInfo.DictCamp.at(westernWall);
    return std::pair(int(std::ranges::count_if(shown, [](const auto& guard) { return guard.second.IsAlive; })),
                     met.CountNpcAlive);
  };
  // The attack only puts the rival in line. The clock must move and the periodic functions must
  // run before he is matched, and the kind of notice then tells whether he met a guard.
  const auto meetsGuard = [&] {  // attacks, and wins if the opponent is a guard
    client.player = &rival;
    rival.gain({.Type = EAwardType::全兵种兵力, .Count = 10'000});
    client.ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{lineUp, {{0, rival.warriors.at(0).Id}}}});
    const auto battle = client.ask<G2C_Pve_GoBattle>(C2G_Pve_GoBattle{lineUp})->BattleCode;
    EXPECT_TRUE(client.ask<G2C_Strategy_Attack>(C2G_Strategy_Attack{city, westernWall}));
    client.wait(1);
    for (const auto call : EverySecond::all()) call(rival);
    if (!client.hasReceived<G2C_Strategy_NotifyMatchingAttackNpc>()) return false;
    return client.ask<G2C_Strategy_AttackNpcBalance>(C2G_Strategy_AttackNpcBalance{.BattleCode = battle, .BattleResult = 1})
        .has_value();
  };
  EXPECT_EQ(guards(), std::pair(1, 1));  // a garrison of level 1
  completeCapital(lord);
  // Each victory removes one guard from both views: (5, 5) before the first attack, (1, 1) before
  // the fifth and (0, 0) after it.
  for (int left = 5; left > 0; --left) {
    EXPECT_EQ(guards(), std::pair(left, left));
    EXPECT_TRUE(meetsGuard());
  }
  EXPECT_EQ(guards(), std::pair(0, 0));
  EXPECT_FALSE(meetsGuard());
  // The six attacks took one minute each, which is too short for a guard to return. After 30 more
  // minutes all five are back.
  client.wait(30);
  EXPECT_EQ(guards(), std::pair(5, 5));
}

TEST_F(Clans, AFallenWallStaysFallenAndEndsTheWaitOfBothSides) {
  constexpr std::int32_t westernWall = 2, lineUp = int(ETeamType::城战系统), wallBuilding = int(EBuildingType::城墙);
  DirectClient client{world};
  Player &defender = *client.player, &breaker = world.create(1002), &late = world.create(1003);
  clans::join(defender, true);
  clans::found(breaker, "桃园");
  // The latecomer joins the breaker's clan, so he can wait as an attacker while the defender waits
  // on the other side.
  clans::admit(late, clans::of(breaker));
  const auto city = clans::of(defender).Capital;
  for (auto* player : {&defender, &breaker, &late}) {
    player->client = &client;
    client.player = player;
    player->gain({.Type = EAwardType::全兵种兵力, .Count = 10'000});
    client.ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{lineUp, {{0, player->warriors.at(0).Id}}}});
  }
  const auto wall = [&] { return cities::wallOf(world, city, westernWall).Value; };
  // The player starts to wait at a standing wall, which then falls. He must be told that the wait
  // is over, and a minute later the wall must still be at 0 without a match against it.
  const auto waitsInVain = [&](Player& player, const auto& request) {
    client.player = &player;
    EXPECT_EQ(client.resultOf(request), EProtocolResult::成功);
    cities::damageWall(world, city, westernWall, 1'000'000'000);
    for (const auto call : EverySecond::all()) call(player);
    // This is read before the second round, because received messages pile up until the next
    // request. Read later, it couldn't show that the notice came at once.
    const bool isTold = client.hasReceived<G2C_Strategy_NotifyMatchingEndDefense>();
    client.wait(1);
    for (const auto call : EverySecond::all()) call(player);
    return isTold && wall() == 0 && !client.hasReceived<G2C_Strategy_NotifyMatchingAttackWall>();
  };
  EXPECT_TRUE(waitsInVain(defender, C2G_Strategy_Defense{city, westernWall}));
  // The first check has left the wall at 0. The attacker's wait needs a wall that still stands and
  // can fall.
  cities::rebuildWalls(world, city);
  EXPECT_TRUE(waitsInVain(late, C2G_Strategy_Attack{city, westernWall}));

  // A higher level doesn't restore it, but a repair does, and all players see this.
  client.player = &defender;
  defender.of<Cheats>().FreeCity = true;
  const auto places = client.ask<G2C_CityBuilding_List>(C2G_CityBuilding_List{city})->DictBuilding;
  // The building is looked up by its type, so the test doesn't depend on the number of its site.
  const auto place = std::ranges::find(places, wallBuilding, [](const auto& each) { return each.second.BuildingType; })->first;
  const std::int32_t ore = 65'000'001;
  defender.gain({.Type = EAwardType::道具, .ConfigId = ore, .Count = 1});
  EXPECT_TRUE(client.ask<G2C_CityBuilding_Build>(C2G_CityBuilding_Build{.Uid = city, .Pos = place, .DictBuildUse = {{ore, 1}}}));
  EXPECT_EQ(wall(), 0);
  // These stocks are there to pay for the repair, so that a lack of them doesn't stop it.
  for (const auto kind : {EAwardType::银两, EAwardType::木材, EAwardType::铁矿})
    defender.gain({.Type = kind, .Count = 1'000'000});
  EXPECT_TRUE(client.ask<G2C_Wall_Repair>(C2G_Wall_Repair{city, westernWall}));
  EXPECT_TRUE(client.hasReceived<G2C_Strategy_NotifyRefreshWallHp>());
  EXPECT_GT(wall(), 0);
}

TEST_F(Clans, WhoeverLeavesHisClanStopsWaitingAtAWall) {
  constexpr std::int32_t westernWall = 2, lineUp = int(ETeamType::城战系统);
  DirectClient client{world};
  clans::join(*client.player, false);
  const auto city = clans::of(*client.player).Capital;
  client.player->gain({.Type = EAwardType::全兵种兵力, .Count = 10'000});
  client.ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{lineUp, {{0, client.player->warriors.at(0).Id}}}});
  EXPECT_TRUE(client.ask<G2C_Strategy_Defense>(C2G_Strategy_Defense{city, westernWall}));
  clans::dismiss(*client.player, EGameLogType::脱离势力);
  for (const auto call : EverySecond::all()) call(*client.player);
  // The lord didn't ask to stop waiting. The notice must come from his dismissal or from the
  // periodic functions after it, as messages are kept since his request to defend.
  EXPECT_TRUE(client.hasReceived<G2C_Strategy_MatchingCancel>());
}

TEST_F(Clans, OnlyLeadersWhoHaveBeenOfflineForDaysCanBeImpeached) {
  DirectClient lord{world};
  lord.player->base.StateId = 1;
  clans::join(*lord.player, false);
  auto& clan = clans::of(*lord.player);
  // The clan is held by reference, so this changes the leader on the servers themselves. The lord
  // then asks as an ordinary member.
  const auto stateUnder = [&](std::int64_t leader) {
    clan.Leader = leader;
    return lord.ask<G2C_Guild_ImpeachInfo>(C2G_Guild_ImpeachInfo{})->ImpeachInfo.ImpeachState;
  };
  constexpr std::int64_t away = 19, online = 7, gone = 0;
  EXPECT_EQ(stateUnder(away), EGuildImpeachState::可弹劾);
  EXPECT_EQ(stateUnder(online), EGuildImpeachState::不可弹劾);
  // A clan whose leader id is 0 has nobody who could come back, so impeachment is open there too.
  EXPECT_EQ(stateUnder(gone), EGuildImpeachState::可弹劾);
}

TEST_F(Clans, MembersHaveTheStateOfTheirClan) {
  DirectClient lord{world};
  auto& player = *lord.player;
  // Both fields start with 7. Admission replaces StateId with the clan's state, and after the
  // dismissal StateId must be 7 again.
  player.base.StateId = player.base.StateIdPersonal = 7;
  clans::admit(player, clans::all(world).front());
  EXPECT_EQ(player.base.StateId, clans::of(player).StateId);
  EXPECT_TRUE(lord.ask<G2C_CityBuilding_List>(C2G_CityBuilding_List{701})) << "he can still enter the neutral city of his home";
  clans::dismiss(player, EGameLogType::脱离势力);
  EXPECT_EQ(player.base.StateId, 7);
}

TEST_F(Clans, AcceptAnAllianceAfterSomeTime) {
  DirectClient lord{world};
  lord.player->base.StateId = 1;
  clans::join(*lord.player, true);
  const auto other = lord.ask<G2C_Guild_ListDiplomacy>(C2G_Guild_ListDiplomacy{})->ListGuildInfoBase.front().Uid;
  // The periodic functions run before the look at the player's own list, since it is they that
  // complete a pending alliance.
  const auto isAllied = [&] {
    for (const auto call : EverySecond::all()) call(*lord.player);
    return std::ranges::count(lord.player->misc.ListAlliance, other) > 0;
  };
  EXPECT_TRUE(lord.ask<G2C_Guild_AllianceApply>(C2G_Guild_AllianceApply{other}));
  EXPECT_FALSE(isAllied());
  lord.wait(1);
  EXPECT_TRUE(isAllied());
  EXPECT_TRUE(lord.ask<G2C_Guild_AllianceRemove>(C2G_Guild_AllianceRemove{other}));
  // Unlike the start of an alliance, its end needs no waiting: the clock hasn't moved since the
  // last check.
  EXPECT_FALSE(isAllied());
}

}  // namespace
