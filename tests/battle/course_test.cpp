// Plays whole battles, from loading the scene to the result.
#include "app/GameSceneManager.h"
#include "app/random.h"
#include "app_fixture.h"
#include "battle/control/BattleManager.h"
#include "data/UserDataManagerServer.h"
#include "data/WarriorHelper.h"
#include "data/building_types.h"
#include "features/buildings/CityManager.h"
#include "features/exile/ExileArmyManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/BattleResult.h"
#include "handlers/GameMsgHandler.h"
#include "net/NetWrapper.h"
#include "protocol/EProtocolResult.h"
#include "protocol/battle/MansionBoss.h"
#include "protocol/battle/Station.h"
#include "protocol/world/Exile.h"
#include "protocol/world/Strategy.h"
#include "resources/LuaScriptManager.h"
#include "ui/GameGotoManager.h"
#include "ui/UIManager.h"

namespace {

using namespace Battle;

// Runs the whole application with its own tables, unlike WithBattle. Battles are entered through
// BattleManager::EnterBattleScene, so loading, screens and message handlers all take part.
class Course : public WithApp {
protected:
  Course() {
    MainManager::Lua().Init();
    Util::generator().seed(7);
    AppMain::Instance();
  }

  // Creates a general from a config row and then overwrites the attributes listed below. Tests
  // choose his strength through `troops`; the other values are the same for all generals.
  static CLS_WarriorInfo general(std::int64_t id, int row, float troops) {
    auto made = WarriorHelper::GenerateWarriorInfo(row).value();
    made.Id = id;
    made.CombatPower = 1000;
    using enum EPassiveType;
    const std::initializer_list<std::pair<EPassiveType, float>> attributes{
        {兵力, troops}, {攻击, 100}, {防御, 100},    {谋略, 100},    {攻城, 100},
        {攻速, 1},      {移速, 6},   {怒气恢复, 20}, {士兵攻击, 10}, {士兵血量, 100}};
    for (const auto& [attribute, value] : attributes) made.CombatProperty[int(attribute)] = value;
    return made;
  }

  template <class Happens>
  static bool within(double seconds, Happens happens) {
    // The condition is evaluated again after the loop, even if it has just ended the loop. So
    // `happens` must give the same answer twice and shouldn't change anything.
    for (double passed = 0; passed < seconds && !happens(); passed += 1.0 / 30) frames(1);
    return happens();
  }

