/*
 * Sends this client's decisions to the fight server and applies the records that come back, for
 * both players. ReciveChangePlayerData chooses the path: a record without an army goes to
 * battleInputs, one with a state goes to OnStateChange, and the rest go to armyInputs. The
 * functions behind them read their arguments through Values and change armies, soldiers, buffs or
 * HP on this client. A std::invalid_argument thrown on the way ends up in ReciveChangePlayerData,
 * which logs it and drops the rest of the record.
 */
#include "battle/control/SyncManager.h"

#include <algorithm>
#include <map>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "battle/control/BattleAuxiliary.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/control/BattleServerManager.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/PlayerLotation.h"
#include "battle/units/SkillManager.h"
#include "battle/units/SoldierState.h"
#include "battle/view/GameActorLogic.h"
#include "data/UserDataManagerClient.h"
#include "engine/format.h"
#include "engine/split.h"
#include "handlers/Battle.h"

using namespace Battle;

PlayerInput& PlayerInput::AddKey(const std::string& key, glm::vec3 point) {
  // (3.14, 0, -2.56) is stored as "(3.1, 0.0, -2.6)", the text that Values::point later passes to
  // Util::Parse. A key that is already present is overwritten.
  Data[key] = fmt::format("({:.1f}, {:.1f}, {:.1f})", point.x, point.y, point.z);
  return *this;
}

void SyncManager::SendInput(std::int64_t warriorUid, const PlayerInput& input) const {
  // Fills in the action and its values but no status, while SendState does the reverse. The
  // receiver looks at the status first, so a record that carried both would lose its action.
  GameMsgHandler::Send_C2G_PlayerStateChange(warriorUid, {.Action = std::int16_t(input.Input), .DictActionData = input.Data});
}
void SyncManager::SendState(std::int64_t warriorUid, PlayerState state) const {
  // The receiver recognizes a state only by a number above 0.
  GameMsgHandler::Send_C2G_PlayerStateChange(warriorUid, {.Status = std::int16_t(state)});
}

void SyncManager::SendReady() const { BattleServerManager::Instance().SendReady(); }
void SyncManager::OnReadyNotify(bool isAllReady) const {
  // The order of the two conditions matters: begin() must not run before all players are ready.
  // The event is raised only if begin() returns true.
  if (isAllReady && BattleServerManager::Instance().begin()) BattleManager::Instance->mEvents.OnReadyFinished_Battlefield();
}

// --- received messages. Messages about unknown armies are ignored, because the army may just have fallen.

namespace {

class Values {  // reads the values of a message; throws std::invalid_argument if one is missing or malformed
public:
  using Map = OrderedMap<std::string, std::string>;
  explicit Values(const Map& map) : map_(map) {}

