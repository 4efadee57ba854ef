#pragma once
// The steps of the guide for new players, and of the tours through single features.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigGuide {
  std::int32_t Id{};
  std::string Coordinate;    // name of the screen and of the control
  std::string Skip;          // navigation link to that screen
  std::string Position;      // 1 fief, 2 world map, 3 battle
  std::int32_t GuideType{};  // 0 text, 1 tap on a control, 2 tap on a building
  std::int32_t BuildID{};
  std::int32_t Type{};              // -1: the link in Skip is followed first
  std::int32_t Arrows{}, Finger{};  // positions of the tip and of the finger
  std::int32_t SignEnd{};           // step at which the guide restarts after an interruption
  std::string Tips, Text, TextVoice;
  std::int32_t Time{};   // seconds
  std::int32_t Puase{};  // 1: pauses until a battle is over
  std::int32_t NextGuide{};
  std::int32_t GetData{};  // 1: the reward screen starts the next step
  std::int32_t IsUI{};
  std::int32_t AutoTime{}, TimeEndSkip{};  // seconds until the guide continues automatically; the step with which it continues
  std::int32_t UseItem{};
};

// A step of a tour. The id is the tour's number * 1000 + 1, 2 and so on.
struct SyTeacher {
  std::int32_t Id{};
  std::string Coordinate;
  std::string Skip;
  std::string Position;  // 1 fief, 2 world map, 3 exile map, 4 any place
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
