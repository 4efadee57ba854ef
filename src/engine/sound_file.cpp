#include "engine/sound_file.h"

#include <SDL_audio.h>
#include <SDL_error.h>

#include <algorithm>
#include <cstdio>
#include <numeric>
#include <stdexcept>

namespace {

// True if MP2 or MP3 data begin with a frame. All frames of a sound have the same first two bytes.
bool beginsWithFrame(std::string_view data) {
  constexpr std::size_t longestFrame = 1800;
  if (data.size() < 2 || data[0] != '\xff') return false;
  const int format = data[1] & 0xe6;
  return (format == 0xe2 || format == 0xe4) && data.substr(2, longestFrame).contains(data.substr(0, 2));
}

// Returns an MPEG sound from its first frame on. Some programs leave other bytes between the title and this frame.
std::string_view withoutTitle(std::string_view bytes) {
  constexpr std::size_t header = 10;
  if (!bytes.starts_with("ID3") || bytes.size() < header) return bytes;
  std::size_t length = 0;
  for (const char part : bytes.substr(6, 4)) length = length << 7 | std::size_t(part & 0x7f);
  auto rest = bytes.substr(std::min(header + length, bytes.size()));
  for (const auto* other : {"fLaC", "RIFF", "FORM", "OggS"})
    if (rest.starts_with(other)) return bytes;
  while (!rest.empty() && !beginsWithFrame(rest)) rest.remove_prefix(1);
  return rest.empty() ? bytes : rest;
}

}  // namespace

SoundFile::SoundFile(std::string_view bytes) : bytes_(withoutTitle(bytes)) {
  SF_VIRTUAL_IO access{size, seek, copy, nullptr, tell};
  file_.reset(sf_open_virtual(&access, SFM_READ, &info_, this));
  if (!file_) {
    hidesEnd_ = false, at_ = 0, info_ = {};
    file_.reset(sf_open_virtual(&access, SFM_READ, &info_, this));
  }
  if (!file_) throw std::runtime_error(sf_strerror(nullptr));
  constexpr int lowest = 1000, highest = 400'000;  // other rates come from damaged files, and could need very much memory
  if (info_.samplerate < lowest || info_.samplerate > highest) throw std::runtime_error("its sample rate is impossible");
}

sf_count_t SoundFile::size(void* self) { return sf_count_t(static_cast<SoundFile*>(self)->bytes_.size()); }

// The library would guess the length of an MP3 from its size and its first frames, and cut off the rest. So this function hides
// where the file ends. But mpg123 1.32 refuses MP3s without a table of contents if their end is unknown. For them, this function
// returns 40 times the real position, because the highest bit rate is 40 times the lowest.
sf_count_t SoundFile::seek(sf_count_t offset, int from, void* self) {
  auto& file = *static_cast<SoundFile*>(self);
  if (from == SEEK_END && file.hidesEnd_) return -1;
  const sf_count_t start = from == SEEK_SET ? 0 : from == SEEK_CUR ? file.at_ : size(self);
  file.at_ = std::clamp<sf_count_t>(start + offset, 0, size(self));
  return from == SEEK_END ? 40 * file.at_ : file.at_;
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
