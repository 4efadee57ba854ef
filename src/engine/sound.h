#pragma once
// Plays sounds. Without an audio device they are silent, but still start and end at the right time.
#include <cstdint>
#include <filesystem>
#include <future>
#include <memory>
#include <string>
#include <thread>
#include <vector>

#include "engine/component.h"

// A sound from a WAV, OGG, MP3 or FLAC file. It is decoded in the background, because this can take longer than a frame.
class SoundClip {
public:
  // returns null and logs an error if the file is missing or its format isn't supported
  static std::shared_ptr<SoundClip> read(const std::filesystem::path& file);
  SoundClip(std::string bytes, std::string name);

  const std::string& name() const { return name_; }
  double length() const;  // seconds; waits until the clip is decoded; 0 if it can't be decoded

  // unload() frees the decoded samples. SoundSource::play() decodes the clip again.
  bool loaded() const { return samples_.valid(); }  // also true while the clip is being decoded
  void load();
  void unload();

  using Samples = std::vector<std::int16_t>;  // left and right samples alternate
  const std::shared_future<Samples>& samples() const { return samples_; }

private:
  std::string name_, bytes_;
  double length_ = 0;  // result of length() while the samples are unloaded
  std::shared_future<Samples> samples_;
  std::jthread decoding_;  // must be the last member, so that the thread ends before the other members are destroyed

  Samples decode() const;
};
using SoundClipRef = std::shared_ptr<SoundClip>;

// Positional sounds are heard from the position of this component's object. If several listeners are active, the one that was
// activated first counts.
class SoundListener : public Component {
protected:
  void onEnable() override;
  void onDisable() override;
};

class SoundSource : public Behaviour {
public:
  struct Settings {
    float volume = 1, pitch = 1;  // pitch also changes the speed
    bool mute = false, loop = false;
    float positional = 0;                      // 0: sounds the same everywhere; 1: volume depends on distance and direction
    float minDistance = 1, maxDistance = 500;  // if positional is 1: full volume up to minDistance, silent from maxDistance
  };
  const Settings& settings() const { return settings_; }
  template <class Change>
  void change(Change change) {  // example: source.change([](auto& sound) { sound.volume = 0.5f; })
    Settings settings = settings_;
    change(settings);
    apply(settings);
  }

  const SoundClipRef& clip() const { return clip_; }
  void setClip(SoundClipRef clip);  // stops the previous clip

  void play();  // starts the clip from the beginning; does nothing if the source is inactive
  void stop();
  bool isPlaying() const;

protected:
  void onLateUpdate() override;
  void onDisable() override { stop(); }
  void copyFrom(const Component& other) override;

private:
  struct Voice;
  friend class Mixer;

  SoundClipRef clip_;
  Settings settings_;
  std::shared_ptr<Voice> voice_;     // also used by the audio thread
  double position_ = 0, since_ = 0;  // `position_`: position in the clip at the time `since_`; both in seconds

  double position() const;
  void apply(const Settings& settings);
  void refresh();
};
