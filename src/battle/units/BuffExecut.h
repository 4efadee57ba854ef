#pragma once
// Effects that a buff executes, such as healing or poison. Changes of attributes are in Formation::buffEffect().
class BattleBuffInfo;
class Formation;

struct BuffExecut {
  int effectType;
  void (*Execut)(const BattleBuffInfo& buff);
  void (*Exit)(Formation& army) = nullptr;
  bool waitsForCast = false;  // true: the effect is executed once, after the army has finished its current skill

  static const BuffExecut* of(int effectType);  // null if buffs with this ConfigBuff::EffectType execute nothing
};
