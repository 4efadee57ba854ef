/*
 * Checks how assistantTab turns a help answer, the lord and the tables into the rows of a tab. The
 * fixture supplies limits for each VIP level, the levels that open functions, and a lord of level
 * 6. The tests then change the lord or the answer and compare the state of each row, the number of
 * busy jobs and the room.
 */
#include "app_fixture.h"
#include "data/UserDataManagerServer.h"
#include "features/city/assistant_jobs.h"
#include "tables_fixture.h"

namespace {

using enum AssistantJob::State;
using States = std::vector<AssistantJob::State>;

class Assistant : public WithApp {
protected:
  Assistant() {
    giveTable("ConfigVipPrivilege", R"(["0"] = {Id = 0, WorkerNum = 2, ScienceNum = 1, ArmyAtkNum = 1},
                                       ["1"] = {Id = 1, WorkerNum = 3, ScienceNum = 1, ArmyAtkNum = 2},
                                       ["5"] = {Id = 5, WorkerNum = 3, ScienceNum = 2, ArmyAtkNum = 3})");
    giveTable("ConfigInterfaceFunction", R"(["BigMap_collection"] = {Id = "BigMap_collection", Level = 5},
                                            ["BigMap_banditslist"] = {Id = "BigMap_banditslist", Level = 9},
                                            ["ExileArmy_main"] = {Id = "ExileArmy_main", Level = 5})");
    lordWithVip(0);
  }
  // Replaces the lord's data completely, so the level is given again: 6 opens functions of level 5
  // but not of level 9.
  static void lordWithVip(int level) { UserDataManagerServer::SetUserInfoBase({.Level = 6, .VipLevel = level}); }
  static States states(const AssistantTab& tab) {
    States states;
    for (const auto& job : tab.jobs) states.push_back(job.state);
    return states;
  }

  G2C_Help_Fast info{.ListBuilding = {{.Id = 12, .Level = 3, .BuildEndMs = 30000, .CostTime = TimeSpan::FromSeconds(120)}},
                     .ListResource = {{.LearnEndS = 50}}};
};

TEST_F(Assistant, ListsRunningFreeAndLockedJobs) {
  // With two workers, one builds and one is free; VIP level 1 would add a third. The room of 4
  // includes the locked rows.
  const auto city = assistantTab(EAssistantTitleType::Building, info);
  EXPECT_EQ(states(city), (States{Working, Free, NeedsVip, NotOpen}));
  EXPECT_EQ(city.busy, 1);
  EXPECT_EQ(city.room, 4);
  // BuildEndMs is in milliseconds, rest and total are in seconds.
  EXPECT_EQ(city.jobs[0].rest, 30);
  EXPECT_EQ(city.jobs[0].total, 120);
  EXPECT_EQ(states(assistantTab(EAssistantTitleType::Battle, info)), (States{Working, NotOpen, NotOpen, Free, NeedsVip}));
  lordWithVip(1);
  EXPECT_EQ(states(assistantTab(EAssistantTitleType::Building, info)), (States{Working, Free, Free, NotOpen}));
  lordWithVip(5);
  EXPECT_EQ(assistantTab(EAssistantTitleType::Building, info).room, 5);
  EXPECT_EQ(assistantTab(EAssistantTitleType::Battle, info).room, 6);
}

TEST_F(Assistant, CampsShowWhetherTheyRecruitOrHaveFinished) {
  UserDataManagerServer::SetFiefBuildingData(
      {{22, {.Id = 22, .BuildingType = 1305, .Level = 1}}, {23, {.Id = 23, .BuildingType = 1306, .Level = 1}}});
  // Status 2 means finished and 1 still recruiting. Only the latter counts as busy. The third camp
  // has no building, so its row offers the way there instead.
  info.RecruitInfoBu = {.Id = 22, .ERecruitStatus = 2};
  info.RecruitInfoQi = {.Id = 23, .ERecruitStatus = 1};
  const auto camps = assistantTab(EAssistantTitleType::Recruit, info);
  EXPECT_EQ(states(camps), (States{Complete, Working, NotOpen}));
  EXPECT_TRUE(camps.jobs[0].collect && camps.jobs[1].speedUp && camps.jobs[2].go);
  EXPECT_EQ(camps.busy, 1);
}

}  // namespace
