#pragma once
// Plays the sound and the visual effect of a soldier's attack. Both depend on the soldier's troop type.
class Soldier;

class AttackEffectControl {
public:
  void Init(Soldier& soldier) { mSoldier = &soldier; }
  void Play() const;

private:
  Soldier* mSoldier = nullptr;
};
