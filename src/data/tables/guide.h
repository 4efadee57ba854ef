#pragma once
// Steps of the guide for new players, and steps of tours. A tour explains one feature of the game. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A step of the guide for new players.
struct ConfigGuide {
  std::int32_t Id{};
  std::string Coordinate;
  std::string Skip = "0";
  std::string Position;
  std::int32_t GuideType{};
  std::int32_t BuildID{};
  std::int32_t Type{};
  std::int32_t Arrows{}, Finger{};
  std::int32_t SignEnd{};
  std::string Deed;
  std::int32_t Undone{};
  std::string Tips, Text, TextVoice;
  std::int32_t Time{};
  std::int32_t Puase{};
  std::int32_t NextGuide{};
  std::int32_t GetData{};
  std::int32_t IsUI{};
  std::int32_t AutoTime{}, TimeEndSkip{};
  std::int32_t UseItem{};
};

// A step of a tour. A tour explains one feature of the game.
struct SyTeacher {
  std::int32_t Id{};
  std::string Coordinate;
  std::string Skip = "0";
  std::string Position;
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
