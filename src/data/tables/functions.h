#pragma once
// What opens with the lord's level.
#include <cstdint>
#include <string>

struct ConfigInterfaceFunction {
  std::string Id;             // navigation links lead there by it, too
  std::int32_t SortId{};      // order within a group
  std::int32_t FunctionId{};  // of a building link: its place in the fief
  std::int32_t Level{};       // of the lord, or of the building where the function is one of its pages
  std::int32_t Member{};
  std::int32_t Type{};
  std::int32_t Location{};     // 1 or 2: no tab at the side of a page
  std::string Title;           // text key of the tab
  std::string SystemName;      // text key of its name
  std::int32_t BuildUnlock{};  // 1: needs a level of the building, too
  std::int32_t BuildUnlockLevel{};
  std::string Unlock;  // text key: opens at {0}
};

struct ConfigSyOpen {
  std::int32_t Id{};  // ENameSyOpen
  std::int32_t OpenLevel{};
  std::int32_t Type{};       // 1, 3: always shown; 2: hidden until it is open
  std::string ShowName;      // text key
  std::int32_t AutoTeach{};  // 1: its guide starts by itself
  std::int32_t SysTeacher{};
};
