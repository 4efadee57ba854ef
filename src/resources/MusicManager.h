#pragma once
// Plays the music and sounds of the game. Callers name a sound by its key in the table ConfigSoundEffect.
// - Music: one track at a time, always looping.
// - Effects: many at once, each on its own object. The table limits how many copies of one sound play.
// - Exclusive sounds (guides, showcases): one in each channel. When one starts, the music and the effects already playing get
//   quieter.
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
  // --- the player's settings; the volumes in the table are multiplied by them
  float BGMusicVolume = 0.5f, EffectVolume = 0.5f;
  void SetBGVolume(float num);
  void SetEffectVolume(float num);  // affects effects that start later
  void IsMuteBG(bool isActive);
  void IsMuteSound(bool isActive);

  // --- music; a track that is already playing continues without a restart
  void PlayBacksound(const std::string& key, bool canPlay = true);  // `canPlay` false: stops the music
  SoundSource& mBGAudioSource() const { return *music_; }

  // --- effects; a clip that wasn't preloaded isn't played. `pitch` doesn't change voices.
  void Play(const std::string& key, float pitch = 1);
  void PlayrandomSound(const std::string& key);  // plays a random sound of a group
  void AutoChoicePlay(const std::string& key);   // `key` is a sound or a group
  std::string GetRandomSoundName(const std::string& configkey) const;

  // --- exclusive sounds; a missing clip is loaded first, and `cached` keeps it loaded
  void PlayMutexEffect(const std::string& sysKey, const std::string& audioKey, bool cached = false);
  void StopMutexEffect(const std::string& sysKey);

  void LoadAndPlay(const std::string& audioKey, bool cached);  // plays an effect, and loads its clip first if necessary

  std::string GetPlayVoiceName(const std::string& configKey) const;  // name of the sound's clip
  std::string GetConfigSoundKey(const std::string& name) const;      // key of the sound with this clip

  // --- scene changes
  void HandlePreLoadedAudio(const std::string& name);  // prepares a clip, so that it can start without delay
  void UnloadSound(const std::string& key);
  void unloadAll();
  void ClearCameraAudio();  // removes all audio listeners except this manager's

protected:
  void onCreate() override;

private:
  struct Channel {
    Ref<SoundSource> source;
    int request = 0;  // number of the latest request; a clip that was loaded for an older request isn't played
  };

  Ref<SoundSource> music_;
  const ConfigSoundEffect* mBGConfig = nullptr;  // the track that was requested last
  int musicRequest_ = 0;
  bool turnedDown_ = false, isMuteSound = false;

  Ref<Node> SoundPool;                                                // parent of all sounds except music
  std::map<std::string, std::vector<Ref<SoundSource>>> mKeyAudioDic;  // playing effects by key, oldest first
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
