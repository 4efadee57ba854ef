/*
 * Checks how armies march between maps and what the player sees and can do there. A march is
 * described by its start, its end and the gates of both maps, and the server's clock decides which
 * part of it is under way. From this follow the phase, the line that each map draws and whether
 * the army appears on it. The other tests deliver messages or owners and check the operations,
 * requests, links and treasures that result. The army data is a shared object, so the fixture
 * fills it before each test and forgets the account afterwards.
 */
#include "app/GameSceneManager.h"
#include "data/UserDataManagerServer.h"
#include "data/server_clock.h"
#include "features/exile/Page_StateInfo.h"
#include "features/exile/share_place.h"
#include "handlers_fixture.h"
#include "stores/ExileArmyData.h"
#include "stores/ExileMarch.h"
#include "stores/ThuntData.h"
#include "stores/chat_store.h"
#include "tables_fixture.h"

namespace {

using enum EExileArmyState;
using enum EMarchLineType;

// Each map is a state and a map index. The fixture's table lists travel times for state 1 only.
const ExileMap home(1, 2), far(2, 5), elsewhere(3, 2);

class ExileMaps : public WithHandlers {
protected:
  ExileMaps() {
    giveTable("GlobalConfig", R"(["396"] = {GlobalId = 396, Value = "100"}, ["397"] = {GlobalId = 397, Value = "10"},
                                 ["398"] = {GlobalId = 398, Value = "2.5"}, ["400"] = {GlobalId = 400, Value = "5000"})");
    giveTable("ConfigState", R"(["1"] = {Id = 1, DistancesTime = "7|70"})");
    giveTable("ConfigArmyMap", R"(["1"] = {Id = 1, Name = "North", State = 1, Num = 2})");
    UserDataManagerServer::SetUserInfoBase({.Puid = 1, .GuildUid = 9});
    UIDataManager::SetServerTime(noon);
    // A base's index is its map * 40 plus its place, so 85 = 2 * 40 + 5 lies on map 2, the map
    // `home`.
    data.mExileInfoMy.InfoSimple.ExileIndex = {1, 85};
  }
  ~ExileMaps() override { forgetAccount(); }

  // Creates an army that set out `underWay` seconds ago. The march to the map `far` takes 10 seconds to the exit gate, 200
  // between the maps, and 20 from the entry gate to the target. On the march home, the three parts take 40, 200 and 10 seconds.
  // Scouts are twice as fast.
  CLS_ExileInfoArmyAtt army(EExileArmyState state, double underWay, ExileMap target = far) const {
    return {.InfoSimpleOpp = {.Puid = 2, .ExileIndex = {target.StateId, target.MapIndex * 40 + 3}},
            .ArmyState = state,
            .DtStart = noon.AddSeconds(-underWay),
            .DtEnd = noon.AddSeconds(230 - underWay),
            .VectorMy = {0, 0},
            .VectorMyExit = {25, 0},
            .VectorOpp = {-75, 0},
            .VectorOppEntry = {-25, 0}};
  }

