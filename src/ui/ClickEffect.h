#pragma once
// Shows a small effect at each tap, above all screens except the loading screen. It reuses three objects.
#include <glm/vec2.hpp>
#include <vector>

#include "engine/node.h"

class ClickEffect : public Behaviour {
public:
  void ShowEffect(glm::vec2 pixels);
  void HideEffects();  // call it when a battle is paused

protected:
  void onUpdate() override;

private:
  static constexpr std::size_t MAX_NUMER = 3;

  std::vector<Ref<Node>> _effectList;
  std::size_t _nowIdex = 0;

  Node* effect();
};
