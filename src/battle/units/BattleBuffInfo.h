#pragma once
// A buff of an army. This class changes the army's attributes, and executes effects such as healing (BuffExecut.h). Other
// effects, such as shields, are implemented in BuffManager.
#include "engine/node.h"

class Formation;
struct BuffExecut;
struct ConfigBuff;

enum class BuffType { Gain = 1, Weakening, Control };

class BattleBuffInfo {
public:
  BattleBuffInfo(const ConfigBuff& row, Formation* src, Formation& rec);

  const ConfigBuff* mBuffData;  // never null
  Ref<Formation> src;           // the army that caused the buff
  Formation& gFormation;        // the army that has the buff
  int mNumber = 1;              // number of stacked buffs
  Ref<Node> mBuffObj;           // visual effect

  void Trigger();
  void Update();
  void Execute();
  void renew(const ConfigBuff& row, int number);  // replaces the table row and mNumber; doesn't reset the elapsed time
  void Eixt();
  void Clear();  // removes the visual effect

private:
  const BuffExecut* gExecut;
  float gRunTime = 0, sinceLast_ = 0;
  // Only for effects that wait for the end of the current skill. isRun: the effect must be executed. isExecuted: it was executed.
  bool isRun = false, isExecuted = false;
  int changed_ = 0;  // number of stacked buffs that currently change the army's attribute

  void changeAttribute(int number);
};