  const DateTime noon{2020, 5, 1, 12};
  ExileArmyData& data = ExileArmyData::Instance();
};

TEST_F(ExileMaps, AMarchesTimeIncludesTheWayBetweenTheMaps) {
  data.mVectorMyExit = {25, 9, 0};  // the height must not change the distance
  data.mVectorOppEntry = {-25, 0, 0};
  // On the same map only the direct distance counts: 12.4 / 2.5 = 4.96 seconds, cut to 4.
  EXPECT_EQ(data.GetMarchTime(1, 2, {0, 0, 12.4f}), 4);
  // Each way to or from a gate is 25 / 2.5 = 10 seconds. Within the state, the table's first time,
  // 7, is added to 100 plus 10 for each of the three maps from 2 to 5. State 2 instead takes the
  // second time, 70, without that sum.
  EXPECT_EQ(data.GetMarchTime(1, 5, {0, 0, 0}), 10 + 7 + 130 + 10);
  EXPECT_EQ(data.GetMarchTime(2, 2, {0, 0, 0}), 10 + 70 + 10);
  EXPECT_EQ(data.GetMarchTime(3, 2, {0, 0, 0}), 10 + 10) << "a state that the table doesn't list";
  EXPECT_EQ(data.GetMarchTime(std::nullopt), 0);
}

TEST_F(ExileMaps, TheMarchesPhaseFollowsTheServersClock) {
  // A phase begins exactly at its limit: at 10 seconds the army already waits between the maps,
  // and at 230 it has arrived. A start in the future counts as the first phase. Scouts halve all
  // limits, so 5 and 105 correspond to 10 and 210. With a target on the home map there is just one
  // way, which is the first phase until arrival.
  const struct {
    EExileArmyState state;
    double underWay;
    EMarchLineType phase;
    ExileMap target = far;
  } cases[]{
      {进攻途中, -5, 起点地图行军},      {进攻途中, 9.9, 起点地图行军},       {进攻途中, 10, 起点地图等待},
      {进攻途中, 210, 终点地图行军},     {进攻途中, 230, 终点地图等待},       {进攻撤回途中, 39, 起点地图行军},
      {进攻撤回途中, 239, 起点地图等待}, {进攻撤回途中, 249, 终点地图行军},   {侦查途中, 5, 起点地图等待},
      {侦查途中, 105, 终点地图行军},     {侦查途中, 229, 起点地图行军, home}, {进攻途中, 230, 起点地图等待, home},
  };
  for (const auto& [state, underWay, phase, target] : cases)
    EXPECT_EQ(ExileArmyTool::GetCurMarchLineType(army(state, underWay, target)), phase) << int(state) << " after " << underWay;
}

TEST_F(ExileMaps, EachMapShowsItsPartOfTheMarch) {
  const auto seen = [](const auto& army, ExileMap map) {
    const auto leg = ExileMarch(army).legOn(map);
    // legOn() returns nothing for a map that the march doesn't touch, which becomes the empty text
    // here.
    return leg ? fmt::format("{} to {}{}", leg->from.x, leg->to.x, leg->hasVisibleArmy ? " army" : "") : "";
  };
  // After 50 seconds the army is between the maps. It still appears on the map it left, while the
  // target's map shows only the line.
  EXPECT_EQ(seen(army(进攻途中, 50), home), "0 to 25 army");
  EXPECT_EQ(seen(army(进攻途中, 50), far), "-25 to -75");
  EXPECT_EQ(seen(army(进攻途中, 50), elsewhere), "");
  EXPECT_EQ(seen(army(进攻途中, 50, home), home), "0 to -75 army");
  // The way home isn't the outward way reversed: the army leaves the target's map by the gate at
  // 25 and enters its own at -25.
  EXPECT_EQ(seen(army(进攻撤回途中, 5), far), "-75 to 25 army");
  EXPECT_EQ(seen(army(进攻撤回途中, 245), home), "-25 to 0 army");
  EXPECT_EQ(seen(army(支援驻扎中, 300), far), "-25 to -75");
  EXPECT_EQ(seen(army(摸金寻宝秘宝消失解散, 5), home), "");
  // An army that occupies a treasure is visible, so that the player can call the army back.
  EXPECT_EQ(seen(army(摸金寻宝驻扎中, 300), far), "-25 to -75 army");
  EXPECT_EQ(seen(army(摸金寻宝驻扎中, 5), far), "-25 to -75 army");
  EXPECT_EQ(seen(army(摸金寻宝驻扎中, 5), home), "0 to 25");

  const auto own = army(进攻战斗中, 230);
  // The same march seen by its victim: the enemy comes from `far`, so its target and the fight are
  // on `home`. The player's own attack is fought on `far`.
  const CLS_ExileInfoArmyInva enemy{1,
                                    own.InfoSimpleOpp,
                                    own.ArmyState,
                                    own.DtStart,
                                    own.DtEnd,
                                    own.VectorMy,
                                    own.VectorMyExit,
                                    own.VectorOpp,
                                    own.VectorOppEntry};
  EXPECT_EQ(seen(enemy, home), "-25 to -75 army");
  EXPECT_TRUE(ExileMarch(enemy).isFightingOn(home));
  EXPECT_FALSE(ExileMarch(own).isFightingOn(home));
  EXPECT_EQ(ExileMarch(own).currentMap(), far);
}

TEST_F(ExileMaps, ActionsOnABaseDependOnItsOwner) {
  using enum ECityOperation;
  const CLS_ExileInfoSimple own{.Puid = 1, .GuildUid = 9}, fellow{.Puid = 2, .GuildUid = 9}, stranger{.Puid = 3};
  EXPECT_EQ(operationsOn(std::nullopt), std::vector{迁城});
  EXPECT_EQ(operationsOn(own), (std::vector{进城, 城池信息}));
  EXPECT_EQ(operationsOn(stranger), (std::vector{掠夺, 城池信息, 侦查}));
  EXPECT_EQ(operationsOn(fellow).front(), 支援);
  // This army's opponent is player 2, the fellow. The first operation follows the state of the
  // support already sent: none, on its way, or stationed.
  data.mExileInfoMy.DictArmyAtt[1] = army(支援途中, 0);
  EXPECT_EQ(operationsOn(fellow).front(), 驻守队伍);
  data.mExileInfoMy.DictArmyAtt[1].ArmyState = 支援驻扎中;
  EXPECT_EQ(operationsOn(fellow).front(), 召回);
}

TEST_F(ExileMaps, TheShownMapUpdatesOnlyWhenABaseMovesThere) {
  MainManager::Scene().sceneType = GameSceneManager::SceneType::ExileArmy;
  data.mCur_Exile_MapInfo = {.StateId = home.StateId, .MapIndex = home.MapIndex};
  const CLS_ExileIndex here{home.StateId, home.MapIndex * 40 + 3}, other{home.StateId, far.MapIndex * 40 + 3};
  // A move within another map must not cause a request. The next one ends on the shown map and
  // does.
  receive(G2C_Exile_NotifyMove{other, other});
  EXPECT_EQ(sent, Names());
  receive(G2C_Exile_NotifyMove{other, here});
  EXPECT_EQ(sent, Names{"C2G_EXILE_MAPINFO"});
  // The scene is shared with later tests, so it is reset.
  MainManager::Scene().sceneType = GameSceneManager::SceneType::None;
}

TEST_F(ExileMaps, SharedBasesBecomeChatLinks) {
  EXPECT_EQ(baseLink("Li", home), "<color=#9CF33FFF><<?Jump*Li(North)*1*0*</color>");
  EXPECT_EQ(UIDataManager::ReplaceChatJumpStr(baseLink("Li", home)), "<color=#9CF33FFF>Li(North)</color>");
  // The link separates its fields with stars, so a star in a player's name must not be taken for
  // the end of the name.
  EXPECT_EQ(UIDataManager::ReplaceChatJumpStr(baseLink("*L*i*", home)), "<color=#9CF33FFF>*L*i*(North)</color>");
  // The table has no name for this map, so no link is made.
  EXPECT_EQ(baseLink("Li", far), "");
}

TEST_F(ExileMaps, ANotificationChangesOnlyTheTreasuresHolder) {
  receive(G2C_Thunt_Info{.DictTreasure = {{7, {.TreasureUid = 7, .Level = 2}}}});
  // The notification has level 1, but the stored level 2 must stay. Treasure 8 is unknown and must
  // not be added.
  receive(G2C_Thunt_TreasureNotify{{.TreasureUid = 7, .Level = 1, .SeizeCountryId = 3}});
  receive(G2C_Thunt_TreasureNotify{{.TreasureUid = 8, .SeizeCountryId = 1}});
  const auto& treasures = ThuntData::Instance().mDictTreasure;
  ASSERT_EQ(treasures.size(), 1u);
  EXPECT_EQ(treasures.at(7).Level, 2);
  EXPECT_EQ(treasures.at(7).SeizeCountryId, 3);
}

}  // namespace
