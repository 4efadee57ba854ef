#include "app_fixture.h"
#include "resources/AssetBundleManager.h"
#include "resources/LuaScriptManager.h"
#include "resources/MusicManager.h"
#include "resources/SceneSound.h"

namespace {

class Music : public WithApp {
protected:
  MusicManager& music = MainManager::Music();

  Music() {
    MainManager::Lua().Init();
    MainManager::ABSystem().Init([] {});
    frames(3);
  }
  std::vector<SoundSource*> playing() const {
    std::vector<SoundSource*> all;
    for (auto* source : engine().findAll<SoundSource>())
      if (source->isPlaying() && source != &music.mBGAudioSource()) all.push_back(source);
    return all;
  }
  void preload(const std::string& key) {
    music.LoadAndPlay(key, true);
    frames(10);
    music.unloadAll();
    frames(2);
  }
  float musicVolume() const { return music.mBGAudioSource().settings().volume; }
};

TEST_F(Music, RequestingTheSameTrackDoesntRestartIt) {
  music.PlayBacksound("city_bgm");
  frames(10);
  ASSERT_TRUE(music.mBGAudioSource().isPlaying());
  EXPECT_TRUE(music.mBGAudioSource().settings().loop);
  EXPECT_FLOAT_EQ(musicVolume(), 0.4f);
  music.PlayBacksound("shijieditu");
  music.PlayBacksound("city_bgm");  // requested while "shijieditu" is still loading
  frames(10);
  EXPECT_EQ(music.mBGAudioSource().clip()->name(), "city_bgm");
  music.PlayBacksound("shijieditu");
  music.PlayBacksound("city_bgm", false);
  frames(10);
  EXPECT_FALSE(music.mBGAudioSource().isPlaying());
}

TEST_F(Music, ASoundPlaysOnlyALimitedNumberOfTimesAtOnce) {
  music.Play("public_ui_get");
  EXPECT_TRUE(playing().empty());  // Play() only plays preloaded sounds
  music.LoadAndPlay("public_ui_get", false);
  frames(10);
  EXPECT_EQ(playing().size(), 1u);
  preload("public_ui_get");
  for (int i = 0; i < 5; ++i) music.Play("public_ui_get");
  EXPECT_EQ(playing().size(), 3u);  // already in this frame, because more copies at once would crack
  frames(60);
  EXPECT_TRUE(playing().empty());

  preload("battle_bgm_zhangufx");  // the sound table says that this sound repeats, but Play() plays it only once
  music.Play("battle_bgm_zhangufx");
  frames(30);
  EXPECT_EQ(playing().size(), 1u);
  frames(200);
  EXPECT_TRUE(playing().empty());
}

TEST_F(Music, IsQuieterWhileAVoiceSpeaks) {
  music.PlayBacksound("city_bgm");
  frames(10);
  music.PlayMutexEffect(MutexEffectType::NoviceGuide, "public_ui_get");
  music.PlayMutexEffect(MutexEffectType::SysGuide, "public_ui_get");
  frames(5);
  EXPECT_EQ(playing().size(), 2u);
  EXPECT_FLOAT_EQ(musicVolume(), 0.16f);
  music.SetBGVolume(1);  // while a voice speaks, the music stays quieter, even if its volume is changed
  EXPECT_FLOAT_EQ(musicVolume(), 0.32f);
  frames(60);
  EXPECT_FLOAT_EQ(musicVolume(), 0.8f);
  music.PlayMutexEffect("nobody", "public_ui_get");
  frames(5);
  EXPECT_TRUE(playing().empty());
}

// If the first voice ends while the second one is still loading, the second one must play as soon as it has loaded.
TEST_F(Music, AVoiceThatIsStillLoadingPlaysWhenAnotherEnds) {
  music.PlayMutexEffect(MutexEffectType::SysGuide, "public_ui_get", true);
  frames(5);
  ASSERT_EQ(playing().size(), 1u);
  music.PlayMutexEffect(MutexEffectType::SysGuide, "kaichangdubai");
  playing().front()->stop();
  frames(10);
  ASSERT_EQ(playing().size(), 1u);
  EXPECT_EQ(playing().front()->clip()->name(), music.GetPlayVoiceName("kaichangdubai"));
}

TEST_F(Music, ASceneObjectPlaysItsSoundOnlyIfItStaysVisible) {
  Node& gong = scene.addChild("gong");
  gong.setActive(false);
  auto& sound = gong.add<SceneSound>();
  sound.soundKey = "public_ui_get";
  sound.startTime = 0.2f;
  gong.setActive(true);
  frames(3);
  gong.setActive(false);
  frames(20);
  EXPECT_TRUE(playing().empty());
  gong.setActive(true);
  frames(12);
  EXPECT_EQ(playing().size(), 1u);
}

TEST_F(Music, ChoosesVariantsByTheirWeight) {
  std::map<std::string, int> chosen;
  for (int i = 0; i < 1000; ++i) ++chosen[music.GetRandomSoundName("fengdi_muchang")];
  EXPECT_EQ(chosen.size(), 2u);
  EXPECT_NEAR(chosen["fengdi_famuchang"], 750, 80);
}

}  // namespace