  const std::string& text(const char* key) const {
    if (const auto* value = map_.find(std::string(key))) return *value;
    // The key is the text of the exception, so the warning in the log tells which value was
    // missing. A malformed number is reported in the same way.
    throw std::invalid_argument(key);
  }
  std::int64_t number(const char* key) const {
    if (const auto value = parseLong(text(key))) return *value;
    throw std::invalid_argument(key);
  }
  glm::vec3 point(const char* key) const { return Util::Parse(text(key)); }

private:
  // Only a reference, so the map must outlive this object. It does in ReciveChangePlayerData,
  // where the reader exists only during the call.
  const Map& map_;
};

Formation* formationOf(ADCampType side, std::int64_t id) {
  // The side in a record has the same meaning on both clients: Act is blue, and another value
  // counts as yellow. It does not depend on who sent the record.
  return battle().GetFormationById(id, side == ADCampType::Act ? BattleCamp::CampBlue : BattleCamp::CampYellow);
}

// Returns the army that dealt a hit. Also finds fallen armies, because their last hits can arrive after they have left the field.
Formation* strikerOf(ADCampType side, std::int64_t id) {
  const auto& all = battle().GetArmyData(side == ADCampType::Act ? BattleCamp::CampBlue : BattleCamp::CampYellow)->mAllSoldierMap;
  const auto found = std::ranges::find(all, id, [](const auto& group) { return group->ID; });
  // Null for an unknown id, and also for a group that has no formation.
  return found == all.end() ? nullptr : (*found)->formation.get();
}

// --- for the whole battle

void ExcuteFocusAttack(const Values& values, bool own) {
  // Only the client of the player who gave the order acts on it. On the other client the target
  // stays null, and the armies' marches arrive there as separate records.
  auto* target = own ? battle().GetEnemyArmyData()->FindFormation(values.number("target")) : nullptr;
  if (!target) return;
  battle().EffectCtr.ShowFocusEffect(*target);
  // LockTarget of the battle mode sends an order for each army to the fight server, so both
  // clients see it. Armies that already attack the target are left out, because a new order would
  // make them march again.
  for (const auto* group : battle().GetOwnFightingList())
    if (group->formation && !group->formation->attacks(*target)) battle().gPvxCtr->LockTarget(*group->formation, *target);
}

void ExcuteInspireBuff(const Values& values, bool own) {
  const int buff = int(values.number("configId"));
  // Both clients receive the same record, so `own` decides which player's inspire buff is used.
  if (own) battle().gInspire.UseInspireBuff(buff);
  else battle().gInspire.UseInspireEnemyBuff(buff);
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_UseBuff_Event, buff);
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_OnInspireStart, InspireStart{BattleCamp(values.number("camp")), buff});
}

void ExcuteComHP(const Values& values, bool) {
  // These records carry no army id of their own, so both armies are named by side and id. The
  // target must still be on the field, but the striker need not be.
  auto* target = formationOf(ADCampType(values.number("targetADCamp")), values.number("target"));
  auto* source = strikerOf(ADCampType(values.number("srcADCamp")), values.number("srcft"));
  // The sender has already considered the target's buffs. They end at slightly different times on the two clients, so checking
  // them again could give different results.
  if (target)
    BattleAuxiliary::DoAttackByHp(source, *target, AttackResultType(values.number("atkresult")), int(values.number("hp")));
}

// Returns false if the army has no soldiers left, and no skill or buff can revive it. Then healing has arrived too late.
bool canRise(const Formation& army) {
  // The cast gives null if the army is not in the failing state, and the result is then false.
  const auto* failing = dynamic_cast<const FormationFailing*>(army.CurrentState());
  return failing && failing->canRise();
}

void ExcuteComTreatment(const Values& values, bool) {
  auto* target = formationOf(ADCampType(values.number("targetADCamp")), values.number("target"));
  if (!target || (!target->alive() && !canRise(*target))) return;
  // A negative amount counts as 0, so a treatment record can never take HP away.
  const int healed = target->attribute().AddHp(std::max(int(values.number("hp")), 0));
  battle().mEvents.OnChange_FormationHP(*target, AttackResultType::Treatment, healed, nullptr);
}

void ExcuteUpvice(const Values& values, bool own) {
  if (own) battle().CreateSelfGeneral(values.number("warrioUid"), values.point("pos"));
  else battle().CreateEnemyGeneral(values.number("warrioUid"), values.point("pos"));
}

// Ends the fight. Each client calculates the damage to camps itself, so the camp that has fallen may still stand on this one.
void endFight(const Values& values, bool) {
  if (auto* fallen = battle().GetCitadelDataByCamp(BattleCamp(values.number("camp")))) fallen->ReduceHP(fallen->mCurrentHP);
  battle().endFight();
}

// For records without an army id. InputType::None has a meaning here: it ends the fight. A kind
// that is not in the table is ignored.
const std::map<InputType, void (*)(const Values&, bool own)> battleInputs{
    {InputType::None, endFight},     {InputType::FocusAttack, ExcuteFocusAttack}, {InputType::InspireBuff, ExcuteInspireBuff},
    {InputType::ComHP, ExcuteComHP}, {InputType::Treatment, ExcuteComTreatment},  {InputType::ViceUp, ExcuteUpvice}};

// --- for one army

