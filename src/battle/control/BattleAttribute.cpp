/*
 * Works out an army's HP, attributes and anger from its base values and the running sums of buff
 * changes. Both Initialization() overloads end in begin(), which sets the HP and reads the limits
 * for critical hits and blocks. AddAttribute() only adds to flat_ or share_, and the getters
 * combine these with the base at each call, so nothing has to be recalculated when a buff starts
 * or ends. The stored HP excludes buffs, so SetCurrentHP() has to convert back from the visible
 * number.
 */
#include "battle/control/BattleAttribute.h"

#include <algorithm>

#include "app/random.h"
#include "battle/control/battle_constants.h"
#include "data/tables/battles.h"
#include "engine/format.h"

using enum BattleAttributeType;

void BattleAttribute::Initialization(const CombatPropertyData& general, int combatPower, int hp) {
  base_ = general;
  base_.Hit /= 100;  // BattleRecord writes it in percent, but the hit chance of monsters in 1/10000
  soldierAtk_ = float(general.SolderAtk);
  soldierHp_ = float(general.SolderHp);
  CombatPower = combatPower;
  solderMax_ = hp;
  begin(hp);
}

void BattleAttribute::Initialization(const ConfigMonster& monster, int hp) {
  base_.Atk = float(monster.Atk), base_.Def = float(monster.Def), base_.Inte = float(monster.Inte);
  base_.Asp = float(monster.AtkSpeed), base_.Msp = monster.MoveSpeed;
  base_.AngerRecovery = float(monster.PowerRecover);
  base_.Hit = monster.Hit;
  base_.Crit = monster.Crit, base_.UnCrit = monster.UnCrit, base_.CritDamage = monster.CritDamage;
  base_.Block = monster.Block, base_.UnBlock = monster.UnBlock, base_.BlockRemit = monster.BlockRemit;
  base_.StrategyAddHurt = monster.InteAtkPer, base_.TreatAddHurt = monster.CurePer, base_.DotAddHurt = monster.DotPer;
  base_.ScaleAtkPer = monster.ScaleAtkPer, base_.ScaleDefRed = monster.ScaleDefRed;
  base_.FixedDefRed = monster.FixedDefRed, base_.InteDefRes = monster.InteDefRes;
  soldierAtk_ = float(monster.SoldierAtk);
  soldierHp_ = float(monster.SoldierHp);
  // SolderMaxNum() comes from the table here, but MaxHp() starts from `hp`, so the two can differ.
  solderMax_ = monster.Army;
  begin(hp);
}

// Leaves buffs, anger and counted losses as they are. An army that begins with 0 HP isn't alive.
void BattleAttribute::begin(int hp) {
  maxHp_ = hp;
  hp_ = hp;
  alive_ = hp > 0;
  using battle_constants::number;
  critMax_ = number(EGlobalId::最终暴击上限, 10000), critMin_ = number(EGlobalId::最终暴击下限, 0);
  blockMax_ = number(EGlobalId::最终格挡上限, 10000), blockMin_ = number(EGlobalId::最终格挡下限, 0);
}

// --- HP

int BattleAttribute::MaxHp() const { return cutToInt(changed(HP, float(maxHp_))); }

// A living army keeps at least 1 HP when a buff ends, because only damage may kill an army.
int BattleAttribute::CurrentHP() const { return alive_ ? std::max(cutToInt(changed(HP, float(hp_))), 1) : 0; }

float BattleAttribute::HpPer() const { return MaxHp() > 0 ? float(CurrentHP()) / float(MaxHp()) : 0; }

// `hp` includes the changes by buffs, `hp_` doesn't. The 0.5 prevents a rounding error, because CurrentHP() drops the fraction.
void BattleAttribute::SetCurrentHP(int hp) {
  alive_ = hp > 0;
  const float factor = 1 + share(HP);
  // With a share of 0.1, setting 550 stores 550.5 / 1.1 = 500.45, which CurrentHP() turns back
  // into 550. A factor of 0 or less can't be inverted, so the share is then left out.
  hp_ = factor == 1 || factor <= 0 ? double(hp) - flat(HP) : (hp + 0.5) / factor - flat(HP);
}

