#pragma once
// Sounds. Without a device they are silent, and still begin and end at the right time.
#include <cstdint>
#include <filesystem>
#include <future>
#include <memory>
#include <string>
#include <thread>
#include <vector>

#include "engine/component.h"

// WAV, OGG, MP3 or FLAC. It is decoded in the background: a minute of music takes longer than a frame.
class SoundClip {
public:
  static std::shared_ptr<SoundClip> read(const std::filesystem::path& file);  // none if there is no such sound: logged once
  SoundClip(std::string bytes, std::string name);

  const std::string& name() const { return name_; }
  double length() const;  // seconds; 0 if it can't be decoded: logged once. Waits for the samples.

  // A clip that isn't needed for a while can leave its samples; they come back at the next play().
  bool loaded() const { return samples_.valid(); }  // or on the way
  void load();
  void unload();

  using Samples = std::vector<std::int16_t>;  // left and right in turn
  const std::shared_future<Samples>& samples() const { return samples_; }

private:
  std::string name_, bytes_;
  double length_ = 0;  // as known when the samples went
  std::shared_future<Samples> samples_;
  std::jthread decoding_;  // the last member: it ends first

  Samples decode() const;
};
using SoundClipRef = std::shared_ptr<SoundClip>;

// Who hears positional sounds: the first one that is active.
class SoundListener : public Component {
protected:
  void onEnable() override;
  void onDisable() override;
};

class SoundSource : public Behaviour {
public:
  struct Settings {
    float volume = 1, pitch = 1;  // pitch: the speed, too
    bool mute = false, loop = false;
    float positional = 0;                      // 0: heard everywhere; 1: only by its distance and side
    float minDistance = 1, maxDistance = 500;  // full up to the first, then fading evenly until nothing is left
  };
  const Settings& settings() const { return settings_; }
  template <class Change>
  void change(Change change) {  // source.change([](auto& sound) { sound.volume = 0.5f; })
    Settings settings = settings_;
    change(settings);
    apply(settings);
  }

  const SoundClipRef& clip() const { return clip_; }
  void setClip(SoundClipRef clip);  // stops the one before

  void play();  // from the beginning; a source that isn't active stays silent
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
  std::shared_ptr<Voice> voice_;     // shared with the thread that mixes
  double position_ = 0, since_ = 0;  // seconds into the clip, at this time

  double position() const;
  void apply(const Settings& settings);
  void refresh();
};
