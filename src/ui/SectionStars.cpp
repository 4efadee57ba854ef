/*
 * Compares the earned stars with the thresholds of three chests; show() stores the values that
 * state() reads later.
 */
#include "ui/SectionStars.h"

#include <fmt/format.h>

#include <algorithm>

void SectionStars::show(int stations, int stars, std::int64_t opened) {
  stations_ = stations;
  stars_ = stars;
  opened_ = opened;
  node().setActive(true);
  const int all = starsFor(2);
  Txt_curStarNum.show(fmt::format("{}/{}", stars, all));
  // Without stations, the maximum is 0, and max() avoids a division by zero.
  Sld_starPro->setValue(float(stars) / float(std::max(all, 1)));
  for (int chest = 0; const auto& box : chests_) {
    box->number(chest);
    box->show(fmt::format("x{}", starsFor(chest)), state(chest), SolChestBox::ofSection[chest]);
    ++chest;
  }
}

// If opened_ is 5, binary 101, chests 0 and 2 count as opened.
EGetState SectionStars::state(int chest) const { return claimState(opened_ >> chest & 1, stars_, starsFor(chest)); }
