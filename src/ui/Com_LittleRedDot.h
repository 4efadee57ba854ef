#pragma once
// A red dot on an object that has something new or claimable. It can show a number.
#include "layouts/Com_LittleRedDot.h"

class Com_LittleRedDot : public layout::Com_LittleRedDot<> {
public:
  void SetData(int num);  // 0 shows only the dot

  // Shows or hides the dot of an object; creates it if needed. `at` is the distance from the object's middle, in points.
  static void Show(UIBase& screen, Node& object, bool show, int num = 0, glm::vec2 at = {27, 27});
};
