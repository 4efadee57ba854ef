#pragma once
// Sounds by the keys that code and design data use.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigSoundEffect {
  std::string Id;
  std::string Name;          // its file; "0" where there is none yet
  std::int32_t Loop{};       // 0: plays until it is stopped
  std::int32_t Volume{};     // percent
  std::string Sound3D;       // "near|far": full up to the first distance, gone at the second; else heard everywhere
  std::int32_t SameCount{};  // so many at a time; 0: any number
};

// Variants of one sound.
struct ConfigRandomSound {
  std::int32_t Id{};
  std::string RandomSound;  // the group's name
  std::string Random;       // its sounds, joined by "|"
  std::string Weight;       // and how often each is chosen, of their sum
  std::int32_t SameCount{};
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigSoundEffect> mConfigSoundEffectData;
inline constinit const DataConfigDictionary<ConfigRandomSound> mConfigRandomSoundData;

}  // namespace ConfigUtil
