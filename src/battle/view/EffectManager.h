#pragma once
// The markers on the field.
#include <glm/vec3.hpp>

#include "engine/node.h"

class Formation;

class EffectManager {
public:
  void ShowFocusEffect(Formation& ft);
  void showOrder(glm::vec3 from, glm::vec3 to, bool attack);  // where the player sends an army
  Node* SetRangePve();                                        // where reserves may land; none if it can't be shown
  Node* SetBirthRangePVP();
  void HideFormationBirthRange();
  const Node* shownRange() const { return birthEffectObj && birthEffectObj->activeSelf() ? birthEffectObj.get() : nullptr; }

private:
  Ref<Node> birthEffectObj;

  Node* showRange(const Ref<Node>& area);
};
