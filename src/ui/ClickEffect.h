#pragma once
// A small effect at each tap, over all screens but the loading page. Three objects take turns.
#include <glm/vec2.hpp>
#include <vector>

#include "engine/node.h"

class ClickEffect : public Behaviour {
public:
  void ShowEffect(glm::vec2 pixels);
  void HideEffects();  // a paused battle shows none

protected:
  void onUpdate() override;

private:
  static constexpr std::size_t MAX_NUMER = 3;

  std::vector<Ref<Node>> _effectList;
  std::size_t _nowIdex = 0;

  Node* effect();
};
