#pragma once
// A buff that an army carries. What it does stands in the table of BuffExecut.cpp; its row says when: as long as it lasts,
// once, or again and again.
#include "engine/node.h"

class Formation;
struct BuffExecut;
struct ConfigBuff;

enum class BuffType { Gain = 1, Weakening, Control };

class BattleBuffInfo {
public:
  BattleBuffInfo(const ConfigBuff& row, Formation* src, Formation& rec);

  const ConfigBuff* mBuffData;  // never none
  Ref<Formation> src;           // who gave it
  Formation& gFormation;        // who has it
  int mNumber = 1;              // times at once
  Ref<Node> mBuffObj;           // its effect

  void Trigger();
  void Update();
  void Execute();
  void renew(const ConfigBuff& row, int number);  // in its place; it doesn't last longer for that
  void Eixt();
  void Clear();  // its effect

private:
  const BuffExecut* gExecut;
  float gRunTime = 0, sinceLast_ = 0;
  bool isRun = false, isExecuted = false;  // of an effect that waits: it has been asked for, it has worked
  int changed_ = 0;                        // times that its attribute is changed

  void changeAttribute(int number);
};
