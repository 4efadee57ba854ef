/*
 * Runs the effects of an army's passive skills, driven by two tables. CheckRunEvent() turns an
 * event into a group flag, finds the skill that reacts in each slot, and looks up the slot's
 * condition and then its effect by code and group. Effects either change the shared HurtInfo,
 * which goes back to the caller, or act at once on the armies. RunLoops() skips the condition
 * table and measures time per slot instead. A code that has no row for the current group has no
 * effect.
 */
#include "battle/units/PassiveEvents.h"

#include <algorithm>
#include <array>

#include "app/random.h"
#include "battle/control/BattleManager.h"
#include "battle/units/BattleBuffInfo.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/SkillInfo.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/engine.h"
#include "engine/format.h"

using namespace Battle;

namespace {

// Groups of events, as bit flags. The tables below define for which groups each condition and each effect works.
enum In : unsigned {
  hit = 1,
  heal = 2,
  healed = 4,
  kill = 8,
  dying = 16,
  reborn = 32,
  joined = 64,
  anger = 128,
  attacks = 256,
  attacked = 512,
  low = 1024,
  loop = 2048,
  // Has all bits set, so a row with it matches whatever group kindOf() returns.
  any = ~0u,
};

// The eight hit events, 101 to 104 and 111 to 114, all end in the default, so the tables can't
// tell hitting from being hit; only the slot's action does. An event added without a case here
// would count as a hit too.
unsigned kindOf(PassiveEvents::Event event) {
  switch (event) {
    case PassiveEvents::Treatment: return heal;
    case PassiveEvents::BeTreatment: return healed;
    case PassiveEvents::BeatTarget: return kill;
    case PassiveEvents::Failing: return dying;
    case PassiveEvents::Reborn: return reborn;
    case PassiveEvents::JoinBattle: return joined;
    case PassiveEvents::UseAnger: return anger;
    case PassiveEvents::AttackCount: return attacks;
    case PassiveEvents::BeAttackCount: return attacked;
    case PassiveEvents::HPLow: return low;
    case PassiveEvents::Loop: return loop;
    default: return hit;
  }
}

struct Moment {
  Formation& owner;
  Formation* other;  // the other army, if the event is about two armies; otherwise null
  SkillInfo& skill;
  // Refers to the copy held by CheckRunEvent(), so the next slot sees what an earlier one has
  // changed.
  HurtInfo& hurt;
  int value;  // parameter of the condition or the effect
};

// Values are ten-thousandths: 5000 of 300 gives 150.
int share(int value, int of) { return cutToInt(float(value) * 0.0001f * float(of)); }

// --- conditions

bool above(const Formation& army, int value) { return army.SoldiersNum() > share(value, army.attribute().SolderMaxNum()); }
// A defeated army counts as below even if `value` is 0. The comparisons here and in above() are
// strict: with a maximum of 1000 and a value of 5000, an army of exactly 500 is neither above nor
// below.
bool below(const Formation& army, int value) {
  return !army.alive() || army.SoldiersNum() < share(value, army.attribute().SolderMaxNum());
}
bool has(const Formation& army, int buffType) {
  return std::ranges::any_of(army.mBuffDataList, [&](const auto& buff) { return buff && buff->mBuffData->BuffType == buffType; });
}
// Resets the army's own counter when it fires, which also restarts the wait of other skills that
// use this counter. With `times` 3, a count of 3 fires. If the count goes from 2 to 4 between two
// checks, it must reach 6. The test for a count of 0 is needed because 0 is a multiple of
// everything, and the one for `times` prevents a division by zero.
bool isEveryNth(int& count, int times) {
  if (count == 0 || times == 0 || count % times != 0) return false;
  count = 0;
  return true;
}

struct Condition {
  int code;
  unsigned in;
  bool (*holds)(const Moment& moment);
  // Must be true if `holds` reads moment.other, because only then does find() drop the row when
  // there is no other army.
  bool needsOther = false;
};

constexpr unsigned duel = hit | heal | kill;
// Code 1 is a chance in ten-thousandths. It has a separate row for defeat, where a draw equal to
// the value also succeeds. Code 9003 has no row, so only RunLoops() acts on it.
constexpr Condition conditions[] = {
    {0, any, [](const Moment&) { return true; }},
    {1, duel | healed | joined | reborn | anger, [](const Moment& m) { return Util::Random(0, 10000) < m.value; }},
    {1, dying, [](const Moment& m) { return Util::Random(0, 10000) <= m.value; }},
    {3001, hit, [](const Moment& m) { return m.hurt.type == AttackResultType::ResultCrit; }},
    {3002, hit, [](const Moment& m) { return m.hurt.type == AttackResultType::ResultBlock; }},
    {3011, hit, [](const Moment& m) { return m.hurt.type == AttackResultType::ResultBlock; }},
    {3012, hit, [](const Moment& m) { return m.hurt.type == AttackResultType::ResultBlock; }},
    {4011, duel, [](const Moment& m) { return int(m.other->mSolFormatInfo->mADCamp) == m.value; }, true},
    {4021, duel, [](const Moment& m) { return m.other->general().Job == m.value; }, true},
    {4031, duel, [](const Moment& m) { return m.other->general().Job == m.value; }, true},
    {5011, duel | healed | anger, [](const Moment& m) { return above(m.owner, m.value); }},
    {5012, duel | healed | anger | low, [](const Moment& m) { return below(m.owner, m.value); }},
    {5021, hit | heal, [](const Moment& m) { return m.other->alive() && above(*m.other, m.value); }, true},
    {5022, hit | heal, [](const Moment& m) { return below(*m.other, m.value); }, true},
    {6011, duel, [](const Moment& m) { return m.owner.SoldiersNum() > m.other->SoldiersNum(); }, true},
    {6012, duel, [](const Moment& m) { return m.owner.SoldiersNum() < m.other->SoldiersNum(); }, true},
    {6021, duel, [](const Moment& m) { return m.owner.attribute().Atk() > m.other->attribute().Atk(); }, true},
    {6022, duel, [](const Moment& m) { return m.owner.attribute().Atk() < m.other->attribute().Atk(); }, true},
    {6031, duel, [](const Moment& m) { return m.owner.attribute().Def() > m.other->attribute().Def(); }, true},
    {6032, duel, [](const Moment& m) { return m.owner.attribute().Def() < m.other->attribute().Def(); }, true},
    {6041, duel, [](const Moment& m) { return m.owner.attribute().StrategyNum() > m.other->attribute().StrategyNum(); }, true},
    {6042, duel, [](const Moment& m) { return m.owner.attribute().StrategyNum() < m.other->attribute().StrategyNum(); }, true},
    {7001, duel | healed | anger, [](const Moment& m) { return has(m.owner, m.value); }},
    {7021, duel | healed | anger, [](const Moment& m) { return !has(m.owner, m.value); }},
    {7011, duel, [](const Moment& m) { return has(*m.other, m.value); }, true},
    {7031, duel, [](const Moment& m) { return !has(*m.other, m.value); }, true},
    {9001, attacks, [](const Moment& m) { return isEveryNth(m.owner.Data.Attack, m.value); }},
    {9002, attacked, [](const Moment& m) { return isEveryNth(m.owner.Data.BeAttack, m.value); }},
};

// --- effects

void changeHp(Formation& army, int by) {
  auto& mode = *BattleManager::Instance->gPvxCtr;
  // A loss is passed as a positive amount, with the army as its own attacker.
  if (by < 0) mode.DoAttckHP(army, army, AttackResultType::Null, -by);
  else mode.DoAddHP(army, AttackResultType::Null, by);
}

void reflect(const Moment& m) {
  // Returns a share of the damage as earlier slots have left it, but at least 1: with a value of
  // 5000, 300 gives 150, and 1 gives 1.
  BattleManager::Instance->gPvxCtr->DoAttckHP(m.owner, *m.other, AttackResultType::ResultCommon,
                                              std::max(share(m.value, m.hurt.hurt), 1));
}

// Gives new soldiers to an army that has none left. In battles between players, the soldiers arrive only when the fight server
// has forwarded this change. FormationFailing waits for them.
void revive(const Moment& m) {
  const int soldiers = share(m.value, m.owner.attribute().MaxHp());
  if (soldiers <= 0 || !m.owner.mSolFormatInfo->IsCanRecovery) return;
  changeHp(m.owner, soldiers);
  // The soldiers must be added first, because alive() shows here whether they have already
  // arrived. If not, the failing state only gets a mark, and the change to idle and the reborn
  // event below are left out.
  if (auto* failing = dynamic_cast<FormationFailing*>(m.owner.CurrentState()); failing && !m.owner.alive())
    return void(failing->isReborn = true);
  m.owner.go<FormationIdle>();
  BattleManager::Instance->mEvents.OnFormation_Reborn(m.owner);
}

// Has the same `code`, `in` and `needsOther` as Condition, so that find() works for both tables.
struct Effect {
  int code;
  unsigned in;
  void (*apply)(const Moment& moment);
  bool needsOther = false;
};

constexpr unsigned underWay = hit | heal;  // the army hits, is hit or heals; effects can still change the damage or healing
// `heal` is also in underWay. An army that heals can thus change the amount of healing with 1301,
// or its own soldiers with 1311.
constexpr unsigned alone = heal | kill | attacked | attacks | reborn | loop | anger;
constexpr unsigned cleansing = alone | hit | healed;
// 1301 and 1302 have two rows each: they add to a hit or healing that is under way, but for
// `attacks` and `anger` they change the army's soldiers directly. The codes are independent of
// those for conditions: 3001 is a critical hit there, but here it uses the skill.
constexpr Effect effects[] = {
    {1301, underWay | healed, [](const Moment& m) { m.hurt.hurt += m.value; }},
    {1302, underWay | healed, [](const Moment& m) { m.hurt.hurt += share(m.value, m.owner.attribute().MaxHp()); }},
    {1301, attacks | anger, [](const Moment& m) { changeHp(m.owner, m.value); }},
    {1302, attacks | anger, [](const Moment& m) { changeHp(m.owner, share(m.value, m.owner.attribute().MaxHp())); }},
    {1311, alone, [](const Moment& m) { changeHp(m.owner, m.value); }},
    {1312, alone, [](const Moment& m) { changeHp(m.owner, share(m.value, m.owner.attribute().MaxHp())); }},
    {1401, hit | attacks | anger, [](const Moment& m) { m.owner.AddAgner(m.value); }},
    {1411, alone | joined, [](const Moment& m) { m.owner.AddAgner(m.value); }},
    {1501, low, [](const Moment& m) { changeHp(m.owner, share(m.value, m.owner.attribute().MaxHp())); }},
    {1504, dying, revive},
    {1601, underWay, [](const Moment& m) { m.hurt.hurt += share(m.value, m.hurt.hurt); }},
    {1701, cleansing, [](const Moment& m) { m.owner.RemoveBuffs(BuffType::Gain); }},
    {1702, cleansing, [](const Moment& m) { m.owner.RemoveBuffs(BuffType::Weakening); }},
    {1703, cleansing, [](const Moment& m) { m.owner.RemoveAllBuff(); }},
    {1801, healed, [](const Moment& m) { m.hurt.hurt += m.value; }},
    {2301, underWay, [](const Moment& m) { m.hurt.hurt += m.value; }},
    {2302, underWay, [](const Moment& m) { m.hurt.hurt += share(m.value, m.other->attribute().MaxHp()); }, true},
    {2401, underWay, [](const Moment& m) { m.other->AddAgner(m.value); }, true},
    {2502, underWay, reflect, true},
    {2601, underWay, [](const Moment& m) { m.hurt.hurt += share(m.value, m.hurt.hurt); }},
    {2701, underWay, [](const Moment& m) { m.other->RemoveBuffs(BuffType::Gain); }, true},
    {2702, underWay, [](const Moment& m) { m.other->RemoveBuffs(BuffType::Weakening); }, true},
    {2703, underWay, [](const Moment& m) { m.other->RemoveAllBuff(); }, true},
    {3001, any, [](const Moment& m) { BattleManager::Instance->gPvxCtr->UseSkillCompel(m.owner, m.skill); }},
    {PassiveEvents::givesBuff, any,
     [](const Moment& m) { BattleManager::Instance->gPvxCtr->TriggerBuff(m.owner, {}, m.value, BuffMountType::None); }},
    {3011, any, [](const Moment& m) { BattleManager::Instance->gPvxCtr->UseSkill(m.owner, m.skill.ID); }},
};

template <class Row, std::size_t count>
const Row* find(const Row (&rows)[count], int code, unsigned kind, const Moment& moment) {
  // The first row with this code and group decides. If it needs another army and there is none,
  // the result is null, and later rows aren't tried. Rows that share a code should therefore have
  // separate groups.
  const auto found = std::ranges::find_if(rows, [&](const Row& row) { return row.code == code && (row.in & kind); });
  return found == std::end(rows) || (found->needsOther && !moment.other) ? nullptr : found;
}

}  // namespace

