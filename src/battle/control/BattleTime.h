#pragma once
#include <array>

// The battle's clock. It stops while the battle is paused, and runs faster if the player speeds up the battle.

class BattleTime {
public:
  void Init(float length) { maxTime = currentTime = length; }
  void BeginTimer();
  void OnUpdate();
  void OnLateUpdate();  // ends the battle when the time is up

  float CurrentTime() const { return currentTime; }  // seconds left
  float UsedTime() const { return maxTime - currentTime; }

  void PauseBattle() const;  // stops game time
  void ContinueBatle() const;

  // --- speed, a setting of each player
  bool gIsCanSpeedUp = false;
  static constexpr std::array<float, 2> gSpeedList{1, 1.5f};
  int GetSpeedUpIndex() const;
  void SetBattleSpeed() const;
  void SetNextSpeed() const;

private:
  float maxTime = 0, currentTime = 0;
  bool isRun = false;
};
