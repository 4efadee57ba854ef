#include "app/GameSceneManager.h"
#include "app_fixture.h"
#include "engine/files.h"
#include "resources/BGMusicControl.h"
#include "resources/MusicManager.h"

namespace {

using Start = WithApp;

TEST_F(Start, OpensTheLoginSceneWithThePlayersVolumes) {
  BGMusicControl::ChangeBgMusicVolume(0.25f);
  BGMusicControl::ChangeEffectVolume(0.75f);
  MainManager::Music().SetBGVolume(1);
  MainManager::Music().SetEffectVolume(1);
  auto& app = AppMain::Instance();
  app.Start();
  for (int i = 0; i < 1000 && !(MainManager::Scene().IsLoadScene(GameSceneName::Login) && MainManager::Scene().IsCanLoad()); ++i)
    frames(1);
  EXPECT_TRUE(MainManager::Scene().IsLogin());
  EXPECT_EQ(app.AppVerson, "1.0.0");
  EXPECT_EQ(MainManager::Music().BGMusicVolume, 0.25f);
  EXPECT_EQ(MainManager::Music().EffectVolume, 0.75f);
  EXPECT_TRUE(files::exists("outLog.txt"));
}

}  // namespace
