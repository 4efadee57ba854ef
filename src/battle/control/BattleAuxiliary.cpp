/*
 * Turns attacks and taps into changes of the battle's state. Damage first lowers the HP, then goes
 * to BattleEvents, which updates the HP bars and runs reactions. A tap is resolved to an HP bar
 * first and to an object of the field second; it then either changes the selected army,
 * mSefFormation, or gives that army an order. ArmyGoingFighting() puts an army on the field and
 * builds its models only if it has none yet. Everything works on the shared
 * BattleManager::Instance, which must exist before any call.
 */
#include "battle/control/BattleAuxiliary.h"

#include <algorithm>
#include <array>

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "battle/control/Bartizan.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleRecord.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/screens/SolSoldierHpItem.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/PlayerLotation.h"
#include "battle/units/Soldier.h"
#include "battle/view/DisplayActorManager.h"
#include "battle/view/GameActorLogic.h"
#include "battle/view/camp_colours.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "engine/world/figure.h"
#include "engine/world/shape.h"
#include "engine/world/space.h"
#include "resources/CacheTempManager.h"
#include "resources/MusicManager.h"

using namespace Battle;

// --- damage

void BattleAuxiliary::DoAttackByHp(Formation* src, Formation& def, AttackResultType type, int hurt) {
  // A fallen army takes no further hits, so its defeat is reported once, even if several hits
  // arrive together.
  if (!def.alive()) return;
  auto& battle = *BattleManager::Instance;
  if (src) battle.gFightLog.AddHurtLog(src->mSolFormatInfo->mADCamp, src->ID, hurt);
  // The HP must change before the event, because the event's handler reads the new HP for the bar.
  def.attribute().ReduceHp(hurt);
  battle.mEvents.OnChange_FormationHP(def, type, -hurt, src);
  if (!def.alive()) {
    battle.mEvents.OnFormation_Fial(def);
    def.OnZero_HP();
    // Towers have no `src`, and an army that kills itself hasn't beaten anyone, so neither counts
    // as a victory.
    if (src && src != &def && src->rules().betweenPlayers) battle.mEvents.OnFormation_BeatTarget(*src, def);
  }
  if (AppMain::mode != AppMode::Release) MessageDispatcher::SendMessage("战斗调试", Ref(def));
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_SoldierCount_Event);
}

void BattleAuxiliary::doAttack(const Bartizan& att, Formation& def) {
  const auto& attribute = def.attribute();
  const auto kept = 1 - float(def.general().FromJob0Counter);
  // This equals 1 / (Def + 1). With Atk 400, Def 3, a counter of 0.2 and a Dmgdown() of 0.1, the
  // damage is 0.8 * 400 * 0.25 * 0.9 = 72.
  const auto through = 1 - attribute.Def() / (attribute.Def() + 1);
  const auto hurt = kept * (att.Atk * through * (1 - attribute.Dmgdown()));
  // An invincible army still gets a hit of 0, so the events run as usual.
  DoAttackByHp(nullptr, def, AttackResultType::ResultCommon,
               BattleManager::Instance->BuffCtr.IsHaveInvincible(def) ? 0 : int(hurt));
}

void BattleAuxiliary::DoAttackCitadel(Formation& att, int most) {
  auto& battle = *BattleManager::Instance;
  auto* camp = battle.GetCitadelDataByCamp(opposite(att.camp()));
  if (battle.gPause || !camp) return;
  MainManager::Music().Play("battle_genericskill_wall_hit1");
  // Limited here so that the event and the record get the HP really lost, not the strength of the
  // blow.
  const int hurt = std::clamp(most, 0, camp->mCurrentHP);
  camp->ReduceHP(hurt);
  Citadels::showHit(*camp);
  battle.mEvents.OnChange_TentHP(*camp, -hurt);
  BattleRecord::citadelHit(*att.mSolFormatInfo, *camp, hurt);
}

// --- entering the field