void BattleAttribute::ReduceHp(int num) {
  // Limiting the damage to the HP that is left keeps solderConsume_ exact: 800 damage to 500
  // soldiers counts as 500 lost.
  num = std::clamp(num, 0, CurrentHP());
  if (num == 0) return;
  SetCurrentHP(CurrentHP() - num);
  solderConsume_ += num;
}

// An army with 0 HP becomes alive again if it receives any HP, because SetCurrentHP() sets alive_
// too.
int BattleAttribute::AddHp(int num) {
  num = std::max(std::min(num, MaxHp() - CurrentHP()), 0);  // only damage may take soldiers
  SetCurrentHP(CurrentHP() + num);
  return num;
}

// --- attributes. Buffs add a number to some attributes, and change others by a percentage.

float BattleAttribute::flat(BattleAttributeType type) const {
  const auto found = flat_.find(type);
  return found == flat_.end() ? 0 : found->second;
}
float BattleAttribute::share(BattleAttributeType type) const {
  const auto found = share_.find(type);
  return found == share_.end() ? 0 : found->second;
}

float BattleAttribute::Def() const { return changed(DEF, base_.Def); }
float BattleAttribute::Msp() const { return std::max(changed(MSP, float(base_.Msp)), 0.f); }
float BattleAttribute::Asp() const {
  const float faster = 1 + share(ASP);
  // The value is a time, so a higher speed divides it: 2 s with a share of 0.25 become 1.6 s. A
  // share of -1 or less would give a zero or negative divisor and is ignored.
  return (flat(ASP) + base_.Asp) / (faster > 0 ? faster : 1);
}

float BattleAttribute::Crit() const {
  // CRITREDUCE is added, so only a negative value lowers the chance: 1500 + 500 - 300 = 1700. The
  // upper limit is applied last.
  return std::min(std::max(flat(CRITREDUCE) + (flat(CRIT) + float(base_.Crit)), critMin_), critMax_);
}
float BattleAttribute::Block() const {
  return std::min(std::max(flat(RBLOCKREDUCE) + (flat(BLOCK) + float(base_.Block)), blockMin_), blockMax_);
}

float BattleAttribute::CritDamage() const { return share(CRITDAMAGE) + float(base_.CritDamage); }
float BattleAttribute::BlockRemit() const { return share(BLOCKREMIT) + float(base_.BlockRemit); }
float BattleAttribute::Dmgdown() const { return share(DMGDOWN); }
float BattleAttribute::ScaleAtkPer() const { return share(SCALEATKPER) + float(base_.ScaleAtkPer); }
float BattleAttribute::ScaleDefRed() const { return share(SCALEDEFRED) + float(base_.ScaleDefRed); }
float BattleAttribute::FixedDefRed() const { return share(FIXEDDEFRED) + float(base_.FixedDefRed); }
float BattleAttribute::InteDefRes() const { return share(INTEDEFRES) + float(base_.InteDefRes); }

bool BattleAttribute::happens(float chance) { return float(Util::Random(1, 10000)) <= chance; }

// Changes of the same type add up in one sum, so single buffs can't be told apart here.
void BattleAttribute::AddAttribute(BattleAttributeType type, Change change, float value) {
  (change == Change::Flat ? flat_ : share_)[type] += value;
}

void BattleAttribute::clear() {
  flat_.clear();
  share_.clear();
}

// --- anger

void BattleAttribute::setAnger(float more) { anger_ = std::min(std::max(anger_ + more, 0.f), float(angerMax_)); }

float BattleAttribute::getAngerPer() const { return anger_ <= 0 || angerMax_ <= 0 ? 0 : anger_ / float(angerMax_); }
