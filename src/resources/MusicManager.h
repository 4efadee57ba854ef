#pragma once
// All sound of the client. A sound is asked for by its key in the table of sounds:
// - music: one track at a time, always looping;
// - effects: any number at once, each on an object of its own;
// - exclusive ones (guides, showcases): one in each channel. While one speaks, music and effects are turned down.
#include <map>
#include <string>
#include <vector>

#include "app/ComponentWrapped.h"
#include "engine/sound.h"
#include "engine/task.h"

struct ConfigSoundEffect;

struct MutexEffectType {
  static constexpr char BattleGuide[] = "BattleGuide", NoviceGuide[] = "NoviceGuide", WarriorShow[] = "WarriorShow",
                        SysGuide[] = "SysGuide";
};

class MusicManager : public ComponentWrapped {
public:
  // --- the player's settings: factors on the volumes of the table
  float BGMusicVolume = 0.5f, EffectVolume = 0.5f;
  void SetBGVolume(float num);
  void SetEffectVolume(float num);  // of sounds that begin from now on
  void IsMuteBG(bool isActive);
  void IsMuteSound(bool isActive);

  // --- music. The track that plays already goes on when it is asked for again.
  void PlayBacksound(const std::string& key, bool canPlay = true);  // false: silence
  SoundSource& mBGAudioSource() const { return *music_; }

  // --- effects. Their clips were preloaded: without one nothing sounds. Voices keep their pitch.
  void Play(const std::string& key, float pitch = 1);
  void PlayrandomSound(const std::string& key);  // one of a group
  void AutoChoicePlay(const std::string& key);   // of a sound or a group
  std::string GetRandomSoundName(const std::string& configkey) const;

  // --- exclusive ones load their clip if need be; `cached` keeps it.
  void PlayMutexEffect(const std::string& sysKey, const std::string& audioKey, bool cached = false);
  void StopMutexEffect(const std::string& sysKey);

  void LoadAndPlay(const std::string& audioKey, bool cached);  // an effect that nobody has preloaded

  std::string GetPlayVoiceName(const std::string& configKey) const;  // the name of its clip
  std::string GetConfigSoundKey(const std::string& name) const;      // the key whose clip has this name

  // --- with the scenes
  void HandlePreLoadedAudio(const std::string& name);  // gets a clip ready to play without a pause
  void UnloadSound(const std::string& key);
  void unloadAll();
  void ClearCameraAudio();  // this manager's listener is the only one

protected:
  void onCreate() override;

private:
  struct Channel {
    Ref<SoundSource> source;
    int request = 0;  // the latest: a clip that comes too late for an older one isn't played
  };

  Ref<SoundSource> music_;
  const ConfigSoundEffect* mBGConfig = nullptr;  // of the latest track that was asked for
  int musicRequest_ = 0;
  bool turnedDown_ = false, isMuteSound = false;

  Ref<Node> SoundPool;                                                // everything but the music sounds below it
  std::map<std::string, std::vector<Ref<SoundSource>>> mKeyAudioDic;  // the effects of each key, oldest first
  std::map<std::string, Channel> mDictMutexEffect;

  static SoundClipRef pooled(const std::string& name);
  Task<SoundClipRef> fetch(std::string name, bool cached);
  SoundSource& begin(const ConfigSoundEffect& row, const SoundClipRef& clip, float pitch = 1);

  void playEffect(const ConfigSoundEffect& row, const SoundClipRef& clip, float pitch = 1);

  void refreshMusic();
  Task<> changeMusic(std::string name);
  Task<> playInChannel(std::string sysKey, const ConfigSoundEffect& row, bool cached);
  Task<> playOnce(const ConfigSoundEffect& row, bool cached);
  static void silence(Channel& channel);
  void BGMFadeOut();
  void BGMFadeIn();
};
