#pragma once
// The stages of the story.
#include <cstdint>
#include <string>

struct ConfigStation {
  std::int32_t Id{};
  std::int32_t SectionID{};   // the chapter: from 101 on ordinary ones, from 201 on elite ones
  std::int32_t Station{};     // its place there
  std::int32_t ClearCount{};  // times a day; 0: any
};