  // Enters a station of the story, and waits until the battle screen starts the fight. Returns null if the fight doesn't start.
  static BattleManager* fight(int stage, BattleInitData::LineUp own) {
    BattleManager::EnterBattleScene(BattleType::StoryLevel, {.id = stage, .BattleKey = 42, .ListWarrior = std::move(own)});
    // This is a reference to the global pointer, not a copy. The scene may set the pointer only
    // some frames later, so the condition below checks it anew in each frame.
    const auto& battle = BattleManager::Instance;
    if (!within(60, [&] { return battle && battle->IsBattleIng(); })) return nullptr;
    return battle.get();
  }
};

TEST_F(Course, AStrongArmyTakesTheEnemysCamp) {
  // The keys are the positions in the line-up. Three generals with 3000 soldiers each face the two
  // enemy groups of this station.
  auto* battle = fight(101, {{0, general(11, 3104, 3000)}, {1, general(12, 3102, 3000)}, {2, general(13, 3106, 3000)}});
  ASSERT_TRUE(battle);
  EXPECT_EQ(battle->GetArmyData(BattleCamp::CampYellow)->mSoldierGroupList.size(), 2u);
  ASSERT_TRUE(within(200, [&] { return battle->mBattleEnd; }));
  EXPECT_TRUE(battle->mVictory);
  EXPECT_EQ(battle->GetEnemyArmyHP(), 0);
  EXPECT_GT(battle->TimeCtr.CurrentTime(), 60);
  EXPECT_GT(battle->gFightLog.GetHurtLogMax().hurtOut, 0);
}

TEST_F(Course, AWeakArmyLoses) {
  // With only 50 soldiers the general falls, and since he is alone, the battle is lost with him.
  auto* battle = fight(110, {{0, general(11, 3109, 50)}});
  ASSERT_TRUE(battle);
  ASSERT_TRUE(within(200, [&] { return battle->mBattleEnd; }));
  EXPECT_FALSE(battle->mVictory);
  EXPECT_EQ(battle->GetArmyData(BattleCamp::CampBlue)->mSoldierDieList.size(), 1u);
}

// Checks that the player returns to his city if the server refuses the result of a battle, for example because another player has
// beaten the enemy first.
template <class... Answers>
void expectWaysHome(const std::function<bool()>& battleIsOver, const std::function<bool()>& isHome) {
  // Runs one round for one type of answer: finish a battle, deliver the refusal, wait for the
  // city. The type_identity only carries the type into the lambda. A failed ASSERT leaves just
  // this round, so the remaining answers are still tried.
  const auto refuse = [&]<class Answer>(std::type_identity<Answer>) {
    ASSERT_TRUE(battleIsOver());
    const MessageHeader refusal{.Result = EProtocolResult::你尚未加入势力};
    // The refusal is encoded and passed on like a message from the server, so it takes the way
    // through the registered handlers. Its body has only default values; what counts is the result
    // in the header.
    NetWrapper::ExcuteMessage(Codec<Answer>::encode({}, refusal).body());
    EXPECT_TRUE(isHome()) << nameOf(Answer::ProtocolId);
  };
  (refuse(std::type_identity<Answers>()), ...);
}

TEST_F(Course, ARefusedResultReturnsThePlayerToTheCity) {
  GameMsgHandler::Init();
  // Every round fights the same story battle, even for answers that belong to other kinds of
  // battle. It waits for the battle screen and then ends the battle directly, without fighting it
  // out.
  const auto battleIsOver = [] {
    BattleManager::EnterBattleScene(BattleType::StoryLevel,
                                    {.id = 101, .BattleKey = 42, .ListWarrior = {{0, general(11, 3104, 3000)}}});
    if (!within(20, [] { return MainManager::UI().GetTargetUI("Page_BattleUI"); })) return false;
    BattleManager::Instance->EndBattle(true, false);
    return true;
  };
  // The old battle must be gone and the city page active, because the next round enters a new
  // battle from there.
  const auto isHome = [] {
    return within(20, [] { return !BattleManager::Instance && MainManager::UI().checkTargetUIActive("Page_CityUI"); });
  };
  expectWaysHome<G2C_Station_Balance, G2C_Tower_BattleEnd, G2C_Challenge_BattleEnd, G2C_Barbarian_BattleEnd,
                 G2C_Unmatched_BattleEnd, G2C_MansionBoss_Balance, G2C_Bank_WarZoneBalance, G2C_Bank_RobberBalance,
                 G2C_ArenaMatch_Balance, G2C_FirstActivity_DispatchBalance, G2C_Strategy_AttackNpcBalance,
                 G2C_Strategy_AttackWallBalance, G2C_Strategy_AttackPlayerBalance, G2C_Metro_AttackPlayerBalance,
                 G2C_Metro_AttackNpcBalance, G2C_Theater_AttackPlayerBalance, G2C_King_PrelimEnd, G2C_King_MatchingBalance,
                 G2C_Grab_Fight>(battleIsOver, isHome);
  // Each test that calls GameMsgHandler::Init ends with this call. Keep the two together in new
  // tests.
  NetWrapper::KeepAliveHandlersClear();
}

TEST_F(Course, ABossWhoFallsWhileTheFieldLoadsEndsTheBattleThere) {
  GameMsgHandler::Init();
  BattleManager::EnterBattleScene(BattleType::CityBoss, {.id = 1, .ListWarrior = {{0, general(11, 3104, 3000)}}});
  // After two frames the battle object exists, but the field is still loading. The message about
  // the boss has to arrive in this gap.
  frames(2);
  NetWrapper::ExcuteMessage(Codec<G2C_MansionBoss_TakeBalance>::encode({}).body());
  const auto& battle = *BattleManager::Instance;
  // The message alone doesn't end the battle. It ends only when the scene has finished loading,
  // which IsCanLoad confirms below.
  EXPECT_FALSE(battle.mBattleEnd);
  ASSERT_TRUE(within(60, [&] { return battle.mBattleEnd; }));
  EXPECT_TRUE(MainManager::Scene().IsCanLoad());
  EXPECT_TRUE(battle.mVictory);
  NetWrapper::KeepAliveHandlersClear();
}

// An enemy can take the city that the player is in just before his battle begins. Then his fief is already loading.
TEST_F(Course, ABattleWaitsForTheSceneThatIsLoading) {
  MainManager::City().EnterCityScene(CityManager::CityType::FIELD);
  // Two frames start the loading of the fief but don't finish it. If the battle didn't wait for
  // it, fight() would run out of time and return null.
  frames(2);
  EXPECT_TRUE(fight(101, {{0, general(11, 3104, 3000)}}));
}

// The server can find an opponent for the player while he leaves for another map.
TEST_F(Course, MapsThatArriveDuringABattleDontOpen) {
  GameMsgHandler::Init();
  UserDataManagerServer::SetFiefBuildingData({{1, {.BuildingType = int(EBuildingType::要塞), .Level = 1}}});
  UserDataManagerServer::SetUserInfoBase({.Puid = 1, .Level = 60});
  // The player follows a link to one map and also asks for the exile map. The answers to both
  // arrive only after the fight has begun.
  MainManager::Goto().OnGoTo("BigMap_collection");
  MainManager::ExileArmy().EnterExileAfterMsgRecive(-1, -1);
  ASSERT_TRUE(fight(101, {{0, general(11, 3104, 3000)}}));
  // The first map arrives without waiting for IsCanLoad, the second one after it. Neither may
  // replace the battle scene.
  NetWrapper::ExcuteMessage(Codec<G2C_Strategy_Map>::encode({}).body());
  EXPECT_TRUE(MainManager::Scene().IsBattle());
  ASSERT_TRUE(within(20, [] { return MainManager::Scene().IsCanLoad(); }));
  NetWrapper::ExcuteMessage(Codec<G2C_Exile_MapInfo>::encode({}).body());
  EXPECT_TRUE(MainManager::Scene().IsBattle());

  BattleManager::Instance->EndBattle(true, false);
  BattleManager::ReturnToCity();
  EXPECT_TRUE(within(20, [] { return MainManager::UI().checkTargetUIActive("Page_CityUI"); }));
  ASSERT_TRUE(within(20, [] { return MainManager::Scene().IsCanLoad(); }));
  // The same message comes once more, now in the city. The link from before the battle must be
  // forgotten by then, so the map stays closed for the whole five seconds.
  NetWrapper::ExcuteMessage(Codec<G2C_Strategy_Map>::encode({}).body());
  EXPECT_FALSE(within(5, [] { return MainManager::Scene().IsBigMap(); })) << "the link to the map is followed after the battle";
  NetWrapper::KeepAliveHandlersClear();
}

}  // namespace
