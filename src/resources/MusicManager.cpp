/*
 * Plays music, effects and exclusive sounds from rows of the sound table. Each of them takes its
 * clip from the resource pool, and all but Play() load a clip that isn't there. Music has one
 * source on the manager's own node, while every other sound gets a new node under SoundPool that
 * is destroyed when the sound ends. Because loading takes time, music and channels number their
 * requests and drop a clip whose number is no longer the latest. Rows are kept by pointer or
 * reference during loading and playing, so the table must not be reloaded meanwhile.
 */
#include "resources/MusicManager.h"

#include <algorithm>
#include <numeric>

#include "app/UTLog.h"
#include "app/random.h"
#include "data/tables/sounds.h"
#include "engine/engine.h"
#include "engine/preferences.h"
#include "engine/split.h"
#include "resources/ObjectPoolManager.h"
#include "resources/ResourceManager.h"

MusicManager& MainManager::Music() { return managerComponent<MusicManager>(); }

namespace {

constexpr float MUSIC_FADEOUT = 0.4f;

const auto& sounds = ConfigUtil::mConfigSoundEffectData;
const auto& groups = ConfigUtil::mConfigRandomSoundData;

const ConfigRandomSound* groupNamed(const std::string& name) {
  const auto group = std::ranges::find(groups, name, &ConfigRandomSound::RandomSound);
  return group == groups.end() ? nullptr : group;
}

// Cuts the name at its last dot: "a.b.wav" becomes "a.b". A name without a dot stays whole,
// because rfind() then returns npos.
std::string clipName(const ConfigSoundEffect& row) { return row.Name.substr(0, row.Name.rfind('.')); }

// Reads two distances from a text such as "10|50": the sound has full volume up to distance 10, and is silent from distance 50
// on. If the text doesn't contain two numbers, the sound has the same volume everywhere.
void place(SoundSource::Settings& sound, const std::string& sound3D) {
  const auto distances = splitInts(sound3D, '|');
  const bool positional = distances.size() == 2;
  sound.positional = positional ? 1 : 0;
  if (positional) sound.minDistance = float(distances[0]), sound.maxDistance = float(distances[1]);
}

// Returns how many copies of a sound can play at once; 0: unlimited. If the sound belongs to a group, the group's limit applies.
int mostAtOnce(const ConfigSoundEffect& row) {
  // A group lists its sounds as "a|b", and the first group that contains the key counts.
  // playEffect() counts copies for each key, so a group limit of 3 allows three copies of "a" and
  // another three of "b".
  const auto group =
      std::ranges::find_if(groups, [&](const auto& each) { return std::ranges::count(split(each.Random, '|'), row.Id) > 0; });
  return group == groups.end() ? row.SameCount : group->SameCount;
}

}  // namespace

void MusicManager::onCreate() {
  music_ = node().getOrAdd<SoundSource>();
  node().getOrAdd<SoundListener>();
  SoundPool = engine().activeScene().addChild("SoundPool");
  // The node was added to the active scene, so it has to be kept explicitly to outlive a scene
  // change.
  engine().keep(*SoundPool);
  // Creates the channels in advance, because PlayMutexEffect() rejects a name that isn't in the
  // map.
  for (const auto* channel :
       {MutexEffectType::BattleGuide, MutexEffectType::NoviceGuide, MutexEffectType::WarriorShow, MutexEffectType::SysGuide})
    mDictMutexEffect[channel];
}

// --- clips --------------------------------------------------------------------------------------------------------------

std::string MusicManager::GetPlayVoiceName(const std::string& configKey) const {
  if (const auto* row = sounds.find(configKey)) return clipName(*row);
  UTLog::Error(configKey + "is null");
  return "";
}

std::string MusicManager::GetConfigSoundKey(const std::string& name) const {
  // Several sounds can share a clip; the last matching row wins. The result is empty if no row
  // uses the clip.
  std::string key;
  for (const auto& row : sounds)
    if (clipName(row) == name) key = row.Id;
  return key;
}

SoundClipRef MusicManager::pooled(const std::string& name) { return MainManager::Pool().GetRes(name).sound; }

// `name` is a copy, because the caller's string may be gone when the coroutine continues. Without
// `cached` the clip isn't added to the pool, so the next request loads it again.
Task<SoundClipRef> MusicManager::fetch(std::string name, bool cached) {
  if (auto clip = pooled(name)) co_return clip;
  const Answer<Resource> answer;
  ResourceManager::Load(scope(), name, BundleType::AUDIO, answer);
  const auto loaded = co_await answer.later();
  if (loaded && cached) MainManager::Pool().AddRes(loaded);
  co_return loaded.sound;
}

void MusicManager::HandlePreLoadedAudio(const std::string& name) {
  if (const auto clip = pooled(name)) clip->load();
  else UTLog::Error("HandlePreLoadedAudio error: audio is null");
}

void MusicManager::UnloadSound(const std::string& key) {
  // Only the clip's data is unloaded; its entry stays in the pool.
  if (const auto clip = pooled(GetPlayVoiceName(key))) clip->unload();
}

