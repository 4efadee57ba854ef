#pragma once
// What a buff does beside changing an attribute.
class BattleBuffInfo;
class Formation;

struct BuffExecut {
  int effectType;
  void (*Execut)(const BattleBuffInfo& buff);
  void (*Exit)(Formation& army) = nullptr;

  static const BuffExecut* of(int effectType);  // none: nothing more
};
