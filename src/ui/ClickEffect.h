#pragma once
// Shows a small effect where the player touches the screen. At most three effects are visible; a fourth reuses the oldest.
#include <glm/vec2.hpp>
#include <vector>

#include "engine/node.h"

class ClickEffect : public Behaviour {
public:
  void ShowEffect(glm::vec2 pixels);
  void HideEffects();

protected:
  void onUpdate() override;

private:
  static constexpr std::size_t MAX_NUMER = 3;

  std::vector<Ref<Node>> _effectList;
  std::size_t _nowIdex = 0;

  Node* effect();
};