// --- music --------------------------------------------------------------------------------------------------------------

void MusicManager::SetBGVolume(float num) {
  BGMusicVolume = num;
  refreshMusic();
}

void MusicManager::IsMuteBG(bool isActive) {
  music_->change([&](auto& sound) { sound.mute = isActive; });
}

void MusicManager::refreshMusic() {
  music_->change([&](auto& sound) {
    // Computed from the start each time, so repeated calls don't add up. With a setting of 0.5 and
    // a table volume of 80, music plays at 0.4, and at 0.4 * 0.4 = 0.16 while it is turned down.
    sound.volume = BGMusicVolume * (mBGConfig ? float(mBGConfig->Volume) / 100 : 1) * (turnedDown_ ? MUSIC_FADEOUT : 1);
    sound.loop = true;
    if (mBGConfig) place(sound, mBGConfig->Sound3D);
  });
}

void MusicManager::PlayBacksound(const std::string& key, bool canPlay) {
  const auto* row = sounds.find(key);
  if (!row) return UTLog::Error("不存在此音乐id ：" + key);
  // Counted before `canPlay` is checked, so that stopping the music also cancels a track that is
  // still loading. An unknown key has returned already and cancels nothing.
  ++musicRequest_;
  if (!canPlay) return music_->setClip(nullptr);
  mBGConfig = row;
  turnedDown_ = false;
  const auto name = clipName(*row);
  // Compares clips, not keys: if another key uses the clip that is playing, only volume and
  // distances change.
  if (music_->isPlaying() && music_->clip()->name() == name) refreshMusic();
  else changeMusic(name);
}

Task<> MusicManager::changeMusic(std::string name) {
  const int request = musicRequest_;
  const auto clip = co_await fetch(name, false);
  // If track 1 finishes loading after track 2 was requested, its number 1 no longer equals 2, and
  // it is dropped.
  if (request != musicRequest_) co_return;
  music_->setClip(clip);
  refreshMusic();
  music_->play();
  preferences().setText("music", node().name);
}

void MusicManager::BGMFadeOut() {
  // Without this check, a second exclusive sound would turn down the same effects again, to 0.4 *
  // 0.4 = 0.16 of their volume.
  if (turnedDown_) return;
  turnedDown_ = true;
  refreshMusic();
  for (const auto& [key, playing] : mKeyAudioDic)
    for (const auto& source : playing)
      if (source) source->change([](auto& sound) { sound.volume *= MUSIC_FADEOUT; });
}

void MusicManager::BGMFadeIn() {
  // Only the music gets its volume back; effects that were turned down stay quiet until they end.
  turnedDown_ = false;
  refreshMusic();
}

// --- effects ------------------------------------------------------------------------------------------------------------

void MusicManager::SetEffectVolume(float num) { EffectVolume = num; }

void MusicManager::IsMuteSound(bool isActive) {
  // The flag is for sounds that start later, which read it in startSound(); the loop handles the
  // effects that are already playing.
  isMuteSound = isActive;
  for (const auto& [key, playing] : mKeyAudioDic)
    for (const auto& source : playing)
      if (source) source->change([&](auto& sound) { sound.mute = isActive; });
}

SoundSource& MusicManager::startSound(const ConfigSoundEffect& row, const SoundClipRef& clip, float pitch) {
  auto& source = SoundPool->addChild(clip->name()).add<SoundSource>();
  source.setClip(clip);
  source.change([&](auto& sound) {
    // For example, a setting of 0.5 and a table volume of 60 give 0.3.
    sound.volume = EffectVolume * float(row.Volume) / 100;
    sound.mute = isMuteSound;
    // 0 in the table means that the sound loops.
    sound.loop = row.Loop == 0;
    sound.pitch = clip->name().find("_dia") != std::string::npos ? 1 : pitch;
    place(sound, row.Sound3D);
  });
  source.play();
  return source;
}

void MusicManager::Play(const std::string& key, float pitch) {
  // Doesn't load anything: without a pooled clip, the call has no effect.
  if (const auto clip = pooled(GetPlayVoiceName(key))) playEffect(*sounds.find(key), clip, pitch);
}

// The node can be destroyed during any wait, by playEffect() or unloadAll(), which makes the
// reference null. That is why `source` is tested again after each frame.
static Task<> endWhenOver(Scope&, Ref<SoundSource> source) {
  while (source && source->isPlaying()) co_await nextFrame();
  if (source) source->node().destroy();
}

void MusicManager::playEffect(const ConfigSoundEffect& row, const SoundClipRef& clip, float pitch) {
  auto& playing = mKeyAudioDic[row.Id];
  // Ended sounds leave null references in the list. They have to go first, or they would count
  // towards the limit and front() could be null.
  std::erase(playing, nullptr);
  // With a limit of 2 and two copies playing, the oldest makes room for the new one, so two
  // remain.
  if (const auto most = std::size_t(mostAtOnce(row)); most > 0 && playing.size() >= most) {
    playing.front()->stop();  // at once, because the node is destroyed only after the frame
    playing.front()->node().destroy();
    playing.erase(playing.begin());
  }
  auto& source = startSound(row, clip, pitch);
  source.change([](auto& sound) { sound.loop = false; });  // effects never loop, even if the table says so
  // The coroutine gets its own copy of the reference, so later changes to the vector don't affect
  // it.
  endWhenOver(scope(), playing.emplace_back(source));
}

