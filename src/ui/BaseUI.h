#pragma once
// Covers a narrow strip at the left and right edges of the screen, because some phones have a camera there.
#include "engine/node.h"

class BaseUI : public Component {
protected:
  void onCreate() override;

private:
  Ref<Node> imgL, imgR;

  void cover();
};
