#include "engine/sound_file.h"

#include <SDL_audio.h>
#include <SDL_error.h>

#include <algorithm>
#include <cstdio>
#include <numeric>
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
  // Hides where an MP3 ends, because the library would guess its length from the first frames, and cut off the rest.
  if (from == SEEK_END) return -1;
  auto& at = static_cast<SoundFile*>(self)->at_;
  return at = std::clamp<sf_count_t>((from == SEEK_SET ? 0 : at) + offset, 0, size(self));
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

  // Between two pieces, the converter drops fractions of samples, which would be heard as clicks. So each piece gives a whole
  // number of samples. Silence comes first, because the converter holds back the end of the first piece.
  const sf_count_t whole = info_.samplerate / std::gcd(info_.samplerate, rate), step = (4096 / whole + 1) * whole;
  std::vector<float> piece(std::size_t(step * info_.channels));
  const auto convert = [&] { SDL_AudioStreamPut(converter.get(), piece.data(), int(piece.size() * sizeof piece[0])); };
  convert();
  sf_count_t length = 0, count = 0;
  do {
    std::ranges::fill(piece, 0.0f);
    count = sf_readf_float(file_.get(), piece.data(), step);
    convert();  // also at the end, because SDL_AudioStreamFlush() can drop the last samples
    length += count;
  } while (count > 0);

  const auto take = [&](sf_count_t frames) {
    std::vector<std::int16_t> samples(std::size_t(frames * rate / info_.samplerate * channels));
    const int size = SDL_AudioStreamGet(converter.get(), samples.data(), int(samples.size() * sizeof samples[0]));
    samples.resize(std::size_t(std::max(size, 0)) / sizeof samples[0]);
    return samples;
  };
  take(step);  // removes the silence
  return take(length);
}
