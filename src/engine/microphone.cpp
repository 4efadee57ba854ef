#include "engine/microphone.h"

#include <SDL.h>

#include <fstream>

#include "engine/log.h"

bool Microphone::start() {
  stop();
  samples_.clear();
  if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return false;
  const SDL_AudioSpec wanted{.freq = rate, .format = AUDIO_S16LSB, .channels = 1, .samples = 1024};
  device_ = SDL_OpenAudioDevice(nullptr, 1, &wanted, nullptr, 0);
  if (!device_) {
    logs::info("no microphone: {}", SDL_GetError());
    return false;
  }
  SDL_PauseAudioDevice(device_, 0);
  return true;
}

void Microphone::stop() {
  if (!device_) return;
  samples_.resize(SDL_GetQueuedAudioSize(device_) / sizeof(std::int16_t));
  SDL_DequeueAudio(device_, samples_.data(), Uint32(samples_.size() * sizeof(std::int16_t)));
  SDL_CloseAudioDevice(device_);
  device_ = 0;
}

double Microphone::seconds() const { return double(samples_.size()) / rate; }

bool Microphone::save(const std::filesystem::path& wav) const {
  std::ofstream file(wav, std::ios::binary);
  const auto number = [&file](std::uint32_t value, int bytes) {
    for (; bytes > 0; --bytes, value >>= 8) file.put(char(value));
  };
  const auto size = std::uint32_t(samples_.size() * 2);
  file << "RIFF";
  number(36 + size, 4);
  file << "WAVEfmt ";
  number(16, 4);
  number(1, 2);  // plain samples
  number(1, 2);  // one channel
  number(rate, 4);
  number(rate * 2, 4);
  number(2, 2);
  number(16, 2);
  file << "data";
  number(size, 4);
  for (const auto sample : samples_) number(std::uint16_t(sample), 2);
  return bool(file.flush());
}
