#include "engine/sound.h"

#include <SDL.h>

#include <algorithm>
#include <array>
#include <atomic>
#include <chrono>
#include <cmath>
#include <fstream>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <iterator>
#include <mutex>
#include <span>
#include <utility>

#include "engine/engine.h"
#include "engine/frame_budget.h"
#include "engine/owned.h"
#include "engine/real_time.h"
#include "engine/sound_file.h"

namespace {

constexpr int rate = 44'100, channels = 2;

// The mixer works in pieces of 6 ms. All volumes change evenly within a piece, because sudden changes are heard as clicks.
constexpr std::size_t pieceLength = 256;
using Piece = std::array<float, pieceLength * channels>;

std::mutex decoding;  // clips are decoded one after the other, so that the other threads have enough time

}  // namespace

struct SoundSource::Voice {
  std::shared_future<SoundClip::Samples> samples;
  std::atomic<float> left = 0, right = 0, pitch = 1;
  std::atomic<bool> loop = false, stopped = false;

  // Used only by the audio thread.
  double at = 0;                          // position in the clip, in pairs of samples (left and right)
  std::array<float, channels> volumes{};  // at the end of the previous piece

  bool mix(Piece& out);  // adds the next piece of the sound; returns false if it was the last one
};

// The audio device and the sounds that play on it. SDL can't change the pitch, so this class mixes the sounds.
class Mixer {
public:
  Mixer() {
    connect();
    SDL_AddEventWatch(onEvent, this);
    engine().paused.add(scope_, [this](bool paused) { paused_ = paused; });
  }
  ~Mixer() {
    reconnecting_ = {};  // waits for the thread, because it can shut down SDL's events, which the next line needs
    SDL_DelEventWatch(onEvent, this);
    disconnect();
  }

  void begin(std::shared_ptr<SoundSource::Voice> voice) {
    const std::lock_guard lock(lock_);
    voices_.push_back(std::move(voice));
  }

  std::vector<Ref<SoundListener>> listeners;

private:
  std::mutex lock_;
  std::vector<std::shared_ptr<SoundSource::Voice>> voices_;
  std::atomic<bool> paused_ = false;
  SDL_AudioDeviceID device_ = 0;  // 0: not even the silent device could be opened
  std::jthread reconnecting_;
  Scope scope_;

  // Used only by the audio thread. `next_` is mixed while `piece_` is played, so the gain can fall before a loud piece begins.
  Piece piece_{}, next_{};
  std::size_t played_ = piece_.size();    // samples of `piece_` that have been played
  float gainBefore_ = 1, gainAfter_ = 1;  // at the beginning and at the end of `piece_`

  // Opens the audio device. If there is none, opens SDL's silent device, so that sounds still end, and returns false.
  bool connect() {
    // Without a display, no sounds are played, even if there is an audio device.
    const char* video = SDL_GetCurrentVideoDriver();
    const bool headless = !video || std::string_view(video) == "dummy" || std::string_view(video) == "offscreen";
    const bool found = !headless && open();
    if (!found) {
      SDL_SetHint(SDL_HINT_AUDIODRIVER, "dummy");
      if (!open()) logs::error("no sound can be played: {}", SDL_GetError());
      SDL_ResetHint(SDL_HINT_AUDIODRIVER);
    }
    return found;
  }
  void disconnect() {
    if (device_ == 0) return;
    SDL_CloseAudioDevice(std::exchange(device_, 0));
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
  }

  // Called on any thread. The device is lost if it is unplugged or if the sound server ends. `which` is 0 for the removal of a
  // device that isn't open.
  static int onEvent(void* mixer, SDL_Event* event) {
    if (event->type == SDL_AUDIODEVICEREMOVED && event->adevice.which != 0 && !event->adevice.iscapture)
      engine().post([mixer] { static_cast<Mixer*>(mixer)->reconnect(); });
    return 0;
  }
  // Runs on its own thread, because opening a device takes longer than a frame.
  void reconnect() {
    reconnecting_ = std::jthread([this, previous = std::move(reconnecting_)]() mutable {
      previous = {};  // waits until the previous thread has ended, because both would use `device_`
      disconnect();
      if (!connect()) engine().post([this] { realTimeDelay(scope_, 5, [this] { reconnect(); }); });
    });
  }

