#pragma once
// A message for the marquee (Page_HorseLamp), which moves texts across the screen.
#include <cstdint>
#include <string>

struct HorseLampDATA {
  enum Type : std::uint8_t { Player, Notice, RepeatedNotice, ActivityNotice };  // the last two types are shown `Count` times

  std::uint8_t type = Player;
  std::string text;  // may be a text key
  std::int32_t Count = 1;
};
