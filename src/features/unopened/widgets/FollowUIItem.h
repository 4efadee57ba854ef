#pragma once
// Keeps its UI node at the screen position of an object in the 3D world. Nothing uses this class yet.
#include <glm/vec2.hpp>

#include "engine/node.h"

class FollowUIItem : public Behaviour {
public:
  Ref<Node> target;  // the 3D object to follow; default: the node named "Enemy1"
  Ref<Node> canvas;  // a node as large as the screen; default: the parent

  glm::vec2 GetWorldToCanvas(glm::vec3 world) const;  // position on the canvas, relative to its centre

protected:
  void onStart() override;
  void onUpdate() override;
};
