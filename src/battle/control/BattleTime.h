#pragma once
#include <array>

// The battle's clock. It stands still while the battle is paused, and runs faster with it.

class BattleTime {
public:
  void Init(float length) { maxTime = currentTime = length; }
  void BeginTimer();
  void OnUpdate();
  void OnLateUpdate();  // ends the battle when time is up

  float CurrentTime() const { return currentTime; }  // seconds left
  float UsedTime() const { return maxTime - currentTime; }

  void PauseBattle() const;  // all time stops
  void ContinueBatle() const;

  // --- the speed, which each player chooses for himself
  bool gIsCanSpeedUp = false;
  static constexpr std::array<float, 2> gSpeedList{1, 1.5f};
  int GetSpeedUpIndex() const;
  void SetBattleSpeed() const;
  void SetNextSpeed() const;

private:
  float maxTime = 0, currentTime = 0;
  bool isRun = false;
};
