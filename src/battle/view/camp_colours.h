#pragma once
// Colours and effects that mark the two sides of a battle. The attacker is blue and the defender red, on the screens of both
// players.
#include "battle/control/battle_types.h"

struct CampColours {
  const char* soldiers;                 // suffix of the names of the soldiers' models
  const char *banner, *ring, *arrival;  // names of effects
  const char *bar, *badge;              // names of sprites
  const char *clothes, *name;
};

inline constexpr CampColours blueCamp{
    .soldiers = "_b",
    .banner = "eff_battle_colours_b",
    .ring = "eff_xuanzhong_blue",
    .arrival = "eff_chuansong_lan",
    .bar = "ui_pve_bluetiao",
    .badge = "ui_pve_blue",
    .clothes = "#4A8FF2",
    .name = "#3baeff",
};
inline constexpr CampColours redCamp{
    .soldiers = "_r",
    .banner = "eff_battle_colours_r",
    .ring = "eff_xuanzhong_red",
    .arrival = "eff_chuansong_hong",
    .bar = "ui_pve_hongtiao",
    .badge = "ui_pvei_red",
    .clothes = "#EC5140",
    .name = "#fe2f2f",
};

constexpr const CampColours& coloursOf(Battle::BattleCamp camp) {
  return camp == Battle::BattleCamp::CampYellow ? redCamp : blueCamp;
}
