#pragma once
// Shows how many stars the player has earned in a section of levels, and three chests. The first chest
// needs one third of the section's stars, the second chest two thirds, and the third chest all stars.
#include <array>

#include "ui/SolChestBox.h"

class SectionStars : public UIBase {
public:
  // `opened`: bit 0 is set if the player has opened the first chest, bit 1 for the second, bit 2 for the third.
  void show(int stations, int stars, std::int64_t opened);
  EGetState state(int chest) const;
  const Button& chest(int index) const { return chests_[std::size_t(index)]->Btn_Chest_0; }

private:
  Text Txt_curStarNum{this, "Txt_curStarNum"};
  Slider Sld_starPro{this, "Sld_starPro"};
  std::array<Widget<SolChestBox>, 3> chests_{{{this, "Tran_Chest_0"}, {this, "Tran_Chest_1"}, {this, "Tran_Chest_2"}}};

  int stations_ = 0, stars_ = 0;
  std::int64_t opened_ = 0;

  int starsFor(int chest) const { return stations_ * (chest + 1); }
};
