#pragma once
// What a soldier's blow sounds and looks like, by his arm.
class Soldier;

class AttackEffectControl {
public:
  void Init(Soldier& soldier) { mSoldier = &soldier; }
  void Play() const;

private:
  Soldier* mSoldier = nullptr;  // its owner
};
