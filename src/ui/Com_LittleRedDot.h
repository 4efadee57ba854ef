#pragma once
// Marks a control with a red dot, for example because the player can claim an award there. The dot can show a number.
#include "layouts/Com_LittleRedDot.h"

class Com_LittleRedDot : public layout::Com_LittleRedDot<> {
public:
  void SetData(int num);  // 0: a dot without a number

  // Shows or hides the dot on `object`. `at`: position of the dot, relative to the pivot of `object`.
  static void Show(UIBase& screen, Node& object, bool show, int num = 0, glm::vec2 at = {27, 27});
};
