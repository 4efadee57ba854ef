// Tests the armies on the exile maps, where players have forts. Armies scout, plunder, take revenge, help clan members, and dig
// for treasures.
#include <gmock/gmock.h>

#include "../sandbox/cheats.h"
#include "../sandbox/clans.h"
#include "../sandbox/exile.h"
#include "../sandbox/friends.h"
#include "../sandbox/simulated_players.h"
#include "direct_client.h"
#include "protocol/battle/Pve.h"
#include "protocol/core/Buff.h"
#include "protocol/social/Friend.h"
#include "protocol/social/Guild.h"
#include "protocol/social/Mail.h"

namespace {

using enum EMailType;

// Gives one player of level 30 a clan, a fort and the cheat WinsOnMap, then checks what follows
// when armies set out: which reports arrive, who strikes back, who keeps a treasure and when help
// ends. The tests send requests through lord and let time pass until an army reaches a state or
// comes home. pass moves the clock and runs the rules of EverySecond, while stateOf and
// reachesState look at a player's first army. Some tests point lord.player at somebody else to
// send that person's requests, but player keeps naming the player of the fixture.
class Marches : public WithWorld {
protected:
  DirectClient lord{world};
  // This reference is bound once, from lord, so lord must be declared before it. It doesn't follow
  // later changes of lord.player.
  Player& player = *lord.player;

  Marches() {
    player.base.Level = 30;
    player.base.StateId = 1;
    player.of<Cheats>().WinsOnMap = true;
    clans::join(player, false);
    exile::giveFort(player);
    lord.ask<G2C_Exile_MapInfo>(C2G_Exile_MapInfo{.StateId = -1});  // opening the map places simulated players on it
  }

