#pragma once
// The newcomer's guide and the tours of single systems, step by step.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigGuide {
  std::int32_t Id{};
  std::string Coordinate;    // screen and control
  std::string Skip;          // navigation link to it
  std::string Position;      // 1 fief, 2 world map, 3 battle
  std::int32_t GuideType{};  // 0 text, 1 tap on a control, 2 tap on a building
  std::int32_t BuildID{};
  std::int32_t Type{};              // -1: follows the link first
  std::int32_t Arrows{}, Finger{};  // where the tip and the finger stand
  std::int32_t SignEnd{};           // where it begins anew after a break
  std::string Tips, Text, TextVoice;
  std::int32_t Time{};   // seconds
  std::int32_t Puase{};  // 1: until a battle is over
  std::int32_t NextGuide{};
  std::int32_t GetData{};  // 1: another screen goes on
  std::int32_t IsUI{};
  std::int32_t AutoTime{}, TimeEndSkip{};  // seconds until it goes on by itself, and where to
  std::int32_t UseItem{};
};

// The id is the tour * 1000 + 1, 2 ...
struct SyTeacher {
  std::int32_t Id{};
  std::string Coordinate;
  std::string Skip;
  std::string Position;  // 1 fief, 2 world map, 3 exile map, 4 wherever the player is
  std::int32_t GuideType{};
  std::int32_t BuildID{};
  std::int32_t Type{};
  std::int32_t Arrows{};
  std::string Tips, Text;
  double Time{};
  std::int32_t Puase{};
  std::int32_t UseItem{};
  std::string TeacherVoice;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigGuide> mConfigGuideData;
inline constinit const DataConfigDictionary<SyTeacher> mSyTeacherData;

}  // namespace ConfigUtil
