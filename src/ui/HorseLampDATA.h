#pragma once
#include <cstdint>
#include <string>

// A line for the marquee.
struct HorseLampDATA {
  enum Type : std::uint8_t { Player, Notice, RepeatedNotice, ActivityNotice };  // the last two are shown `Count` times

  std::uint8_t type = Player;
  std::string text;  // may be a key
  std::int32_t Count = 1;
};
