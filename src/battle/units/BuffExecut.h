#pragma once
// Effects of buffs, except changes of attributes.
class BattleBuffInfo;
class Formation;

struct BuffExecut {
  int effectType;
  void (*Execut)(const BattleBuffInfo& buff);
  void (*Exit)(Formation& army) = nullptr;
  bool waitsForCast = false;  // the effect works once, after the army has finished its current skill

  static const BuffExecut* of(int effectType);  // null if the buff only changes attributes
};
