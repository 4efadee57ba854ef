#pragma once
// Sounds. Code and design data refer to a sound by its Id, not by its Name, which is the file name. Columns: see
// content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A sound.
struct ConfigSoundEffect {
  std::string Id;
  std::string Name = "0";
  std::int32_t Loop{};
  std::int32_t Volume{};
  std::string Sound3D = "0";
  std::int32_t SameCount{};
};

// A group of sounds. The game plays a random one of them.
struct ConfigRandomSound {
  std::int32_t Id{};
  std::string RandomSound;
  std::string Random;
  std::string Weight;
  std::int32_t SameCount{};
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigSoundEffect> mConfigSoundEffectData;
inline constinit const DataConfigDictionary<ConfigRandomSound> mConfigRandomSoundData;

}  // namespace ConfigUtil
