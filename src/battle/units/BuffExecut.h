#pragma once
// What a buff does to the army that has it.
class BattleBuffInfo;

class BuffExecut {
public:
  explicit BuffExecut(BattleBuffInfo& buff) : gBuffInfo(buff) {}
  virtual ~BuffExecut() = default;

  virtual void Execut() {}
  virtual void Update() {}  // once a frame
  virtual void Exit() {}

protected:
  BattleBuffInfo& gBuffInfo;
};
