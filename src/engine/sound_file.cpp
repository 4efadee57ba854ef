#include "engine/sound_file.h"

#include <SDL_audio.h>
#include <SDL_error.h>

#include <algorithm>
#include <cstdio>
#include <stdexcept>

SoundFile::SoundFile(std::string_view bytes) : bytes_(bytes) {
  SF_VIRTUAL_IO access{size, seek, copy, nullptr, tell};
  file_.reset(sf_open_virtual(&access, SFM_READ, &info_, this));
  if (!file_) throw std::runtime_error(sf_strerror(nullptr));
  constexpr int lowest = 1000, highest = 400'000;  // other rates come from damaged files, and could need very much memory
  if (info_.samplerate < lowest || info_.samplerate > highest) throw std::runtime_error("its sample rate is impossible");
}

sf_count_t SoundFile::size(void* self) { return sf_count_t(static_cast<SoundFile*>(self)->bytes_.size()); }

sf_count_t SoundFile::seek(sf_count_t offset, int from, void* self) {
  auto& at = static_cast<SoundFile*>(self)->at_;
  const sf_count_t start = from == SEEK_SET ? 0 : from == SEEK_CUR ? at : size(self);
  return at = std::clamp<sf_count_t>(start + offset, 0, size(self));
}

sf_count_t SoundFile::copy(void* to, sf_count_t count, void* self) {
  auto& file = *static_cast<SoundFile*>(self);
  const auto part = file.bytes_.substr(std::size_t(file.at_), std::size_t(std::max<sf_count_t>(count, 0)));
  std::ranges::copy(part, static_cast<char*>(to));
  file.at_ += sf_count_t(part.size());
  return sf_count_t(part.size());
}

sf_count_t SoundFile::tell(void* self) { return static_cast<SoundFile*>(self)->at_; }

std::vector<std::int16_t> SoundFile::read(int rate, int channels) {
  const Owned<SDL_AudioStream, SDL_FreeAudioStream> converter(SDL_NewAudioStream(
      AUDIO_F32SYS, std::uint8_t(info_.channels), info_.samplerate, AUDIO_S16SYS, std::uint8_t(channels), rate));
  if (!converter || info_.channels > 8) throw std::runtime_error("it has too many channels");

  constexpr sf_count_t step = 4096;
  std::vector<float> part(std::size_t(step * info_.channels));
  const auto convert = [&](sf_count_t count) {
    SDL_AudioStreamPut(converter.get(), part.data(), int(count * info_.channels * sf_count_t(sizeof(float))));
  };
  sf_count_t length = 0;
  while (const auto count = sf_readf_float(file_.get(), part.data(), step)) {
    convert(count);
    length += count;
  }
  std::ranges::fill(part, 0.0f);
  convert(step);  // adds silence, because SDL_AudioStreamFlush() can drop the last samples

  std::vector<std::int16_t> samples(std::size_t(length * rate / info_.samplerate * channels));
  const int size = SDL_AudioStreamGet(converter.get(), samples.data(), int(samples.size() * sizeof samples[0]));
  samples.resize(std::size_t(std::max(size, 0)) / sizeof samples[0]);
  return samples;
}
