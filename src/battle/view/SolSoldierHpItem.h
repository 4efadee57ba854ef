/*
 * Declares the calls that show an army's health, hurt texts, skills, tips and focus; the component
 * has no fields of its own.
 */
#pragma once
// The bar over an army.
#include <string>

#include "battle/control/battle_types.h"
#include "engine/component.h"

class Formation;
// Only passed by reference here, so this declaration is enough.
class SkillInfo;

class SolSoldierHpItem : public Component {
public:
  void setHpSlider(int currentHp, int maxHp);
  void setHurtText(Battle::AttackResultType type, int hurt, const std::string& srcName);
  void ShowSkillEffect(const SkillInfo& skill);
  void ShowTips(const std::string& text);
  void ShowFail(const std::string& text);
  void ShowFocus();
  void HideFocus();
  void Reset();  // free for another army
};
