#pragma once
// Something new or claimable lies behind the object that carries it; with a number, so many.
#include "layouts/Com_LittleRedDot.h"

class Com_LittleRedDot : public layout::Com_LittleRedDot<> {
public:
  void SetData(int num);  // 0: the dot alone

  // The dot of an object, in points from its middle; made where there is none yet.
  static void Show(UIBase& screen, Node& object, bool show, int num = 0, glm::vec2 at = {27, 27});
};
