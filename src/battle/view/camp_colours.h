#pragma once
// Colours of the camps. Attackers are blue and defenders red, for both players. Everything that shows a camp takes its
// colour from here.
#include "battle/control/battle_types.h"

struct CampColours {
  const char* soldiers;                 // suffix of the soldiers' model names
  const char *banner, *ring, *arrival;  // effects
  const char *bar, *badge;              // sprites
  const char *cape, *name;
};

inline constexpr CampColours blueCamp{
    .soldiers = "_b",
    .banner = "eff_battle_colours_b",
    .ring = "eff_xuanzhong_blue",
    .arrival = "eff_chuansong_lan",
    .bar = "ui_pve_bluetiao",
    .badge = "ui_pve_blue",
    .cape = "#4A8FF2",
    .name = "#3baeff",
};
inline constexpr CampColours redCamp{
    .soldiers = "_r",
    .banner = "eff_battle_colours_r",
    .ring = "eff_xuanzhong_red",
    .arrival = "eff_chuansong_hong",
    .bar = "ui_pve_hongtiao",
    .badge = "ui_pvei_red",
    .cape = "#EC5140",
    .name = "#fe2f2f",
};

constexpr const CampColours& coloursOf(Battle::BattleCamp camp) {
  return camp == Battle::BattleCamp::CampYellow ? redCamp : blueCamp;
}