  // Puts the player's first general in place 0. Each march uses this same general, so an earlier
  // march must be over before the next one begins.
  OrderedMap<std::int32_t, std::int64_t> army() const { return {{0, player.warriors.at(0).Id}}; }
  // The rules run once per call, after the clock has moved, however many minutes have passed.
  // Callers that wait for a change therefore repeat pass(1). The rules are called for the
  // fixture's player, even if lord.player is somebody else.
  void pass(int minutes) {
    lord.wait(minutes);
    for (const auto call : EverySecond::all()) call(player);
  }
  static EExileArmyState stateOf(Player& of) { return exile::armiesOf(of).at(0).Info.ArmyState; }
  // Looks once a minute, at most 100 times, and the last comparison decides the result. The army
  // must still exist at each look, because stateOf reads the first element.
  bool reachesState(EExileArmyState state) {
    for (int tries = 0; tries < 100 && stateOf(player) != state; ++tries) pass(1);
    return stateOf(player) == state;
  }
};

TEST_F(Marches, NewPlayersGetNeighbours) {
  constexpr int mapsOfRegion = 3;
  const auto region = exile::baseOf(player).ExileIndex.StateId;
  for (int count = 1; count <= mapsOfRegion * exile::slotsOnMap; ++count) {
    auto& newcomer = world.create(2000 + count);
    newcomer.base.StateId = region + 5;
    const auto home = exile::baseOf(newcomer).ExileIndex;
    if (count <= exile::slotsOnMap) EXPECT_EQ(home.StateId, region) << count;
    // Places count from 0 across the three maps, so an index of 3 * slotsOnMap would already lie
    // behind the last one.
    EXPECT_LT(home.StateIndex, mapsOfRegion * exile::slotsOnMap) << "there is no such map";
  }
}

TEST_F(Marches, ScoutsAndRaidsSendReports) {
  // Waits up to 200 * 5 = 1000 minutes. The mail alone isn't enough: the player's armies must also
  // be gone from the list, so that the next march starts with everybody at home.
  const auto reported = [&](EMailType kind) {
    for (int tries = 0; tries < 200; ++tries) {
      for (const auto call : EverySecond::all()) call(player);
      const auto mails = lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
      const bool home = exile::armiesOf(player).empty();
      if (home && std::ranges::count(mails, kind, &CLS_MailInfo::MailType) > 0) return true;
      lord.wait(5);
    }
    return false;
  };

  auto strangers = simulatedPlayers(world);
  // Members of the player's own clan must go before the first and the last are picked, because the
  // targets have to be strangers.
  std::erase_if(strangers, [&](const Player* other) { return other->base.GuildUid == player.base.GuildUid; });
  // The test relies on the order of the list: scouting the first must succeed and scouting the
  // last must fail.
  const auto beginner = strangers.front()->id(), champion = strangers.back()->id();
  ASSERT_TRUE(lord.ask<G2C_Exile_Scout>(C2G_Exile_Scout{.PuidOpp = beginner}));
  EXPECT_TRUE(reported(侦查邮件侦查成功));
  // Call this only for a kind of mail that has already arrived, because the result of the search
  // is used without a comparison with the end.
  const auto read = [&](EMailType kind) {
    const auto mails = lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
    return lord.ask<G2C_Mail_Read>(C2G_Mail_Read{std::ranges::find(mails, kind, &CLS_MailInfo::MailType)->Id})->Details;
  };
  const auto counted = read(侦查邮件侦查成功).ListScout.at(0);
  ASSERT_TRUE(lord.ask<G2C_Exile_Scout>(C2G_Exile_Scout{.PuidOpp = champion}));
  EXPECT_TRUE(reported(侦查邮件侦查失败));

  ASSERT_TRUE(lord.ask<G2C_Exile_Attack>(C2G_Exile_Attack{.DictWarriorUid = army(), .PuidOpp = beginner}));
  EXPECT_TRUE(reported(战报邮件流亡军进攻胜利));
  const auto met = read(战报邮件流亡军进攻胜利).ListBattle.at(0).RoleDef;
  EXPECT_GT(counted.Soldier, 0);
  // What the scouts counted must equal what the army met later, although time has passed between
  // the two reports.
  EXPECT_EQ(std::pair(counted.Soldier, counted.CombatPower), std::pair(met.Soldier, met.CombatPower));
  EXPECT_TRUE(reported(侦查邮件被侦查));
  // The simulated player who was plundered takes revenge. A member of the player's clan helps to defend the player's fort.
  EXPECT_TRUE(reported(战报邮件流亡军支援胜利) || reported(战报邮件流亡军支援失败));
}

TEST_F(Marches, SoldiersInTheFortDefendIt) {
  constexpr std::int32_t soldiers = 100;
  player.gain({.Type = EAwardType::步兵兵力, .Count = soldiers});
  ASSERT_TRUE(lord.ask<G2C_Exile_DefenseSoldiers>(C2G_Exile_DefenseSoldiers{soldiers}));
  // From here on lord sends the requests of the enemy, and player is the defender whose fort is
  // scouted.
  Player& enemy = *(lord.player = &world.create(1002));
  enemy.base.Level = 30;
  exile::giveFort(enemy);
  ASSERT_TRUE(lord.ask<G2C_Exile_Scout>(C2G_Exile_Scout{.PuidOpp = player.id()}));
  for (int tries = 0; tries < 100 && !exile::armiesOf(enemy).empty(); ++tries) pass(1);
  const auto mails = lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
  const auto report = std::ranges::find(mails, 侦查邮件侦查成功, &CLS_MailInfo::MailType);
  ASSERT_NE(report, mails.end());
  const auto defence = lord.ask<G2C_Mail_Read>(C2G_Mail_Read{report->Id})->Details.ListScout.at(0);
  // The 100 soldiers in the fort count as a combat power of 100 / 5 = 20.
  EXPECT_EQ(std::pair(defence.Soldier, defence.CombatPower), std::pair(soldiers, soldiers / 5));
}

TEST_F(Marches, ReportsOfARaidMentionSpoilsOnlyIfThereAreAny) {
  Player &attacker = player, &victim = world.create(1002);
  exile::giveFort(victim);
  // Ends the victim's truce at once, so that it doesn't stand in the way of the raid.
  victim.of<NewcomersTruce>().Ends = DateTime::Now();
  // Without iron and food, the wood that each case sets decides alone whether there are spoils.
  victim.base.Iron = victim.base.Food = 0;
  // Reads as the given player and then gives lord back to the attacker, who sends the next army.
  // In the second round there are two reports of the same kind, so the one with the highest id is
  // taken. At least one must exist.
  const auto report = [&](Player& reader, EMailType kind) {
    lord.player = &reader;
    const auto mails = lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
    const auto latest = std::ranges::max(mails | std::views::filter([&](const auto& mail) { return mail.MailType == kind; }), {},
                                         &CLS_MailInfo::Id);
    const auto body = lord.ask<G2C_Mail_Read>(C2G_Mail_Read{latest.Id})->Details.Body;
    lord.player = &attacker;
    return body;
  };
  const struct {
    std::int64_t wood;
    const char *toAttacker, *toVictim;
  } cases[]{{0, "未能掠得物资", "物资无损"}, {1'000'000, "满载而归", "物资被掠走"}};
  for (const auto& each : cases) {
    victim.base.Wood = each.wood;
    ASSERT_TRUE(lord.ask<G2C_Exile_Attack>(C2G_Exile_Attack{.DictWarriorUid = army(), .PuidOpp = victim.id()}));
    for (int tries = 0; tries < 100 && !exile::armiesOf(player).empty(); ++tries) pass(1);
    EXPECT_THAT(report(attacker, 战报邮件流亡军进攻胜利), testing::HasSubstr(each.toAttacker));
    EXPECT_THAT(report(victim, 战报邮件流亡军防守失败), testing::HasSubstr(each.toVictim));
  }
}

TEST_F(Marches, ThePracticeRaidOfTheTutorialSparesFriends) {
  // Frees the general and removes the army by hand, so that a second raid can begin without
  // waiting for the first to return.
  const auto raided = [&] {
    player.warriors.at(0).InExileAtt = false;
    exile::armiesOf(player).clear();
    EXPECT_TRUE(lord.ask<G2C_Exile_Attack>(C2G_Exile_Attack{.DictWarriorUid = army(), .PuidOpp = -1}));
    return exile::armiesOf(player).at(0).Info.InfoSimpleOpp.Puid;
  };
  const auto stranger = raided();
  ASSERT_TRUE(lord.ask<G2C_Friend_Apply>(C2G_Friend_Apply{.Uid = stranger}));
  // The stranger accepts the request only after some time, so the test waits up to 1000 minutes
  // for the friendship.
  for (int minutes = 0; minutes < 1000 && !isFriend(player, *world.find(stranger)); ++minutes) pass(1);
  EXPECT_NE(raided(), stranger);
}

TEST_F(Marches, OnlyThePracticeRaidOfTheTutorialIsNotAvenged) {
  std::int64_t victim = -1;  // lets the server choose the target
  // The first call raids a target that the server chooses and stores its id in victim. The second
  // call therefore attacks the same player by id, and only the way of choosing the target differs.
  const auto isAvenged = [&] {
    EXPECT_TRUE(lord.ask<G2C_Exile_Attack>(C2G_Exile_Attack{.DictWarriorUid = army(), .PuidOpp = victim}));
    victim = exile::armiesOf(player).at(0).Info.InfoSimpleOpp.Puid;
    EXPECT_TRUE(reachesState(EExileArmyState::进攻撤回途中));
    return !exile::armiesOf(*world.find(victim)).empty();
  };
  lord.wait(24 * 60);  // the truce of a new player is over
  EXPECT_FALSE(isAvenged());
  // The truce had run out before the practice raid, so the raid must have renewed it. The ordinary
  // attack below ends it again.
  EXPECT_TRUE(player.of<NewcomersTruce>().holds());
  while (!exile::armiesOf(player).empty()) pass(1);
  EXPECT_TRUE(isAvenged());
  EXPECT_FALSE(player.of<NewcomersTruce>().holds());
}

TEST_F(Marches, TheClientLearnsThatATruceIsRenewed) {
  pass(1);
  lord.wait(1);
  ASSERT_TRUE(lord.ask<G2C_Exile_Attack>(C2G_Exile_Attack{.DictWarriorUid = army(), .PuidOpp = -1}));
  pass(1);
  EXPECT_TRUE(lord.hasReceived<G2C_Buff_Info>());
}

TEST_F(Marches, HelpForAClanEndsWhenThePlayerLeavesIt) {
  const auto fellow = clans::members(world, clans::of(player)).front()->id();
  ASSERT_TRUE(lord.ask<G2C_Exile_Assist>(C2G_Exile_Assist{.DictWarriorUid = army(), .PuidOpp = fellow}));
  ASSERT_TRUE(reachesState(EExileArmyState::支援驻扎中));
  ASSERT_TRUE(lord.ask<G2C_Guild_TryLeave>(C2G_Guild_TryLeave{}));
  // No time passes after the request to leave, so the request itself must send the army home.
  EXPECT_EQ(stateOf(player), EExileArmyState::支援撤回途中);
}

TEST_F(Marches, ATreasureGoesToThePlayerWhoHeldItLongest) {
  using enum EExileArmyState;
  constexpr std::int64_t treasure = 1;
  // Replaces all armies of a player with one that is already digging, without a march. With
  // minutesAgo = 5, it has held the treasure since 300 seconds before now. Its own end is an hour
  // away, so it can't simply run out during the test.
  const auto digs = [&](Player& other, std::int32_t state, int minutesAgo) {
    other.base.StateId = state;
    const auto now = DateTime::Now();
    exile::armiesOf(other) = {{{.DictWarriorUid = {{0, other.warriors.at(0).Id}},
                                .ThuntPosOpp = {1, 0, 4},
                                .ArmyType = EExileArmyType::摸金寻宝队伍,
                                .ArmyState = 摸金寻宝驻扎中,
                                .DtStart = now.AddSeconds(-60 * minutesAgo),
                                .DtEnd = now.AddSeconds(3600)},
                               treasure}};
  };
  const auto stays = [](Player& other) {
    return std::ranges::any_of(exile::armiesOf(other), [](const auto& each) { return each.Info.ArmyState == 摸金寻宝驻扎中; });
  };
  Player &rival = world.create(1002), &ally = world.create(1003);
  digs(rival, 6, 1);
  ASSERT_TRUE(lord.ask<G2C_Thunt_March>(C2G_Thunt_March{.DictWarriorUid = army(), .TreasureUid = treasure}));
  ASSERT_TRUE(reachesState(摸金寻宝驻扎中));
  EXPECT_FALSE(stays(rival)) << "players of two countries can't hold a treasure together";

  // The ally is of the player's country and began five minutes ago, while the player has only just
  // arrived. The ally has thus held the treasure longer and gets the award.
  digs(ally, 1, 5);
  pass(3);
  EXPECT_FALSE(stays(player) || stays(ally));
  EXPECT_EQ(ally.misc.InfoThunt.ThuntAwardCount, 1);
  EXPECT_EQ(player.misc.InfoThunt.ThuntAwardCount, 0);
}

TEST_F(Marches, SoldiersOfTheFortsDefenceCanBeBought) {
  constexpr auto fort = int(ETeamType::流亡军防守);
  // Without soldiers in reserve, the army of the fort lacks some, so the supply must have a price.
  // After the purchase nothing is lacking and the price is 0.
  player.base.SoldiersBu = player.base.SoldiersQi = player.base.SoldiersGong = 0;
  ASSERT_TRUE(lord.ask<G2C_Exile_DefenseArmy>(C2G_Exile_DefenseArmy{army()}));
  EXPECT_GT(lord.ask<G2C_Pve_SupplyInfo>(C2G_Pve_SupplyInfo{fort})->NeedGem, 0);
  ASSERT_TRUE(lord.ask<G2C_Pve_Supply>(C2G_Pve_Supply{fort}));
  EXPECT_EQ(lord.ask<G2C_Pve_SupplyInfo>(C2G_Pve_SupplyInfo{fort})->NeedGem, 0);
}

}  // namespace
