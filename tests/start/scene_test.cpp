/*
 * Drives GameSceneManager through scene switches that overlap, fail or succeed, and then checks
 * the animation of the login scene. LoadScene returns whether a switch was accepted; the switch
 * itself runs over later frames. So the tests call arrive() before they look at the new scene or
 * ask for another one, except where they expect a refusal.
 */
#include "app/GameSceneManager.h"
#include "app_fixture.h"
#include "features/login/LoginScene.h"
#include "resources/LuaScriptManager.h"
#include "ui/UIManager.h"

namespace {

using Type = GameSceneManager::SceneType;

class Scenes : public WithApp {
protected:
  GameSceneManager& scenes = MainManager::Scene();
  // Gives the switch up to 300 frames. A failed ASSERT here ends just this function, so the test
  // itself goes on.
  void arrive() {
    for (int i = 0; i < 300 && !scenes.IsCanLoad(); ++i) frames(1);
    ASSERT_TRUE(scenes.IsCanLoad());
  }
};

TEST_F(Scenes, OnlyOneSceneSwitchRunsAtATime) {
  int entered = 0;
  EXPECT_TRUE(scenes.LoadScene(GameSceneName::Login, Type::Login, [&] { ++entered; }));
  EXPECT_TRUE(scenes.IsLogin());
  EXPECT_FALSE(scenes.LoadScene(GameSceneName::Charactor, Type::Cha));
  arrive();
  EXPECT_EQ(entered, 1);
  EXPECT_TRUE(scenes.IsLoadScene(GameSceneName::Login));

  engine().timeScale = 0;  // as if the player had left a paused battle
  EXPECT_TRUE(scenes.LoadScene(GameSceneName::Charactor, Type::Cha));
  arrive();
  EXPECT_EQ(scenes.mPreSceneType, Type::Login);
  EXPECT_TRUE(scenes.IsCreatCharactor());
  EXPECT_FALSE(scenes.IsLoadScene(GameSceneName::Login));
  EXPECT_EQ(engine().timeScale, 1);
}

TEST_F(Scenes, AFailedSceneSwitchCanBeRepeated) {
  // An unknown scene name is accepted too; the manager must still become ready for another switch.
  EXPECT_TRUE(scenes.LoadScene("Nowhere", Type::BattleScene));
  arrive();
  MainManager::Lua().Init();
  // With an empty function in place of AsyncLoadScene the scene isn't loaded, yet IsCanLoad()
  // becomes true again. Calling hotfix without a function below brings the original back.
  MainManager::Lua().mLuaEnv->run(R"(hotfix("GameSceneManager.AsyncLoadScene", function() end))");
  EXPECT_TRUE(scenes.LoadScene(GameSceneName::Login, Type::Login));
  arrive();
  EXPECT_FALSE(scenes.IsLoadScene(GameSceneName::Login));
  MainManager::Lua().mLuaEnv->run(R"(hotfix("GameSceneManager.AsyncLoadScene"))");
  frames(5);
  EXPECT_TRUE(MainManager::UI().GetTargetUI("Page_popUp"));
  EXPECT_TRUE(scenes.LoadScene(GameSceneName::Login, Type::Login));
  arrive();
  EXPECT_TRUE(scenes.IsLoadScene(GameSceneName::Login));
}

TEST_F(Scenes, TheLoginScenesGeneralMovesOnlyWhenTheGameBegins) {
  const auto active = [](const char* path) { return engine().find(path)->activeSelf(); };
  scenes.LoadScene(GameSceneName::Login, Type::Login);
  arrive();
  engine().find("Camera(show)")->add<LoginScene>();
  MessageDispatcher::SendMessage("UI_ShowTheLoginRole");
  // The rotation of the head shows whether the animation plays: it must stay the same for 10
  // frames until UI_StartAnimation is sent.
  Node& head = *engine().find("zhaoyun_skin/figure/hips/body/head");
  const auto still = head.rotation();
  frames(10);
  EXPECT_EQ(head.rotation(), still);
  EXPECT_FALSE(active("LD_zhaoyun_feixing"));

  MessageDispatcher::SendMessage("UI_StartAnimation");
  frames(10);
  EXPECT_NE(head.rotation(), still);
  EXPECT_TRUE(active("LD_zhaoyun_feixing"));
  MessageDispatcher::SendMessage("UI_HideTheLoginRole");
  EXPECT_FALSE(active("Login_Character/zhanshi_zhaoyun/zhaoyun_skin/figure"));
}

}  // namespace
