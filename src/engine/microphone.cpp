/*
 * Records from the default microphone through SDL's capture queue and writes the sound as 16-bit
 * WAV. stop() moves the queued sound into samples_ before it closes the device, so seconds() and
 * save() see a recording only after stop().
 */
#include "engine/microphone.h"

#include <SDL.h>

#include <algorithm>
#include <fstream>
#include <string>

#include "engine/log.h"

namespace {

constexpr int samplesPerSecond = 16'000;

std::string number(std::uint32_t value, int bytes) {
  std::string text;
  // Writes the lowest byte first: 16,000 is 0x3E80 and becomes 80 3E 00 00.
  for (; bytes > 0; --bytes, value >>= 8) text += char(value);
  return text;
}

// Returns the header of a WAV file with one channel and this number of samples.
std::string beginningOf(std::size_t count) {
  const auto size = std::uint32_t(count * 2);
  return "RIFF" + number(36 + size, 4) + "WAVEfmt " + number(16, 4) + number(1, 2) + number(1, 2) + number(samplesPerSecond, 4) +
         number(samplesPerSecond * 2, 4) + number(2, 2) + number(16, 2) + "data" + number(size, 4);
}

}  // namespace

bool Microphone::start() {
  stop();
  samples_.clear();
  if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return false;
  const SDL_AudioSpec wanted{.freq = samplesPerSecond, .format = AUDIO_S16LSB, .channels = 1, .samples = 1024};
  // Without a callback, SDL queues the sound until stop() fetches it. The last 0 makes SDL convert
  // to the wanted format if the device uses another.
  device_ = SDL_OpenAudioDevice(nullptr, 1, &wanted, nullptr, 0);
  if (!device_) {
    logs::info("no microphone: {}", SDL_GetError());
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
    return false;
  }
  SDL_PauseAudioDevice(device_, 0);
  return true;
}

void Microphone::stop() {
  if (!device_) return;
  // Must happen before the device is closed, which discards the queue. Keeps at most 20 * 16,000 =
  // 320,000 samples.
  samples_.resize(std::min(SDL_GetQueuedAudioSize(device_) / sizeof(std::int16_t), std::size_t(longest * samplesPerSecond)));
  SDL_DequeueAudio(device_, samples_.data(), Uint32(samples_.size() * sizeof(std::int16_t)));
  SDL_CloseAudioDevice(device_);
  SDL_QuitSubSystem(SDL_INIT_AUDIO);
  device_ = 0;
}

double Microphone::seconds() const { return double(samples_.size()) / samplesPerSecond; }

bool Microphone::save(const std::filesystem::path& wav) const {
  std::ofstream file(wav, std::ios::binary);
  file << beginningOf(samples_.size());
  for (const auto sample : samples_) file << number(std::uint16_t(sample), 2);
  return bool(file.flush());
}

bool Microphone::hasSaved(std::string_view wav) {
  const auto beginning = beginningOf(0).size();
  const auto count = wav.size() < beginning ? 0 : (wav.size() - beginning) / 2;
  // Rebuilds the header from the data's length, so a header that states another length doesn't
  // match: 50 bytes give (50 - 44) / 2 = 3 samples.
  return count > 0 && double(count) <= longest * samplesPerSecond && wav.starts_with(beginningOf(count));
}
