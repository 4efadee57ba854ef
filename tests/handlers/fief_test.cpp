// Tests the handlers for messages about the player's city: harvests, buildings, and entering the city.
#include "app/GameSceneManager.h"
#include "data/UserDataManagerClient.h"
#include "data/building_types.h"
#include "engine/real_time.h"
#include "engine/script/environment.h"
#include "handlers/Recruit.h"
#include "handlers/Speedup.h"
#include "handlers_fixture.h"
#include "protocol/economy/BuildingPlayer.h"
#include "stores/GeneralSpeedDataPro.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

namespace {

// Passes messages about the city's buildings to the handlers and checks the stored buildings, the
// prompts, the remaining times and the events. A harvest's prompt depends on the amount harvested,
// the stock left and the type of building. Other tests move the clock forward, change the current
// scene or replace a sender from a script. Prompts and the scene type outlast a single message, so
// the tests close or set them where the next check depends on it.
class Fief : public WithHandlers {
protected:
  // Returns the text of the open prompt, or "" if no prompt is open.
  static std::string prompt() {
    frames(1);
    const auto* page = MainManager::UI().GetTargetUI<Page_popUp>();
    return page ? page->request().Text : "";
  }
};

TEST_F(Fief, AnEmptyHarvestShowsTheReason) {
  const auto harvest = [](int count, int stock, EBuildingType type = EBuildingType::农田) {
    receive(G2C_BuildingPlayer_Harvest{.CountHarvest = count, .Building = {.Id = 3, .BuildingType = int(type), .Stock = stock}});
    EXPECT_EQ(UserDataManagerClient::GetFiefBuildingData().at(3)->Stock, stock);
    const auto text = prompt();
    // The prompt must be gone before the next harvest, or prompt() would return the old text. The
    // extra frames give it time to close.
    MainManager::UI().HidePopUp();
    frames(10);
    return text;
  };
  // An empty harvest has two possible reasons. If stock is left, as with 7, there was no room for
  // it. If the stock is 0, there was nothing to collect. A barracks shows no prompt in the second
  // case.
  EXPECT_EQ(harvest(5, 0), "");
  EXPECT_EQ(harvest(0, 7), "Popup_NoCapacity");
  EXPECT_EQ(harvest(0, 0), "Gain_failed");
  EXPECT_EQ(harvest(0, 0, EBuildingType::步兵营), "");
}

TEST_F(Fief, AFullDepotIsReportedOnlyForResources) {
  const auto harvestAll = [](EBuildingType type) {
    receive(G2C_BuildingPlayer_HarvestAll{.DictBuilding = {{3, {.Id = 3, .BuildingType = int(type), .Stock = 7}}}});
    return prompt();
  };
  // Both buildings keep a stock of 7, but only the mine's stock counts as a sign of a full depot.
  // The first prompt stays open, so the second text has to take its place.
  EXPECT_EQ(harvestAll(EBuildingType::步兵营), "Gain_failed");
  EXPECT_EQ(harvestAll(EBuildingType::铁矿场3), "Gain_full");
}

TEST_F(Fief, JobsContinueWhileThePhoneSleeps) {
  receive(G2C_BuildingPlayer_List{.DictBuilding = {{22, {.Id = 22, .IsInBuilding = true, .BuildEndMs = 600'000}}}});
  // BuildEndMs holds the time that is left, not a point in time. It starts at 600 s, so a sleep of
  // 590 s leaves about 10 s, and another 60 s ends the job.
  const auto left = [] { return UserDataManagerClient::GetFiefBuildingData().at(22)->BuildEndMs / 1000.; };
  sleptFor(590);
  EXPECT_NEAR(left(), 10, 1);
  sleptFor(60);
  EXPECT_LE(left(), 0);
}

// The barracks in this test recruits soldiers while it's being upgraded.
TEST_F(Fief, ASpeedUpShowsTheDurationOfItsJob) {
  // Both recruiting times are based on this one value, so the duration is exactly 600 s.
  const auto now = DateTime::Now();
  receive(G2C_BuildingPlayer_List{
      .DictBuilding = {{22,
                        {.Id = 22,
                         .IsInBuilding = true,
                         .CostTime = TimeSpan::FromSeconds(80),
                         .RecruitInfo = {.Id = 22, .DtRecruitStart = now, .DtRecruitEnd = now.AddSeconds(600)}}}}});
  const auto& screen = GeneralSpeedDataPro::Instance();
  // Both jobs belong to building 22, so the id alone can't select the duration. Construction is
  // asked for twice to show that the 600 s of recruiting don't remain on the screen.
  for (const auto& [work, seconds] : {std::pair(ESpeedup::建筑, 80), {ESpeedup::募兵, 600}, {ESpeedup::建筑, 80}}) {
    GameMsgHandler::Send_Player_SpeedupInfo(22, work);
    EXPECT_EQ(screen.AllTime, seconds);
  }
}

TEST_F(Fief, AReconnectionDoesntEndABattle) {
  MainManager::Scene().sceneType = GameSceneManager::SceneType::BattleScene;
  // The same message arrives after a login and after a reconnection. During a battle it may only
  // refresh the city. The events that start the entry into the city are allowed only in the login
  // scene.
  receive(G2C_BuildingPlayer_List{.DictBuilding = {{3, {.Id = 3}}}});
  EXPECT_EQ(events, (std::vector<std::string>{"FiefChanged", "UI_BuildFeifMsg_Event"}));
  events.clear();
  MainManager::Scene().sceneType = GameSceneManager::SceneType::Login;
  receive(G2C_BuildingPlayer_List{});
  EXPECT_EQ(events, (std::vector<std::string>{"FiefChanged", "UI_StartAnimation", "UI_PlayTheLoginAnimation"}));
}

TEST_F(Fief, ScriptsCanCallAndReplaceSenders) {
  // The callback returns nothing for every name, so the test depends only on the script text
  // below.
  script::Environment environment([](const std::string&) { return std::nullopt; });
  environment.run(R"(
    asked = 0
    hotfix("GameMsgHandler.SendRecruitInfo", function(place) asked = asked + place end)
    GameMsgHandler.SendRecruitInfo(5)
  )");
  // The replacement must also catch calls from C++. The script's own call adds 5 and this one adds
  // 2, so `asked` is 7.
  GameMsgHandler::SendRecruitInfo(2);
  environment.run("assert(asked == 7, asked)");
}

}  // namespace
