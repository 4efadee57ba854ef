#pragma once
// Keeps its interface object over one that moves through the world. No object has it yet.
#include <glm/vec2.hpp>

#include "engine/node.h"

class FollowUIItem : public Behaviour {
public:
  Ref<Node> target;  // "Enemy1" unless it is set
  Ref<Node> canvas;  // what the object lies on, as large as the screen: its parent unless it is set

  glm::vec2 GetWorldToCanvas(glm::vec3 world) const;  // from the middle

protected:
  void onStart() override;
  void onUpdate() override;
};
