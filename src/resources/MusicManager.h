#pragma once
// Plays the music and sounds of the game. Callers name a sound by its key in the table ConfigSoundEffect.
// - Music: one track at a time, always looping.
// - Effects: many at once. Tables can limit how many copies of one sound play at the same time.
// - Exclusive sounds, such as voices of guides: one at a time in each channel (MutexEffectType). When one starts, the music and
//   the effects that are already playing get quieter.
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
  // --- volumes from the player's settings; each sound's volume in the table is multiplied by them
  float BGMusicVolume = 0.5f, EffectVolume = 0.5f;
  void SetBGVolume(float num);
  void SetEffectVolume(float num);  // applies to effects and exclusive sounds that start later
  void IsMuteBG(bool isActive);
  void IsMuteSound(bool isActive);

  // --- music; if the requested track is already playing, it isn't restarted
  void PlayBacksound(const std::string& key, bool canPlay = true);  // `canPlay` false: stops the music
  SoundSource& mBGAudioSource() const { return *music_; }

  // --- effects; they are only played if their clips were preloaded. `pitch` has no effect on recorded speech.
  void Play(const std::string& key, float pitch = 1);
  void PlayrandomSound(const std::string& key);  // plays a random sound of a group
  void AutoChoicePlay(const std::string& key);   // `key` names a sound or a group of sounds
  std::string GetRandomSoundName(const std::string& configkey) const;

  // --- exclusive sounds; a clip that isn't loaded yet is loaded first. If `cached` is true, it stays loaded.
  void PlayMutexEffect(const std::string& sysKey, const std::string& audioKey, bool cached = false);
  void StopMutexEffect(const std::string& sysKey);

  void LoadAndPlay(const std::string& audioKey, bool cached);  // plays an effect, and loads its clip first if necessary

  std::string GetPlayVoiceName(const std::string& configKey) const;  // returns the name of the sound's clip
  std::string GetConfigSoundKey(const std::string& name) const;      // returns the key of the sound that uses this clip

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
  std::map<std::string, std::vector<Ref<SoundSource>>> mKeyAudioDic;  // for each effect: copies that are playing, oldest first
  std::map<std::string, Channel> mDictMutexEffect;

  static SoundClipRef pooled(const std::string& name);
  Task<SoundClipRef> fetch(std::string name, bool cached);
  SoundSource& startSound(const ConfigSoundEffect& row, const SoundClipRef& clip, float pitch = 1);

  void playEffect(const ConfigSoundEffect& row, const SoundClipRef& clip, float pitch = 1);

  void refreshMusic();
  Task<> changeMusic(std::string name);
  Task<> playInChannel(std::string sysKey, const ConfigSoundEffect& row, bool cached);
  Task<> playWhenLoaded(const ConfigSoundEffect& row, bool cached);
  static void silence(Channel& channel);
  void BGMFadeOut();
  void BGMFadeIn();
};
