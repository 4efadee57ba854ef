// The armies that concern the player, on the shown map.
#include "app/GameSceneManager.h"
#include "features/exile/ExileArmyManager.h"
#include "features/exile/ExileArmyMarchLineComponent.h"
#include "features/exile/ExileArmyPfb.h"
#include "features/exile/map_objects.h"
#include "resources/ObjectPoolManager.h"
#include "stores/ExileArmyData.h"
#include "ui/UIManager.h"

using ExileArmyTool::MapIdex;

namespace {

const Node* loaded(const char* name) { return MainManager::Pool().GetObjectPoolRes(name, true); }

struct Look {
  const char *name, *arrows;
};

Look lookOf(const ExileMarch& march) {
  using enum EExileArmyState;
  if (march.kind == EMapLineType::敌军进攻) return {"DrawMarchLine_Inva", ExileArmyPfb::Arrow_Plane_Red};
  if (march.state >= 支援途中 && march.state <= 支援驻扎中) return {"DrawMarchLine_Support", ExileArmyPfb::Arrow_Plane_Green};
  return {"DrawMarchLine_Att", ExileArmyPfb::Arrow_Plane_Blue};
}

bool hunts(const CLS_ExileInfoArmyAtt& army) { return army.ArmyType == EExileArmyType::摸金寻宝队伍; }

}  // namespace

void ExileArmyManager::DrawMarchLine() {
  marchLineParentObj->removeChildren();
  mMarchLine.clear();
  MainManager::UI().CloseUI("Page_StateInfo");
  const auto& data = ExileArmyData::Instance();
  if (!data.mCur_Exile_MapInfo) return;
  for (const auto& army : data.armies())
    draw(ExileMarch(army), hunts(army) ? treasureObject(army.ThuntPosOpp) : baseObject(MapIdex(army.InfoSimpleOpp.ExileIndex)));
  for (const auto& [uid, army] : data.mExileInfoMy.DictArmyInva)
    draw(ExileMarch(army), baseObject(MapIdex(data.mSelfExileIndex())));
  for (const auto& [uid, army] : data.mExileInfoMy.DictArmySupport) draw(ExileMarch(army), nullptr);
}

void ExileArmyManager::draw(const ExileMarch& march, Node* target) {
  const ExileMap shown = *ExileArmyData::Instance().mCur_Exile_MapInfo;
  if (target && march.fightsOn(shown)) AddAttEffect(*target);
  const auto leg = march.legOn(shown);
  const auto look = lookOf(march);
  const Node *arrows = loaded(look.arrows), *army = loaded(ExileArmyPfb::Army);
  if (!leg || !arrows || !army) return;
  auto& line = marchLineParentObj->addChild(look.name + std::to_string(march.uid)).add<ExileArmyMarchLineComponent>();
  mMarchLine[march.uid] = line;
  line.DrawLine(*arrows, leg->from, leg->to);
  if (leg->withArmy) line.DrawArmy(*army, march);
}

// It goes with the target, when the map is built again.
void ExileArmyManager::AddAttEffect(Node& target) {
  const auto* fire = loaded(ExileArmyPfb::Army_Att);
  if (!fire || target.child("attEffect")) return;
  Node& effect = fire->copy(target);
  effect.name = "attEffect";
  effect.setActive(true);
}

ExileArmyMarchLineComponent* ExileArmyManager::GetMarchLineComponent(std::int64_t armyUid) const {
  return mMarchLine.get(armyUid).get();
}

void ExileArmyManager::JumpToArmyPos(std::int64_t armyUid, bool jumped, Action callback) {
  const auto* army = ExileArmyData::Instance().GetExileInfoArmyAttData(armyUid);
  if (!army) return;
  if (!jumped || !MainManager::Scene().IsExileArmy()) {
    const auto map = ExileMarch(*army).mapNow();
    return EnterExileAfterMsgRecive(map.StateId, map.MapIndex, [=, this] { JumpToArmyPos(armyUid, true, callback); });
  }
  if (const auto* line = GetMarchLineComponent(armyUid)) {
    if (line->mArmyBoxCmp) lookAt(line->mArmyBoxCmp->mPos());
    else if (!hunts(*army)) JumpToUserCity(army->InfoSimpleOpp.Name);
    else if (const auto* treasure = treasureObject(army->ThuntPosOpp)) lookAt(treasure->worldPosition());
  }
  if (callback) callback();
}
