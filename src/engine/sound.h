#pragma once
// Sounds. Without a device they are silent, and still begin and end at the right time.
#include <cstdint>
#include <filesystem>
#include <memory>
#include <string>
#include <vector>

#include "engine/component.h"

class SoundClip {
public:
  static std::shared_ptr<SoundClip> read(const std::filesystem::path& file);      // none if it can't be read: logged once
  static std::shared_ptr<SoundClip> decode(std::string bytes, std::string name);  // WAV, OGG, MP3, FLAC

  const std::string& name() const { return name_; }
  double length() const { return length_; }  // seconds

  // A clip that isn't needed for a while can leave its samples; they come back at the next play().
  bool loaded() const { return samples_ != nullptr; }
  void load();
  void unload() { samples_ = nullptr; }

  using Samples = std::vector<std::int16_t>;  // left and right in turn
  const std::shared_ptr<const Samples>& samples() const { return samples_; }

private:
  std::string name_, bytes_;
  double length_ = 0;
  std::shared_ptr<const Samples> samples_;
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