void ExcuteLockPlayer(Formation& army, const Values& values) {
  // The search covers only the opposite camp, so an army cannot be ordered against its own side.
  auto* target = battle().GetArmyData(opposite(army.camp()))->FindFormation(values.number("target"));
  if (!target) return;
  army.setTargetPos(target);
  // Changes the state directly. gPvxCtr->LockTarget would send the order to the fight server again
  // instead of carrying it out.
  army.go<FormationMove>();
}

void ExcuteLockWall(Formation& army, const Values& values) {
  const auto& walls = BattleSceneConfig::Instance->walls(opposite(army.camp()));
  const auto wall = std::size_t(values.number("wallId"));
  // A negative wallId turns into a huge unsigned number, so the first test rejects it too. A place
  // in the list may also hold no wall.
  if (wall >= walls.size() || !walls[wall]) return;
  army.SetCitadel(walls[wall].get());
  army.go<FormationMove>();
}

void ExcuteTriggerBuff(Formation& source, const Values& values) {
  const auto camp = BattleCamp(values.number("camp"));
  // `subject` lists the receiving armies, for example "12_15", and `camp` is their camp, not
  // necessarily that of the source. A piece that is not a number is looked up as id 0 instead of
  // throwing, so the other armies still get the buff.
  for (const auto id : split(values.text("subject"), '_'))
    if (auto* army = battle().GetFormationById(parseLong(id).value_or(0), camp))
      army->ThisGotAddBuff(int(values.number("buffId")), &source);
}

Soldier* soldierOf(const Formation& army, const Values& values) {
  const auto index = std::size_t(values.number("soldierIndex"));
  // As with walls, a negative index becomes huge when unsigned and gives null.
  return index < army.mSoldiers.size() ? army.mSoldiers[index].get() : nullptr;
}

void ExcuteSoldierLineDef(Formation& army, const Values& values) {
  if (auto* soldier = soldierOf(army, values)) soldier->MoveTargetPoint = values.point("pos");
}

void ExcuteSoldierLockTarget(Formation& army, const Values& values) {
  auto* soldier = soldierOf(army, values);
  const int enemy = int(values.number("targetIndex"));
  // A negative targetIndex means that the soldier gets a point instead of an enemy. `pos` is read
  // only in that case, so a record with an enemy can omit it.
  if (soldier) soldier->LockTarget(enemy, enemy < 0 ? values.point("pos") : glm::vec3(0));
}

void ExcuteSoldierFindIdlePos(Formation& army, const Values& values) {
  if (auto* soldier = soldierOf(army, values)) soldier->SetMovePos(values.point("pos"));
}

void ExcuteSoldierToFighting(Formation& army, const Values& values) {
  auto* soldier = soldierOf(army, values);
  // A soldier who is already fighting does not enter the state a second time, and a frozen one is
  // not put into it.
  if (soldier && soldier->State() != SState::Figthing && !soldier->IsFrozen()) soldier->go<SoldierFighting>();
}

// On a slow line, the owner's client reports several times that the army has reached its target. Only the first report begins the
// fight. Otherwise, each report would restart the time until the next attack.
template <class State>
void beginFight(Formation& army) {
  if (army.CurrentState()->State() != FState::Figthing) army.go<State>();
}

void ExcuteMove(Formation& army, const Values&) {
  // The check makes the static_cast valid. A report that arrives after the army has left the
  // marching state has no effect.
  if (army.CurrentState()->State() == FState::Move) static_cast<FormationMove*>(army.CurrentState())->BeinMove();
}