// Runs the army's passive skills that react to `event`. Each skill has three slots for events. If several skills have `event` in
// the same slot, only the first of these skills can react.
PassiveEvents::Result PassiveEvents::CheckRunEvent(Formation& owner, Formation* other, Event event, HurtInfo hurt) {
  const unsigned kind = kindOf(event);
  SkillInfo* last = nullptr;
  // Slots run in order, and each works on the result of the one before. With damage 100, 1301 with
  // value 50 gives 150, and then 1601 with value 5000 adds 75, for 225. In the reverse order, the
  // result is 200.
  for (std::size_t slot = 0; slot < 3; ++slot) {
    const auto& skills = owner.mSolFormatInfo->mSkillList;
    const auto reacting = std::ranges::find_if(
        skills, [&](const auto& skill) { return skill->reactsToEvents && skill->slots[slot].action == event; });
    if (reacting == skills.end()) continue;
    auto& skill = **reacting;
    const auto& [action, condition, effect, passed] = skill.slots[slot];

    Moment moment{owner, other, skill, hurt, condition.value};
    const auto* asks = find(conditions, condition.code, kind, moment);
    if (!asks || !asks->holds(moment)) continue;
    // Set before the effect is looked up, so the skill counts as fired even if its effect has no
    // row for this group.
    last = &skill;
    moment.value = effect.value;
    if (const auto* does = find(effects, effect.code, kind, moment)) does->apply(moment);
  }
  // One call takes at most one use, from the last skill that fired, even if several slots did. A
  // skill with useNum 2 reacts in two such calls and is then switched off. If useNum is 0 from the
  // start, it isn't counted, and the skill stays on.
  if (last && last->useNum > 0 && --last->useNum == 0) last->reactsToEvents = false;
  return {hurt, last != nullptr};
}

