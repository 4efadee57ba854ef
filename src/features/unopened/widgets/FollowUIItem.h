#pragma once
// Keeps its UI node over a moving node of the world. Nothing uses it yet.
#include <glm/vec2.hpp>

#include "engine/node.h"

class FollowUIItem : public Behaviour {
public:
  Ref<Node> target;  // default: the node "Enemy1"
  Ref<Node> canvas;  // a node as large as the screen; default: the parent

  glm::vec2 GetWorldToCanvas(glm::vec3 world) const;  // position relative to the centre

protected:
  void onStart() override;
  void onUpdate() override;
};
