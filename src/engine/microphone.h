#pragma once
// Records the player's voice as a WAV file.
#include <cstdint>
#include <filesystem>
#include <string_view>
#include <vector>

class Microphone {
public:
  static constexpr double longest = 20;  // seconds; a longer recording is cut off

  ~Microphone() { stop(); }

  bool start();  // returns false if there is no microphone, or no permission to use it
  void stop();   // ends the recording, which can be saved until the next start()
  bool recording() const { return device_ != 0; }

  double seconds() const;
  bool save(const std::filesystem::path& wav) const;
  // Returns whether the data looks like a file written by save(). Use it for recordings from other players, because a player
  // can send any data.
  static bool hasSaved(std::string_view wav);

private:
  std::uint32_t device_ = 0;
  std::vector<std::int16_t> samples_;
};
