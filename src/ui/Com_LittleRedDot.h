#pragma once
// A red dot on a control, which means that something new or a reward is behind it. The dot can show a number.
#include "layouts/Com_LittleRedDot.h"

class Com_LittleRedDot : public layout::Com_LittleRedDot<> {
public:
  void SetData(int num);  // 0: a dot without a number

  // Shows or hides the dot on `object`. `at`: the dot's position relative to the object's middle, in points.
  static void Show(UIBase& screen, Node& object, bool show, int num = 0, glm::vec2 at = {27, 27});
};
