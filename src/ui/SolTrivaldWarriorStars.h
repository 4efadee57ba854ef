#pragma once
// The stars of a general.
#include "data/tables/warriors.h"
#include "ui/Rows.h"

class SolTrivaldWarriorStars : public UIBase {  // a place in their row
public:
  Image Img_star{this, "Img_star"};  // he has earned it
};

// It is declared like a control, by the group that holds the template of a place.
class StarRow {
public:
  StarRow(UIBase* owner, const std::string& group, const std::string& place = "Sol_star") : place_(owner, group + "/" + place) {}

  void show(int lit) { show(lit, lit); }
  void show(int lit, int places) {
    stars_.show(places, [lit](SolTrivaldWarriorStars& star, int index) { star.Img_star.setActive(index < lit); });
  }
  void showOf(std::int32_t general, int lit) {  // among all that he can earn
    const auto* growth = ConfigUtil::mConfigWarriorStarData[general];
    show(lit, growth ? growth->StarLvMax : 0);
  }

private:
  RowTemplate<SolTrivaldWarriorStars> place_;
  Rows<SolTrivaldWarriorStars> stars_{place_};
};
