#pragma once
// Sounds. Code and design data refer to a sound by its Id, not by its Name, which is the file name.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigSoundEffect {
  std::string Id;
  std::string Name;          // file name; "0": no file yet
  std::int32_t Loop{};       // 0: PlayMutexEffect() repeats the sound until it is stopped
  std::int32_t Volume{};     // percent
  std::string Sound3D;       // "near|far": full volume up to `near`, silent from `far` on. Other texts: same volume everywhere
  std::int32_t SameCount{};  // copies that can play at once; 0: unlimited. If the sound is in a group, the group's limit applies
};

// A group of sounds, of which a random one is played.
struct ConfigRandomSound {
  std::int32_t Id{};
  std::string RandomSound;  // the group's name
  std::string Random;       // the sounds, joined by "|"
  std::string Weight;       // relative probabilities of the sounds, joined by "|"
  std::int32_t SameCount{};
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigSoundEffect> mConfigSoundEffectData;
inline constinit const DataConfigDictionary<ConfigRandomSound> mConfigRandomSoundData;

}  // namespace ConfigUtil
