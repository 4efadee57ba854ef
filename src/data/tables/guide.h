#pragma once
// Steps of the guide for new players, and steps of tours. A tour explains one feature of the game.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigGuide {
  std::int32_t Id{};
  std::string Coordinate;    // screen of the step, and the control to tap, such as "Page_CityUI|Btn_Clan"
  std::string Skip;          // navigation link to the screen
  std::string Position;      // scene: 1 fief, 2 world map, 3 battle
  std::int32_t GuideType{};  // what the step shows or requires: 0 text, 1 tap on a control, 2 tap on a building
  std::int32_t BuildID{};
  std::int32_t Type{};              // -1: the link in Skip is followed even if the screen is already open
  std::int32_t Arrows{}, Finger{};  // sides of the control on which the tip and the pointing finger appear
  std::int32_t SignEnd{};           // step at which the guide restarts after an interruption
  std::string Tips, Text, TextVoice;
  std::int32_t Time{};   // seconds until the step is shown; 0: half a second
  std::int32_t Puase{};  // 1: after this step, the guide pauses until the player enters another scene, such as a battle
  std::int32_t NextGuide{};
  std::int32_t GetData{};  // 1: the next step begins when the player closes the screen that shows his reward
  std::int32_t IsUI{};
  std::int32_t AutoTime{}, TimeEndSkip{};  // seconds until the guide continues without a tap; id of the step that follows then
  std::int32_t UseItem{};
};

// A step of a tour. The steps of tour 110 have the ids 110001, 110002 and so on.
struct SyTeacher {
  std::int32_t Id{};
  std::string Coordinate;
  std::string Skip;
  std::string Position;  // scene: 1 fief, 2 world map, 3 exile map, 4 any scene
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
