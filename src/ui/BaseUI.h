#pragma once
// On phones with a notch the interface lies between two bars.
#include "engine/node.h"

class BaseUI : public Component {
protected:
  void onCreate() override;

private:
  Ref<Node> imgL, imgR;

  void cover();
};