bool PassiveEvents::canRevive(const Formation& army) {
  constexpr std::array reviving{1504, 3001, 3011};  // effects that add soldiers, or use a skill that may do so
  // Looks only at the tables' data and not at the slot's condition, so a chance that may still
  // fail also gives true. The defeat event and the reviving effect must be in the same slot.
  return std::ranges::any_of(army.mSolFormatInfo->mSkillList, [&](const auto& skill) {
    return skill->mSillConfig->UseType == 0 && std::ranges::any_of(skill->slots, [&](const SkillInfo::Slot& slot) {
             return slot.action == Failing && std::ranges::find(reviving, slot.effect.code) != reviving.end();
           });
  });
}

void PassiveEvents::RunLoops(Formation& owner) {
  constexpr int everySoOften = 9003;  // the condition "at regular intervals"; its value is the interval in milliseconds
  for (const auto& skill : owner.mSolFormatInfo->mSkillList)
    for (auto& [action, condition, effect, passed] : skill->slots) {
      if (action != Loop || condition.code != everySoOften) continue;
      // Each slot has its own clock, which grows by one fixed step per call. A second call in the
      // same step would make the effects run too often.
      passed += float(Engine::fixedDeltaTime);
      if (passed < float(condition.value) / 1000) continue;
      // Drops the time beyond the interval instead of carrying it over. With a value of 50 (0.05
      // seconds) and steps of 0.02 seconds, the effect runs every third step, thus every 0.06
      // seconds.
      passed = 0;
      // Only fills the reference in Moment. There is no hit or healing here, and no row for `loop`
      // changes this one.
      HurtInfo none;
      const Moment moment{owner, nullptr, *skill, none, effect.value};
      if (const auto* does = find(effects, effect.code, loop, moment)) does->apply(moment);
    }
}
