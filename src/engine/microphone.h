#pragma once
// Records what the player says, as a WAV file.
#include <cstdint>
#include <filesystem>
#include <vector>

class Microphone {
public:
  ~Microphone() { stop(); }

  bool start();  // false: there is none, or it may not be used
  void stop();   // what was recorded waits for save, or for the next start
  bool recording() const { return device_ != 0; }

  double seconds() const;
  bool save(const std::filesystem::path& wav) const;

private:
  static constexpr int rate = 16'000;

  std::uint32_t device_ = 0;
  std::vector<std::int16_t> samples_;
};
