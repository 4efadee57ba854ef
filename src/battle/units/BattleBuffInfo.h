#pragma once
// A buff of an army. The table in BuffExecut.cpp defines its effect. The buff's row in ConfigBuff defines if it works
// permanently, once or repeatedly.
#include "engine/node.h"

class Formation;
struct BuffExecut;
struct ConfigBuff;

enum class BuffType { Gain = 1, Weakening, Control };

class BattleBuffInfo {
public:
  BattleBuffInfo(const ConfigBuff& row, Formation* src, Formation& rec);

  const ConfigBuff* mBuffData;  // never null
  Ref<Formation> src;           // the army that caused the buff; may be null
  Formation& gFormation;        // the army that has the buff
  int mNumber = 1;              // number of stacked buffs
  Ref<Node> mBuffObj;           // visual effect

  void Trigger();
  void Update();
  void Execute();
  void renew(const ConfigBuff& row, int number);  // replaces row and number, but keeps the elapsed time
  void Eixt();
  void Clear();  // removes the visual effect

private:
  const BuffExecut* gExecut;
  float gRunTime = 0, sinceLast_ = 0;
  bool isRun = false, isExecuted = false;  // only for effects with waitsForCast: the buff was triggered, the effect was executed
  int changed_ = 0;                        // how many times the attribute change is applied at the moment

  void changeAttribute(int number);
};
