#pragma once
// A buff that an army carries. The row's cycle says which kind it is: lasting, once, or again and again.
#include <memory>

#include "engine/node.h"

class BuffExecut;
class Formation;
struct ConfigBuff;

class BattleBuffInfo {
public:
  BattleBuffInfo();
  virtual ~BattleBuffInfo();

  int ID = 0;
  const ConfigBuff* mBuffData = nullptr;  // never none in a slot
  Ref<Formation> src, rec;                // who gave it, who has it
  int mNumber = 1;                        // times at once
  float mStartTimeDelta = 0;              // seconds, where the whole side has it
  Ref<Node> mBuffObj;                     // its effect
  std::unique_ptr<BuffExecut> gExecut;

  static std::unique_ptr<BattleBuffInfo> make(const ConfigBuff& row);
  void Initialization(const ConfigBuff& row);  // again, when another takes its place
  void SetData(Formation* from, Formation& to);

  virtual void Trigger();
  virtual void Update();
  virtual void Execute();
  virtual void Eixt();
  void Clear();  // its effect

protected:
  bool isTrigger = false;
  float gRunTime = 0;
  void RemoveBuff();
};
