#pragma once
// Attributes of an army: the base values and the temporary changes by buffs. One HP is one soldier.
#include <map>

#include "data/CombatPropertyData.h"

struct ConfigMonster;

enum class BattleAttributeType {  // attribute that a buff changes (ConfigBuff::EffectType)
  ATK = 1001,
  DEF,
  CRIT,
  BLOCK,
  HIT,
  MSP,
  CRITDAMAGE,
  RESIST,
  HP = 103,
  ASP = 105,
  DODGE = 202,
  UNCRIT = 204,
  UNBLOCK,
  BLOCKREMIT = 212,
  DMGUP = 301,
  DMGDOWN,
  CRITREDUCE = 2003,
  RBLOCKREDUCE,
  SCALEATKPER = 3001,
  SCALEDEFRED,
  FIXEDDEFRED,
  INTEDEFRES,
};

class BattleAttribute {
public:
  void Initialization(const CombatPropertyData& general, int combatPower, int hp);
  void Initialization(const ConfigMonster& monster, int hp);

  // --- HP
  int CurrentHP() const;
  int MaxHp() const;
  float HpPer() const;
  int SolderNum() const { return CurrentHP(); }
  int SolderMaxNum() const { return solderMax_; }
  int SolderConsume() const { return solderConsume_; }  // soldiers lost so far
  void SetCurrentHP(int hp);
  void ReduceHp(int num);
  int AddHp(int num);  // returns the added HP: fewer than `num` if the army reaches its maximum

  // --- attributes. Chances and percentages are in 1/10000.
  float Atk() const { return base_.Atk; }  // without buffs, because the damage formulas apply them separately
  float Def() const;
  float Asp() const;  // seconds between attacks
  float Msp() const;  // metres per second
  float Crit() const;
  float Block() const;
  float CritDamage() const;
  float BlockRemit() const;
  float Dmgdown() const;  // reduction of the damage from towers, as a fraction: 0.1 is 10 %
  float ScaleAtkPer() const;
  float ScaleDefRed() const;
  float FixedDefRed() const;
  float InteDefRes() const;
  float StrategyNum() const { return base_.Inte; }
  float SoldierAtk() const { return soldierAtk_; }
  float SoldierHp() const { return soldierHp_; }
  float Break() const { return base_.Break; }               // siege power: increases the damage to walls and towers
  const CombatPropertyData& base() const { return base_; }  // attributes without the changes by buffs
  int CombatPower = 0;

  static bool happens(float chance);  // returns true with the probability `chance`, which is in 1/10000

  // --- changes by buffs

  // Flat: a number that is added to the attribute. Share: a percentage, where 0.1 is 10 %. For CRITDAMAGE, BLOCKREMIT and the
  // types from SCALEATKPER on, Share is a number that is added.
  enum class Change { Flat = 1, Share = 2 };
  // To remove a change, add the same value with the opposite sign.
  void AddAttribute(BattleAttributeType type, Change change, float value);
  void clear();  // removes all changes by buffs

  // --- anger
  float gAngerCount() const { return anger_; }
  void setAnger(float more);  // adds `more`, which may be negative; the result stays between 0 and the maximum
  float getAngerPer() const;
  bool IsAngerFull() const { return getAngerPer() >= 1; }
  void SetAngerMax(int max) { angerMax_ = max; }
  void clearAnger() { anger_ = 0; }
  float AngerRecovery() const { return base_.AngerRecovery; }  // anger that the army gains per second

private:
  CombatPropertyData base_;
  float soldierAtk_ = 0, soldierHp_ = 0;
  double hp_ = 0;  // without changes by buffs
  bool alive_ = false;
  int maxHp_ = 0, solderMax_ = 0, solderConsume_ = 0;
  float anger_ = 0;
  int angerMax_ = 0;
  float critMin_ = 0, critMax_ = 10000, blockMin_ = 0, blockMax_ = 10000;
  std::map<BattleAttributeType, float> flat_, share_;

  float flat(BattleAttributeType type) const;
  float share(BattleAttributeType type) const;
  float changed(BattleAttributeType type, float base) const { return (1 + share(type)) * (flat(type) + base); }
  void begin(int hp);
};

// Additional chance and damage of a critical hit, in 1/10000. Set before each hit, because they depend on the skill.
struct AttributeCopy {
  float Crit = 0, CritDamage = 0;
};
