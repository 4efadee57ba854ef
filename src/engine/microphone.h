#pragma once
// Records what the player says, as a WAV file.
#include <cstdint>
#include <filesystem>
#include <string_view>
#include <vector>

class Microphone {
public:
  static constexpr double longest = 20;  // seconds: what is said after them isn't kept

  ~Microphone() { stop(); }

  bool start();  // false: there is none, or it may not be used
  void stop();   // what was recorded waits for save, or for the next start
  bool recording() const { return device_ != 0; }

  double seconds() const;
  bool save(const std::filesystem::path& wav) const;
  static bool hasSaved(std::string_view wav);  // or could have: others may send anything under the name of a recording

private:
  std::uint32_t device_ = 0;
  std::vector<std::int16_t> samples_;
};
