#pragma once
// What a soldier's blow looks like, by his arm.
class Soldier;

class AttackEffectControl {
public:
  void Init(Soldier& soldier);
  void Play();
};
