#pragma once
// Row of stars that shows how many stars a general has earned.
#include "data/tables/warriors.h"
#include "ui/Rows.h"

class SolTrivaldWarriorStars : public UIBase {  // one star of the row, earned or not
public:
  Image Img_star{this, "Img_star"};  // visible if the general has earned the star
};

// Shows a general's stars. Declare a StarRow as a member of the screen, with the path of the layout group that contains the
// template for one star:
//
//   StarRow stars_{this, "Tran_StarArea"};
class StarRow {
public:
  StarRow(UIBase* owner, const std::string& group, const std::string& place = "Sol_star") : place_(owner, group + "/" + place) {}

  void show(int lit) { show(lit, lit); }
  void show(int lit, int places) {
    stars_.show(places, [lit](SolTrivaldWarriorStars& star, int index) { star.Img_star.setActive(index < lit); });
  }
  void showForGeneral(std::int32_t general, int lit) {  // also shows the stars that the general can still earn
    const auto* growth = ConfigUtil::mConfigWarriorStarData[general];
    show(lit, growth ? growth->StarLvMax : 0);
  }

private:
  RowTemplate<SolTrivaldWarriorStars> place_;
  Rows<SolTrivaldWarriorStars> stars_{place_};
};
