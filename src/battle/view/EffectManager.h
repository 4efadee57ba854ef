#pragma once
// The markers on the field.
#include "engine/node.h"

class Formation;

class EffectManager {
public:
  void ShowFocusEffect(Formation& ft);
  Node* SetRangePve();  // where reserves may land; none if it can't be shown
  Node* SetBirthRangePVP();
  void HideFormationBirthRange();
  const Node* shownRange() const { return birthEffectObj && birthEffectObj->activeSelf() ? birthEffectObj.get() : nullptr; }

private:
  Ref<Node> birthEffectObj;

  Node* showRange(const Ref<Node>& area);
};
