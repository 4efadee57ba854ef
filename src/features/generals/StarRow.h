#pragma once
// A row of stars. It is declared like a control, by the group that holds the template "Sol_star".
#include "ui/Rows.h"
#include "ui/SolTrivaldWarriorStars.h"

class StarRow {
public:
  StarRow(UIBase* owner, const std::string& group) : Sol_star(owner, group + "/Sol_star") {}

  void show(int lit) { show(lit, lit); }
  void show(int lit, int places) {
    stars_.show(places, [lit](SolTrivaldWarriorStars& star, int index) { star.Img_star.setActive(index < lit); });
  }

private:
  RowTemplate<SolTrivaldWarriorStars> Sol_star;
  Rows<SolTrivaldWarriorStars> stars_{Sol_star};
};
