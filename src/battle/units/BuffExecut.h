#pragma once
// What a buff does beside changing an attribute.
class BattleBuffInfo;
class Formation;

struct BuffExecut {
  int effectType;
  void (*Execut)(const BattleBuffInfo& buff);
  void (*Exit)(Formation& army) = nullptr;
  bool waitsForCast = false;  // it works only once, and not before the army has finished its skill

  static const BuffExecut* of(int effectType);  // none: nothing more
};