  bool open() {
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return false;
    const auto play = [](void* mixer, Uint8* out, int bytes) {
      static_cast<Mixer*>(mixer)->play({reinterpret_cast<std::int16_t*>(out), std::size_t(bytes) / sizeof(std::int16_t)});
    };
    const SDL_AudioSpec wanted{
        .freq = rate, .format = AUDIO_S16SYS, .channels = channels, .samples = 1024, .callback = play, .userdata = this};
    device_ = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
    if (device_ == 0) SDL_QuitSubSystem(SDL_INIT_AUDIO);
    else SDL_PauseAudioDevice(device_, 0);  // devices are paused when they open
    return device_ != 0;
  }

  void play(std::span<std::int16_t> out) {
    const std::lock_guard lock(lock_);
    for (auto& sample : out) {
      if (played_ == piece_.size()) advance();
      const float gain = glm::mix(gainBefore_, gainAfter_, float(played_) / float(piece_.size()));
      sample = std::int16_t(piece_[played_++] * gain);
    }
  }

  // Mixes the next piece. If many sounds together are too loud for the device, lowers the gain for a moment, because cutting off
  // the peaks would distort the sounds.
  void advance() {
    piece_ = std::exchange(next_, {});
    played_ = 0;
    std::erase_if(voices_, [this](const auto& voice) { return !voice->mix(next_); });

    constexpr float loudest = 32'767, recovery = 0.01f;
    float peak = loudest;
    for (const auto* piece : {&piece_, &next_})
      for (const float sample : *piece) peak = std::max(peak, std::abs(sample));
    gainBefore_ = gainAfter_;
    // The game continues while its window is minimized, so its sounds continue, too, but can't be heard.
    gainAfter_ = paused_ ? 0 : std::min(gainBefore_ + recovery, loudest / peak);
  }
};

namespace {

Mixer& mixer() { return engine().service<Mixer>(); }

}  // namespace

bool SoundSource::Voice::mix(Piece& out) {
  // a sound that stops before it has begun isn't heard
  if (at == 0 && (stopped || samples.wait_for(std::chrono::seconds(0)) != std::future_status::ready)) return !stopped;
  const auto& clip = samples.get();
  const std::size_t length = clip.size() / channels;
  const bool repeats = loop;
  const double speed = pitch;
  // fades out before the end of the clip, too, because many clips don't end in silence
  const bool last = stopped || (!repeats && at + 2 * pieceLength * speed > double(length));
  const std::array<float, channels> before = volumes;
  volumes = last ? std::array<float, channels>{} : std::array<float, channels>{left, right};
  for (std::size_t frame = 0; frame < pieceLength; ++frame, at += speed) {
    if (at >= double(length)) {
      if (!repeats || length == 0) return false;
      at = std::fmod(at, double(length));
    }
    const auto here = std::size_t(at), next = here + 1 < length ? here + 1 : repeats ? 0 : here;
    const auto part = float(at - double(here)), passed = float(frame) / pieceLength;
    for (std::size_t side = 0; side < channels; ++side)
      out[frame * channels + side] += glm::mix(float(clip[here * channels + side]), float(clip[next * channels + side]), part) *
                                      glm::mix(before[side], volumes[side], passed);
  }
  return !last;
}

// --- clips ------------------------------------------------------------------------------------------------------------

namespace {

void complain(std::string_view sound, std::string_view problem) {
  logs::once(logs::Kind::Error,
             fmt::format("the sound {} can't be played, so export it as OGG, MP3, FLAC or WAV: {}", sound, problem));
}

}  // namespace

SoundClipRef SoundClip::read(const std::filesystem::path& file) {
  std::error_code none;
  const auto size = std::filesystem::file_size(file, none);
  std::string bytes(none ? 0 : size, 0);
  std::ifstream(file, std::ios::binary).read(bytes.data(), std::streamsize(bytes.size()));
  try {
    SoundFile{bytes};
    return std::make_shared<SoundClip>(std::move(bytes), file.stem().string());
  } catch (const std::exception& problem) {
    complain(file.string(), none ? none.message() : problem.what());
    return nullptr;
  }
}

