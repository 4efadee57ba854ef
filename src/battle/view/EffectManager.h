#pragma once
// Shows markers on the battlefield, such as the area where reserve generals can join the battle.
#include <glm/vec3.hpp>

#include "engine/node.h"

class Formation;

class EffectManager {
public:
  void ShowFocusEffect(Formation& ft);
  void showOrder(glm::vec3 from, glm::vec3 to, bool attack);  // shows where the player sends an army
  Node* SetRangePve();                                        // shows where reserve generals can join; returns null if this fails
  Node* SetBirthRangePVP();
  void HideFormationBirthRange();
  const Node* shownRange() const { return birthEffectObj && birthEffectObj->activeSelf() ? birthEffectObj.get() : nullptr; }

private:
  Ref<Node> birthEffectObj;

  Node* showRange(const Ref<Node>& area);
};
