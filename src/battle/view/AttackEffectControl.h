#pragma once
// Sound and effect of a soldier's attack. They depend on the soldier's arm.
class Soldier;

class AttackEffectControl {
public:
  void Init(Soldier& soldier) { mSoldier = &soldier; }
  void Play() const;

private:
  Soldier* mSoldier = nullptr;  // owner of this object
};