// For records that name an army. The army has already passed isTooLate, so only the skill and buff
// entries can meet one without soldiers.
const std::map<InputType, void (*)(Formation& army, const Values&)> armyInputs{
    {InputType::LockTarget, ExcuteLockPlayer},
    {InputType::UnLockTarget, [](Formation& army, const Values&) { army.OnLoseedTarget_Formation(); }},
    {InputType::LockCity, ExcuteLockWall},
    {InputType::AttackWall, [](Formation& army, const Values&) { beginFight<FormationAttackCity>(army); }},
    {InputType::MovePos, ExcuteMove},
    {InputType::ForcePos,
     [](Formation& army, const Values& values) {
       // The army may have no view, or its node may lack this component; the position is then
       // dropped.
       if (auto* glides = army.mLogic ? army.mLogic->node().get<PlayerLotation>() : nullptr)
         glides->SetNextPos(values.point("pos"));
     }},
    {InputType::UseSkill,
     [](Formation& army, const Values& values) { army.mSolFormatInfo->skillCtr->UseSkill(int(values.number("skill"))); }},
    {InputType::UseSkillCompel,
     [](Formation& army, const Values& values) { army.mSolFormatInfo->skillCtr->UseSkillCompel(int(values.number("skill"))); }},
    {InputType::TiggerBuff, ExcuteTriggerBuff},
    {InputType::DispelBuff,
     [](Formation& army, const Values& values) { battle().BuffCtr.DispelBuffByType(army, int(values.number("buffId"))); }},
    {InputType::LockLineDef, ExcuteSoldierLineDef},
    {InputType::SoldierLockTarget, ExcuteSoldierLockTarget},
    {InputType::FindIdlePos, ExcuteSoldierFindIdlePos},
    {InputType::SoldierToFigthing, ExcuteSoldierToFighting}};

void OnStateChange(Formation& army, PlayerState state) {
  switch (state) {
    // GoIdle is not virtual and acts on this client, so nothing goes back to the fight server.
    case PlayerState::Idle: return battle().gPvxCtr->GoIdle(army);
    case PlayerState::Move: return army.go<FormationMove>();
    case PlayerState::Fighting: return beginFight<FormationDuel>(army);
    case PlayerState::AttackCity: return beginFight<FormationAttackCity>(army);
    case PlayerState::Fail: return army.go<FormationFail>();
    default: return;
  }
}

// Returns true if the army must ignore the message because it has no soldiers left. Messages about skills, buffs and the army's
// defeat still take effect.
bool isTooLate(const Formation& army, const CLS_ForwardData& data) {
  if (army.alive()) return false;
  // For an army without soldiers, the only state that still counts is Fail, and only until the
  // army has entered it. A repeated report of the defeat therefore changes nothing.
  if (data.Status > 0) return PlayerState(data.Status) != PlayerState::Fail || army.CurrentState()->State() == FState::Fail;
  using enum InputType;
  const auto input = InputType(data.Action);
  return input != UseSkill && input != UseSkillCompel && input != TiggerBuff && input != DispelBuff;
}

}  // namespace

void SyncManager::ReciveChangePlayerData(std::int64_t playerId, std::int64_t warriorUid, const CLS_ForwardData& data) const {
  const bool own = playerId == UserDataManagerClient::GetPuid();
  const auto input = InputType(data.Action);
  const Values values(data.DictActionData);
  // Records can still arrive after the battle has ended. They must not change armies or HP any
  // more.
  if (battle().gBattleSceneState == BattleSceneState::End) return;
  try {
    if (warriorUid < 1) {
      if (const auto apply = battleInputs.find(input); apply != battleInputs.end()) apply->second(values, own);
      return;
    }
    // A player can only command his own armies.
    auto* army = (own ? battle().GetSlefArmyData() : battle().GetEnemyArmyData())->FindFormation(warriorUid);
    const bool isOrder = input == InputType::LockTarget || input == InputType::LockCity;
    // Counted before the test below, so that an order which is then ignored as too late does not
    // stay on the way forever. The test for more than 0 keeps the counter from going negative.
    if (army && isOrder && army->mOrdersOnTheWay > 0) --army->mOrdersOnTheWay;
    if (!army || isTooLate(*army, data)) return;
    if (data.Status > 0) return OnStateChange(*army, PlayerState(data.Status));
    if (const auto apply = armyInputs.find(input); apply != armyInputs.end()) apply->second(*army, values);
  } catch (const std::invalid_argument& missing) {
    // Changes made before the bad value was read remain in place; only the rest of the record is
    // lost.
    logs::warning("the other player has sent an invalid record of kind {}: {}", data.Action, missing.what());
  }
}
