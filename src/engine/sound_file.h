#pragma once
// Decodes sounds that are in memory: OGG (Vorbis or Opus), MP3, FLAC, WAV and others.
#include <sndfile.h>

#include <cstdint>
#include <string_view>
#include <vector>

#include "engine/owned.h"

class SoundFile {
public:
  explicit SoundFile(std::string_view bytes);  // throws std::runtime_error if the game can't play the sound
  SoundFile(const SoundFile&) = delete;
  SoundFile& operator=(const SoundFile&) = delete;

  // Decodes and converts the whole sound. The samples of the channels alternate.
  std::vector<std::int16_t> read(int rate, int channels);

private:
  std::string_view bytes_;
  sf_count_t at_ = 0;     // offset at which the library reads next
  bool hidesEnd_ = true;  // see seek()
  SF_INFO info_{};
  Owned<SNDFILE, sf_close> file_;

  // Called by the library; `self` is this object.
  static sf_count_t size(void* self);
  static sf_count_t seek(sf_count_t offset, int from, void* self);
  static sf_count_t copy(void* to, sf_count_t count, void* self);
  static sf_count_t tell(void* self);
};
