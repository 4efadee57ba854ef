#pragma once
// Keeps its node as large as the node `Target`, plus an offset. Only a test uses this class so far.
#include "engine/node.h"

class UpdatedSizeDelta : public Behaviour {
public:
  Ref<Node> Target;
  float Offset_Horizontal = 0, Offset_Vertical = 0;

protected:
  void onUpdate() override {
    if (!Target) return;
    const glm::vec2 size = Target->size() + glm::vec2(Offset_Horizontal, Offset_Vertical);
    node().changeRect([size](Rect& rect) { rect.sizeDelta = size; });
  }
};