SoundClip::SoundClip(std::string bytes, std::string name) : name_(std::move(name)), bytes_(std::move(bytes)) { load(); }

void SoundClip::load() {
  if (loaded()) return;
  std::packaged_task<Samples()> task([this] { return decode(); });
  samples_ = task.get_future().share();
  decoding_ = std::jthread(std::move(task));
}

SoundClip::Samples SoundClip::decode() const try {
  const std::lock_guard lock(decoding);
  return SoundFile(bytes_).read(rate, channels);
} catch (const std::exception& problem) {
  complain(name_, problem.what());
  return {};
}

void SoundClip::unload() {
  length_ = length();
  samples_ = {};
}

double SoundClip::length() const { return loaded() ? double(samples_.get().size()) / (rate * channels) : length_; }

// --- listeners and sources --------------------------------------------------------------------------------------------

void SoundListener::onEnable() { mixer().listeners.push_back(this); }
void SoundListener::onDisable() {
  std::erase_if(mixer().listeners, [this](const auto& listener) { return !listener || listener == this; });
}

void SoundSource::setClip(SoundClipRef clip) {
  if (clip == clip_) return;
  stop();
  clip_ = std::move(clip);
}

void SoundSource::play() {
  stop();
  if (!clip_ || !active()) return;
  clip_->load();
  voice_ = std::make_shared<Voice>();
  voice_->samples = clip_->samples();
  position_ = 0;
  since_ = engine().unscaledTime();
  refresh();
  voice_->volumes = {voice_->left, voice_->right};
  mixer().begin(voice_);
}

void SoundSource::stop() {
  if (const auto voice = std::exchange(voice_, nullptr)) voice->stopped = true;
}

double SoundSource::position() const { return position_ + (engine().unscaledTime() - since_) * settings_.pitch; }

// Uses the engine's clock, so that sounds also end without an audio device. While its clip is being decoded, a sound counts as
// playing.
bool SoundSource::isPlaying() const {
  if (!voice_ || settings_.loop) return voice_ != nullptr;
  return !isReadyInFrame(voice_->samples) || position() < clip_->length();
}

void SoundSource::apply(const Settings& settings) {
  position_ = position();
  if (voice_ && settings_.loop && !settings.loop && clip_->length() > 0) position_ = std::fmod(position_, clip_->length());
  since_ = engine().unscaledTime();
  settings_ = settings;
  settings_.pitch = std::clamp(settings.pitch, 0.01f, 3.0f);
  refresh();
}

void SoundSource::refresh() {
  if (!voice_) return;
  float volume = settings_.mute ? 0 : std::clamp(settings_.volume, 0.0f, 1.0f), side = 0;
  const auto& listeners = mixer().listeners;
  if (settings_.positional > 0 && !listeners.empty() && listeners.front()) {
    const Node& ear = listeners.front()->node();
    const glm::vec3 way = ear.toLocal(node().worldPosition());
    const float distance = glm::distance(ear.worldPosition(), node().worldPosition());
    const float range = std::max(settings_.maxDistance - settings_.minDistance, 0.001f);
    const float heard = std::clamp((settings_.maxDistance - distance) / range, 0.0f, 1.0f);
    volume *= 1 + (heard - 1) * settings_.positional;
    if (distance > 0) side = settings_.positional * way.x / std::max(glm::length(way), 0.001f);
  }
  voice_->left = volume * std::min(1.0f, 1 - side);
  voice_->right = volume * std::min(1.0f, 1 + side);
  voice_->pitch = settings_.pitch;
  voice_->loop = settings_.loop;
}

void SoundSource::onLateUpdate() {
  if (settings_.positional > 0) refresh();
  // the mixer has its own reference to the voice, so it still plays the last samples
  if (!isPlaying()) voice_ = nullptr;
}

void SoundSource::copyFrom(const Component& other) {
  const auto& source = static_cast<const SoundSource&>(other);
  clip_ = source.clip_;
  settings_ = source.settings_;
}
