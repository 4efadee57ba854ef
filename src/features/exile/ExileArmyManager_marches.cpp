// Draws marches on the visible map: the player's armies, and armies that attack or support him.
#include <algorithm>
#include <set>

#include "app/GameSceneManager.h"
#include "engine/engine.h"
#include "features/exile/ExileArmyManager.h"
#include "features/exile/ExileArmyMarchLineComponent.h"
#include "features/exile/ExileArmyPfb.h"
#include "features/exile/map_objects.h"
#include "resources/ObjectPoolManager.h"
#include "stores/ExileArmyData.h"

using ExileArmyTool::MapIdex;

namespace {

const Node* loaded(const char* name) { return MainManager::Pool().GetObjectPoolRes(name, true); }

struct Look {
  const char *name, *arrows;
};

Look lookOf(const ExileMarch& march) {
  using enum EExileArmyState;
  // Checked first, so an enemy's attack is red whatever its state.
  if (march.kind == EMapLineType::敌军进攻) return {"DrawMarchLine_Inva", ExileArmyPfb::Arrow_Plane_Red};
  // Compares by the order of the enum: states from 支援途中 to 支援驻扎中, both included, count as support.
  if (march.state >= 支援途中 && march.state <= 支援驻扎中) return {"DrawMarchLine_Support", ExileArmyPfb::Arrow_Plane_Green};
  return {"DrawMarchLine_Att", ExileArmyPfb::Arrow_Plane_Blue};
}

bool isTreasureHunter(const CLS_ExileInfoArmyAtt& army) { return army.ArmyType == EExileArmyType::摸金寻宝队伍; }

}  // namespace

// Redraws only the marches that have changed.
void ExileArmyManager::DrawMarchLine() {
  const auto& data = ExileArmyData::Instance();
  std::vector<std::pair<ExileMarch, Node*>> marches;  // march; base or treasure that shows an effect during a fight, or null
  // Without a map the list stays empty, so the step below removes all lines.
  if (data.mCur_Exile_MapInfo) {
    for (const auto& army : data.armies())
      marches.emplace_back(
          army, isTreasureHunter(army) ? treasureObject(army.ThuntPosOpp) : baseObject(MapIdex(army.InfoSimpleOpp.ExileIndex)));
    // The target of these attacks is the player's own base. The slot number doesn't tell which map
    // it belongs to; isFightingOn() is given the visible map for that.
    for (const auto& [uid, army] : data.mExileInfoMy.DictArmyInva)
      marches.emplace_back(army, baseObject(MapIdex(data.mSelfExileIndex())));
    for (const auto& [uid, army] : data.mExileInfoMy.DictArmySupport) marches.emplace_back(army, nullptr);
  }

  // A line stays only if it still shows one of the current marches. This must happen before the
  // loop below, which draws a march only if its uid has no entry; a changed march would otherwise
  // keep its old line.
  mMarchLine.eraseIf([&](const auto& drawn) {
    const auto& line = drawn.second;
    if (line && std::ranges::any_of(marches, [&](const auto& march) { return line->shows(march.first); })) return false;
    if (line) line->node().destroy();
    return true;
  });

  // A set, so that several armies fighting at one base light a single fire.
  std::set<Node*> attacked;
  for (const auto& [march, target] : marches) {
    if (target && march.isFightingOn(*data.mCur_Exile_MapInfo)) attacked.insert(target);
    if (!mMarchLine.contains(march.uid)) draw(march);
  }
  std::erase_if(fires_, [&](const Ref<Node>& fire) {
    // Erasing the parent leaves only targets without a fire in the set. If A and B are attacked
    // and A already burns, A is taken out here and just B gets a new effect.
    if (fire && attacked.erase(fire->parent())) return false;  // the fire burns until the fight ends
    if (fire) fire->destroy();
    return true;
  });
  for (auto* target : attacked) AddAttEffect(*target);
}

void ExileArmyManager::watchMarches() {
  const auto isOutdated = [](const auto& drawn) { return drawn.second && drawn.second->isOutdated(); };
  if (std::ranges::any_of(mMarchLine, isOutdated)) RefreshInfo();
  // Schedules itself again under shown_, so the checks stop once LeaveScene() ends that scope.
  engine().scheduler.after(shown_, 1, [this] { watchMarches(); });
}

// Requires a current map; DrawMarchLine() calls it only when there is one.
void ExileArmyManager::draw(const ExileMarch& march) {
  const ExileMap shown = *ExileArmyData::Instance().mCur_Exile_MapInfo;
  const auto leg = march.legOn(shown);
  const auto look = lookOf(march);
  const Node *arrows = loaded(look.arrows), *army = loaded(ExileArmyPfb::Army);
  // Nothing is entered in mMarchLine here, so the next DrawMarchLine() tries this march again.
  if (!leg || !arrows || !army) return;
  auto& line = marchLineParentObj->addChild(look.name + std::to_string(march.uid)).add<ExileArmyMarchLineComponent>();
  mMarchLine[march.uid] = line;
  line.DrawLine(*arrows, leg->from, leg->to);
  line.show(march);
  if (leg->hasVisibleArmy) line.DrawArmy(*army, march);
}

void ExileArmyManager::AddAttEffect(Node& target) {
  const auto* fire = loaded(ExileArmyPfb::Army_Att);
  if (!fire) return;
  Node& effect = fire->copy(target);
  effect.name = "attEffect";
  effect.setActive(true);
  fires_.push_back(effect);
}

ExileArmyMarchLineComponent* ExileArmyManager::GetMarchLineComponent(std::int64_t armyUid) const {
  return mMarchLine.get(armyUid).get();
}

// If the map must be opened first, it calls itself again on arrival with `jumped` set, which
// prevents a second request. The army is looked up anew then, since it may be gone by that time.
void ExileArmyManager::JumpToArmyPos(std::int64_t armyUid, bool jumped, Action callback) {
  const auto* army = ExileArmyData::Instance().GetExileInfoArmyAttData(armyUid);
  if (!army) return;
  if (!jumped || !MainManager::Scene().IsExileArmy()) {
    const auto map = ExileMarch(*army).currentMap();
    return EnterExileAfterMsgRecive(map.StateId, map.MapIndex, [=, this] { JumpToArmyPos(armyUid, true, callback); });
  }
  if (const auto* line = GetMarchLineComponent(armyUid)) {
    // Prefers the army's own figure. Without one, the camera goes to the opponent's base or, for
    // treasure hunters, to the treasure.
    if (line->mArmyBoxCmp) lookAt(line->mArmyBoxCmp->mPos());
    else if (!isTreasureHunter(*army)) JumpToUserCity(army->InfoSimpleOpp.Name);
    else if (const auto* treasure = treasureObject(army->ThuntPosOpp)) lookAt(treasure->worldPosition());
  }
  // Also runs if the army has no line on the map, but not if the army is unknown.
  if (callback) callback();
}