std::string MusicManager::GetRandomSoundName(const std::string& configkey) const {
  const auto* group = groupNamed(configkey);
  if (!group) return "";
  const auto variants = split(group->Random, '|');
  const auto weights = splitInts(group->Weight, '|');
  if (variants.empty()) return "";
  // Weights are relative. For "a|b|c" with "50|30|20", a draw of 60 passes "a", leaves 10, and 10
  // is below 30, so "b" is chosen. The loop stops at the last weight at the latest.
  int drawn = Util::Random(0, std::accumulate(weights.begin(), weights.end(), 0));
  std::size_t chosen = 0;
  while (chosen + 1 < weights.size() && drawn >= weights[chosen]) drawn -= weights[chosen++];
  // The first variant stands in if there are more weights than variants or the chosen one is
  // empty.
  return std::string(chosen < variants.size() && !variants[chosen].empty() ? variants[chosen] : variants.front());
}

void MusicManager::PlayrandomSound(const std::string& key) { Play(GetRandomSoundName(key)); }

void MusicManager::AutoChoicePlay(const std::string& key) {
  // A sound takes precedence over a group of the same name. An unknown key is ignored without a
  // message.
  if (sounds.ContainsKey(key)) Play(key);
  else if (groupNamed(key)) PlayrandomSound(key);
}

void MusicManager::LoadAndPlay(const std::string& audioKey, bool cached) {
  const auto* row = sounds.find(audioKey);
  if (!row) return UTLog::Log("不存在的key = " + audioKey);
  if (!row->Name.empty()) playWhenLoaded(*row, cached);
}

Task<> MusicManager::playWhenLoaded(const ConfigSoundEffect& row, bool cached) {
  if (const auto clip = co_await fetch(clipName(row), cached)) playEffect(row, clip);
}

// --- exclusive sounds ---------------------------------------------------------------------------------------------------

void MusicManager::PlayMutexEffect(const std::string& sysKey, const std::string& audioKey, bool cached) {
  if (!mDictMutexEffect.contains(sysKey)) return UTLog::Log("请在 mDictMutexEffect 添加类型 = " + sysKey);
  const auto* row = sounds.find(audioKey);
  if (!row) return UTLog::Log("不存在 key = " + audioKey);
  // "0" in the table marks a sound without a file.
  if (row->Name == "0") return UTLog::Log("key = " + audioKey + "不存在音效文件");
  playInChannel(sysKey, *row, cached);
}

Task<> MusicManager::playInChannel(std::string sysKey, const ConfigSoundEffect& row, bool cached) {
  // The reference stays valid while the coroutine waits, because channels are never erased from
  // the map.
  auto& channel = mDictMutexEffect[sysKey];
  const int request = ++channel.request;
  const auto clip = co_await fetch(clipName(row), cached);
  if (!clip || request != channel.request) co_return;

  // The previous sound is stopped only now, so it goes on while the new clip loads, and also if
  // loading fails.
  silence(channel);
  const Ref mine = channel.source = startSound(row, clip);
  BGMFadeOut();
  while (mine && mine->isPlaying()) co_await nextFrame();
  // If StopMutexEffect() ended the sound, the source is null, and the music still has to get its
  // volume back below. After a replacement, the newer coroutine does that.
  if (channel.source && channel.source != mine) co_return;  // the channel already plays another sound
  silence(channel);
  BGMFadeIn();
}

void MusicManager::silence(Channel& channel) {
  if (const auto source = std::exchange(channel.source, nullptr)) {
    // Stopped explicitly, because the node is destroyed only after the frame and would be heard
    // until then.
    source->stop();
    source->node().destroy();
  }
}

void MusicManager::StopMutexEffect(const std::string& sysKey) {
  const auto channel = mDictMutexEffect.find(sysKey);
  if (channel == mDictMutexEffect.end()) return;
  // Makes playInChannel() drop a clip that is still loading; otherwise the sound would start after
  // it was stopped.
  ++channel->second.request;
  silence(channel->second);
}

// --- scene changes ------------------------------------------------------------------------------------------------------

void MusicManager::unloadAll() {
  // Stopping the channels also cancels their pending requests. Music continues, because its source
  // isn't under SoundPool.
  for (const auto& [name, channel] : mDictMutexEffect) StopMutexEffect(name);
  mKeyAudioDic.clear();
  SoundPool->removeChildren();
}

void MusicManager::ClearCameraAudio() {
  for (auto* listener : engine().findAll<SoundListener>())
    if (&listener->node() != &node()) listener->destroy();
}
