// Tests the commands with which testers change their player, for example to get better generals.
#include "../sandbox/clans.h"
#include "../sandbox/fief.h"
#include "../sandbox/royal_city.h"
#include "direct_client.h"
#include "protocol/battle/Pve.h"
#include "protocol/core/Debug.h"
#include "protocol/economy/BuildingPlayer.h"
#include "protocol/economy/City.h"
#include "protocol/social/Mail.h"
#include "protocol/world/Bandits.h"
#include "protocol/world/Camp.h"
#include "protocol/world/Strategy.h"

namespace {

class TestersCommands : public WithWorld {
protected:
  DirectClient tester{world};
  Player& player = *tester.player;

  void command(int number, std::vector<std::string> arguments = {}) {
    EXPECT_TRUE(tester.ask<G2C_Debug_Cmd>(C2G_Debug_Cmd{number, std::move(arguments)})) << number;
  }
};

TEST_F(TestersCommands, CommandsImproveGeneralsAndMakeBuildingsFree) {
  command(4);
  command(3);
  for (const auto& general : player.warriors) {
    EXPECT_EQ(general.AdvanceLv, 6);
    for (const auto& skill : general.ListSkill) EXPECT_EQ(skill.Level, 10);
  }

  constexpr int mint = 1;
  command(20);
  const auto silver = player.base.Silver;
  const auto begun = tester.ask<G2C_BuildingPlayer_Build>(C2G_BuildingPlayer_Build{mint});
  ASSERT_TRUE(begun);
  EXPECT_EQ(begun->Building.CostGold, 0);
  EXPECT_EQ(player.base.Silver, silver);
}

TEST_F(TestersCommands, CommandsChangeTheNextBattle) {
  const auto purpose = int(ETeamType::征讨匪寇);
  tester.ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{purpose, {{0, player.warriors.front().Id}}}});
  for (const int number : {24, 25}) command(number);
  command(26, {"0"});
  command(27, {"300"});
  const auto battle = tester.ask<G2C_Pve_GoBattle>(C2G_Pve_GoBattle{purpose, 0});
  ASSERT_TRUE(battle);
  const auto& all = battle->DictWarrior.at(0).CombatProperty;
  EXPECT_EQ(all.get(int(EPassiveType::比例减伤)), 10'000);  // 100 %: the general takes no damage
  EXPECT_EQ(all.get(int(EPassiveType::比例增伤)), 20'000);
  EXPECT_EQ(all.get(int(EPassiveType::怒气恢复)), 1000);

  constexpr int strongest = 5;
  EXPECT_TRUE(tester.ask<G2C_Bandits_Battle>(C2G_Bandits_Battle{strongest})->BanditsInfo.DictBandits.at(strongest).bWin);
}

TEST_F(TestersCommands, ACommandSendsAMail) {
  command(914, {"Hello"});
  command(914, {"Gift", "For you", "1_0_2000"});
  const auto mails = tester.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
  ASSERT_GE(mails.size(), 2u);
  EXPECT_EQ(mails.back().Title, "Gift");
  EXPECT_TRUE(mails.back().HasAttachments);
  EXPECT_FALSE(mails.at(mails.size() - 2).HasAttachments);
}

TEST_F(TestersCommands, CommandsChangeOfficesAndCities) {
  command(31, {"7"});
  EXPECT_EQ(player.misc.InfoMerit.MeritTotal, 40'000);
  command(31, {"12"});
  const auto royal = royal_city::holderFor(player);
  EXPECT_EQ(royal.LeaderPuid, player.id());
  const auto onTheMap = tester.ask<G2C_Strategy_CityInfo>(C2G_Strategy_CityInfo{royal.CityUid})->CityInfo.CityInfoBase;
  EXPECT_EQ(EOwnership(onTheMap.Ownership), EOwnership::我方);
  EXPECT_EQ(onTheMap.GuildUid, player.base.GuildUid);

  const auto capital = player.base.MyCapitalCity;
  for (const int number : {21, 22, 23}) command(number);
  const auto buildings = tester.ask<G2C_CityBuilding_List>(C2G_CityBuilding_List{capital});
  for (const auto& [place, building] : buildings->DictBuilding) {
    EXPECT_EQ(building.Level, 10);
    EXPECT_EQ(building.DictNeedInfo.size(), 1u);
  }
  const auto camps = tester.ask<G2C_Camp_Info>(C2G_Camp_Info{capital});
  for (const auto& [id, guard] : camps->DictCamp.at(1).DictCampNpc) EXPECT_TRUE(guard.IsAlive);

  clans::of(player).Leader = 1;
  const auto far = player.base.StateId < 7 ? 13 : 1;
  command(32, {std::to_string(far)});
  EXPECT_EQ(player.base.StateId, far);
  EXPECT_EQ(player.base.GuildUid, 0);
}

}  // namespace