namespace {

// A birthPos other than zero wins. Otherwise the group uses its own spawn if posIndex is valid, or
// else armyIndex, which wraps around: with 5 spawns, army 7 gets spawn 2. Without a usable spawn,
// the army is placed at the origin.
glm::vec3 placeOf(const GroupInfo& group, int armyIndex) {
  if (group.birthPos != glm::vec3(0)) return group.birthPos;
  const auto& spawns = BattleSceneConfig::Instance->spawns(group.soldierFormation.mCamp);
  if (spawns.empty()) return glm::vec3(0);
  const bool hasOwn = group.posIndex >= 0 && group.posIndex < std::min(BattleInfo::gMainPosNum, int(spawns.size()));
  const auto& spawn = spawns[std::size_t(hasOwn ? group.posIndex : armyIndex) % spawns.size()];
  return spawn ? spawn->worldPosition() : glm::vec3(0);
}

void place(GameActorLogic& actor, Formation& army, glm::vec3 at) {
  actor.node().setWorldPosition(at);
  army.LookAtTargetRotation(actor.node());
  // In battles between players, PlayerLotation moves the model, so it must know the new position.
  if (army.rules().betweenPlayers) actor.node().getOrAdd<PlayerLotation>().SetNextPos(at);
}

// Colours a general's coat and cape, and gives him his side's banner. Soldiers need neither, because each side has its own
// soldier models.
void wearColours(const GameActorLogic& actor, const CampColours& colours) {
  actor.node().visit([&](Node& part) {  // several parts can have the same material, and bones can have its name
    const auto material = world::withoutCopyNumber(part.name);
    auto* const cloth = material == "coat" || material == "cape" ? part.get<world::Shape>() : nullptr;
    if (cloth) cloth->change([&](auto& look) { look.color = *Color::parse(colours.clothes); });
  });
  auto* general = actor.node().findDeep("general");
  auto* banner = general ? CacheTempManager::Instance().GetResobj(colours.banner) : nullptr;
  if (!banner) return;
  banner->setParent(*general, Keep::LocalPlace);
  banner->setLayer(general->layer);
  const auto sizeOf = [](const Node& node) { return glm::length(glm::vec3(node.toWorld()[0])); };
  // The banner inherits the scale of its parent, so the quotient cancels it: for an actor of size
  // 1.5 and a parent of size 0.5, the factor 3 gives 1.5 again.
  banner->setScale(glm::vec3(sizeOf(actor.node()) / sizeOf(*general)));  // the node can have any scale
}

Node* nearestWall(glm::vec3 from, BattleCamp of) {
  const auto& walls = BattleSceneConfig::Instance->walls(of);
  // A missing wall counts as very far away, so it is chosen only if there is no real one; the
  // result is then null.
  const auto distance = [&](const Ref<Node>& wall) { return wall ? glm::distance(wall->worldPosition(), from) : 1048575.f; };
  const auto nearest = std::ranges::min_element(walls, {}, distance);
  return nearest == walls.end() ? nullptr : nearest->get();
}

}  // namespace

// The group must have a formation. The army joins the list of fighting troops at once, even if its
// model isn't there yet, so users of that list must expect an army without mLogic.
void BattleAuxiliary::ArmyGoingFighting(GroupInfo& group, int armyIndex) {
  auto& army = *group.formation;
  auto& fighting = BattleManager::Instance->FightingTroops(army.camp());
  if (std::ranges::find(fighting, Ref(army)) == fighting.end()) fighting.push_back(army);
  const auto at = placeOf(group, armyIndex);

  if (army.mLogic) {  // the army has been on the field before
    place(*army.mLogic, army, at);
    army.AgainTheFight(army.camp() == BattleCamp::CampYellow ? nearestWall(at, BattleCamp::CampBlue) : nullptr);
    return;
  }
  const auto& general = group.general();
  // Holds the army through a Ref and checks it, because the army may be gone when the model
  // arrives. `general` is held by reference and must outlive the callback.
  const auto made = [army = Ref(army), &general, at](GameActorLogic* actor) {
    if (!army || !actor) return;
    const auto blows = split(general.AtkAction, '|');
    actor->mAtkList.assign(blows.begin(), blows.end());
    actor->node().setScale(glm::vec3(1.5f));
    actor->soldierType = general.Soldiers;
    actor->mBattleLogic.mFormation = army;
    // Set before place() and CreateSoldiers(), and also the sign that makes the next entry reuse
    // this model.
    army->mLogic = actor;
    place(*actor, *army, at);
    wearColours(*actor, coloursOf(army->camp()));
    actor->mBattleLogic.CreateSoldiers();
    // The general comes first, followed by the soldiers, who exist only after CreateSoldiers().
    std::vector<Node*> figures{&actor->node()};
    for (const auto& soldier : actor->mBattleLogic.soldierAimList) figures.push_back(soldier.get());
    army->JoinTheFight(figures);
  };
  MainManager::DisplayActor().CreatActor(general.BattleModel, DisplayActorManager::eActorType::Battle, made);
}

