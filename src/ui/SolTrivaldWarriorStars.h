#pragma once
// A place in a general's row of stars.
#include "ui/UIBase.h"

class SolTrivaldWarriorStars : public UIBase {
public:
  Image Img_star{this, "Img_star"};  // he has earned it
};
