/*
 * Runs the start of the app up to the login scene and checks what it has set up, such as volumes,
 * log file and tables. Each test prepares stored settings or remembers old data, then calls
 * start().
 */
#include "app/GameSceneManager.h"
#include "app_fixture.h"
#include "data/tables/items.h"
#include "engine/files.h"
#include "resources/BGMusicControl.h"
#include "resources/MusicManager.h"

namespace {

class Start : public WithApp {
protected:
  // Gives up after 1000 frames without reporting a failure itself.
  static void start() {
    AppMain::Instance().Start();
    const auto& scene = MainManager::Scene();
    for (int i = 0; i < 1000 && !(scene.IsLoadScene(GameSceneName::Login) && scene.IsCanLoad()); ++i) frames(1);
  }
};

TEST_F(Start, OpensTheLoginSceneWithThePlayersVolumes) {
  BGMusicControl::ChangeBgMusicVolume(0.25f);
  BGMusicControl::ChangeEffectVolume(0.75f);
  // Both differ from the stored values, so 0.25 and 0.75 below must come from storage.
  MainManager::Music().SetBGVolume(1);
  MainManager::Music().SetEffectVolume(1);
  start();
  EXPECT_TRUE(MainManager::Scene().IsLogin());
  EXPECT_EQ(AppMain::Instance().AppVerson, "1.0.0");
  EXPECT_EQ(MainManager::Music().BGMusicVolume, 0.25f);
  EXPECT_EQ(MainManager::Music().EffectVolume, 0.75f);
  EXPECT_TRUE(files::exists("outLog.txt"));
}

TEST_F(Start, PlaysMusicIfOnlyTheVolumeOfEffectsIsStored) {
  BGMusicControl::ChangeEffectVolume(0.75f);
  start();
  // No music volume was stored in this test, so this is the default.
  EXPECT_EQ(MainManager::Music().BGMusicVolume, 0.5f);
  EXPECT_EQ(MainManager::Music().EffectVolume, 0.75f);
}

TEST_F(Start, ReadsTablesAgainThatAnEarlierStartInThisProcessHasRead) {
  // A table that is read again has its rows at another address.
  const auto* const earlier = ConfigUtil::mConfigItemData.begin();
  start();
  EXPECT_NE(ConfigUtil::mConfigItemData.begin(), earlier);
}

}  // namespace