// --- taps

namespace {

void playSelected(const Formation& army) {
  static constexpr std::array sounds{"battle_select_bubing", "battle_select_qiangbing", "battle_select_gongbing",
                                     "battle_select_dunbing"};
  // Job 1 has index 0. For job 0 the subtraction wraps around to a huge index, which falls back to
  // the first sound, like any job above 4.
  const auto index = std::size_t(army.general().Job - 1);
  MainManager::Music().Play(sounds[index < sounds.size() ? index : 0]);
}

// Returns the army whose HP bar is at this point, or null.
Formation* armyUnder(glm::vec2 pixels) {
  auto& battle = *BattleManager::Instance;
  // Blue is searched first, so its bar wins where bars of both sides overlap.
  for (const auto camp : {BattleCamp::CampBlue, BattleCamp::CampYellow})
    for (const auto& army : battle.FightingTroops(camp))
      if (army && army->mSoldierHpItem && army->mSoldierHpItem->isUnder(pixels)) return army.get();
  return nullptr;
}

void showOrder(const Formation& army, glm::vec3 goal, bool attack) {
  BattleManager::Instance->EffectCtr.showOrder(army.mFlockCenter(), goal, attack);
}

// An own army becomes the selected one. An enemy is a target for the selected army, provided that
// both are alive.
void choose(Formation& army) {
  auto& selected = BattleManager::Instance->mSefFormation;
  if (army.IsSelf()) {
    selected = army;
    playSelected(army);
  } else if (selected && selected->alive() && army.alive()) {
    showOrder(*selected, army.mFlockCenter(), true);
    if (selected->attacks(army)) selected->setTargetPos(&army);  // only plays the sound of an order
    else BattleManager::Instance->gPvxCtr->LockTarget(*selected, army);
  }
}

}  // namespace

void BattleAuxiliary::tap(glm::vec2 pixels) {
  // While the player chooses where a reserve enters the field, BattleGenerals handles the taps.
  if (BattleManager::Instance->EffectCtr.shownRange()) return;
  // Bars are drawn over the field, so they take the tap before any object behind them.
  if (auto* army = armyUnder(pixels)) choose(*army);
  else if (const auto hit = world::space().touched(pixels)) OnTargetRaycast(*hit);
}

void BattleAuxiliary::OnTargetRaycast(const world::RayHit& hit) {
  if (const auto* soldier = hit.node->getInParents<Soldier>(); soldier && soldier->mFormation)
    return choose(*soldier->mFormation);
  const auto& selected = BattleManager::Instance->mSefFormation;
  if (!selected || !selected->alive()) return;
  auto* tower = hit.node->getInParents<Bartizan>();
  const auto& walls = BattleSceneConfig::Instance->walls(opposite(selected->camp()));
  // A wall must be the hit node itself, while soldiers and towers are also found from a part of
  // their model. Walls are tested before `anyGoal`, because they are allowed as goals in every
  // kind of battle.
  const auto wall = std::ranges::find(walls, hit.node);
  if (wall != walls.end()) {
    showOrder(*selected, (*wall)->worldPosition(), true);
    // The arrow has already been shown as an answer to the tap, but starting the move again would
    // be pointless.
    if (selected->mTargetCitadel == *wall && !selected->isOrdered()) return;  // the army already obeys
    selected->SetCitadel(wall->get());
    selected->change(FState::Move);
  } else if (!selected->rules().anyGoal) {
    return;  // in battles between players, armies can only be sent to enemies and walls
  } else if (tower) {
    if (tower->mCamp == selected->camp() || !tower->alive()) return;
    showOrder(*selected, tower->node().worldPosition(), true);
    selected->setTargetPos(nullptr, tower);
  } else {
    // The height of the hit is dropped, and a point inside an obstacle is replaced by the nearest
    // free one, so the arrow shows where the army will really go.
    const auto place = BattleSceneConfig::Instance->obstacles.nearestFree({hit.point.x, 0, hit.point.z});
    showOrder(*selected, place, false);
    selected->MandatoryPos(place);
    MainManager::Music().Play("Random_click_move");
  }
}
