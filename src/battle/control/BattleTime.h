#pragma once
// The battle's clock. It stands still while the battle is paused, and runs faster with it.

class BattleTime {
public:
  void Init(float length) { maxTime = length; }
  void BeginTimer();
  void OnUpdate();
  void OnLateUpdate();  // ends the battle when time is up

  float CurrentTime() const { return currentTime; }  // seconds left
  float UsedTime() const { return maxTime - currentTime; }

private:
  float maxTime = 0, currentTime = 0;
  bool isRun = false;
};
