/*
 * Starts the whole app with saved volumes, lets frames run until the login scene is ready and
 * checks what the start has set up.
 */
#include "app/GameSceneManager.h"
#include "app/MusicManager.h"
#include "app/Util.h"
#include "app_fixture.h"
#include "engine/files.h"

namespace {

using Start = WithApp;

TEST_F(Start, LeadsToTheLoginSceneWithThePlayersVolumes) {
  Util::SetFloat(UserDefaultKeys::MusicSwitchBG, 0.25f);
  Util::SetFloat(UserDefaultKeys::EffectSwitchES, 0.75f);
  auto& app = AppMain::Instance();
  app.Start();
  // Loading takes many frames. The limit makes the test fail instead of hanging if the scene never
  // gets ready.
  for (int i = 0; i < 1000 && !(MainManager::Scene().IsLoadScene(GameSceneName::Login) && MainManager::Scene().IsCanLoad()); ++i) frames(1);
  EXPECT_TRUE(MainManager::Scene().IsLogin());
  EXPECT_EQ(app.AppVerson, "1.0.0");
  EXPECT_EQ(MainManager::Music().BGMusicVolume, 0.25f);
  EXPECT_EQ(MainManager::Music().EffectVolume, 0.75f);
  EXPECT_TRUE(files::exists("outLog.txt"));
}

}  // namespace
