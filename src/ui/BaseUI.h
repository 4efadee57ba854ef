#pragma once
// Reserves a bar at each side of the screen, for phones with a notch.
#include "engine/node.h"

class BaseUI : public Component {
protected:
  void onCreate() override;

private:
  Ref<Node> imgL, imgR;

  void cover();
};
