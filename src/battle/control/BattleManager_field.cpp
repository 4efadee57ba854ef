// What stands on the field, and the items that work on a whole side.
#include <algorithm>

#include "app/UTLog.h"
#include "app/ground_plane.h"
#include "battle/control/Bartizan.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/control/battle_constants.h"
#include "battle/screens/SolSoldierHpItem.h"
#include "battle/units/Formation.h"
#include "battle/view/DisplayActorManager.h"
#include "battle/view/GameActorLogic.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/clans.h"
#include "data/tables/skills.h"
#include "engine/format.h"
#include "handlers/BattleEntry.h"
#include "resources/MusicManager.h"

using namespace Battle;

// --- camps

namespace {

// Collects the camp's object and a door for each wall that exists. The HP stay at their defaults;
// SetCitadelDataMsg fills them in.
CitadelData camp(BattleCamp of, Node& object) {
  CitadelData made{.mCamp = of, .mCitadelObj = object};
  for (const auto& wall : BattleSceneConfig::Instance->walls(of))
    if (wall) made.Door.push_back({.build = wall, .LineDef = Util::CreateLineDef(*wall)});
  return made;
}

}  // namespace

// In these battles the blue side gets no camp, so CheckEnd ends the fight as soon as all blue
// armies are lost.
bool BattleManager::attacksFromAfar() const { return mBattleType == BattleType::BankWar || mBattleType == BattleType::CityBoss; }

// Adds one camp to mCitadelDatas. Both sides start from the same configured HP; only the yellow
// camp may then get values from the city, the boss row or the stage row. If the scene has no
// object for the camp, none is added.
void BattleManager::SetCitadelDataMsg(BattleCamp of) {
  if (of == BattleCamp::CampBlue && attacksFromAfar()) return;
  auto* object = BattleSceneConfig::Instance->camp(of);
  if (!object) return UTLog::Error("大本营获取失败!!!");

  auto made = camp(of, *object);
  made.mMaxHp = made.mCurrentHP = int(battle_constants::number(EGlobalId::玩家营帐血量));
  if (of == BattleCamp::CampYellow) {
    const auto& city = mInitData.cityNPC;
    const auto* boss = mBattleType == BattleType::CityBoss ? ConfigUtil::mConfigCityBOSSData.find(mInitData.id) : nullptr;
    if (mBattleType == BattleType::BankWar || mBattleType == BattleType::CityToWall) {
      // The current HP can be below the maximum here, for instance 300 of 1000, while the other
      // cases start with a full camp.
      made.mMaxHp = cutToInt(double(city.wallHp.Limit)), made.mCurrentHP = cutToInt(double(city.wallHp.Value));
      made.CityDef = city.WallDef;
    } else if (boss) {
      // If the boss has no row, `boss` is null and the stage's BaseHP applies instead, provided
      // there is a stage.
      made.mMaxHp = made.mCurrentHP = boss->GateHp;
    } else if (gBattleInfo.stage && mBattleType != BattleType::CityToPlayer) {
      made.mMaxHp = made.mCurrentHP = gBattleInfo.stage->BaseHP;
    }
  }
  mCitadelDatas.push_back(std::move(made));
}

// Returns a pointer to the stored entry, not a copy, so changes made through it affect the battle.
// Null means that the side has no camp.
CitadelData* BattleManager::GetCitadelDataByCamp(BattleCamp camp) {
  const auto found = std::ranges::find(mCitadelDatas, camp, &CitadelData::mCamp);
  return found == mCitadelDatas.end() ? nullptr : &*found;
}

// A missing camp also gives 0, just like a destroyed one. Use GetCitadelDataByCamp to tell them
// apart.
int BattleManager::GetArmyHP(BattleCamp camp) {
  const auto* citadel = GetCitadelDataByCamp(camp);
  return citadel ? citadel->mCurrentHP : 0;
}

// The two sides are judged differently: the blue wall falls when all blue armies are lost, the
// yellow one when its camp has fallen. The sound plays even if the scene has no such wall.
void BattleManager::showRuins() {
  const auto ruin = [](ScenePoint::eState side) {
    MainManager::Music().Play("battle_genericskill_wall_die");
    if (const auto* wall = BattleSceneConfig::Instance->GetPoint(ScenePoint::eType::Wall, side)) wall->fall();
  };
  if (GetArmyData(BattleCamp::CampBlue)->wipedOut()) ruin(ScenePoint::eState::We);
  if (fallen(BattleCamp::CampYellow)) ruin(ScenePoint::eState::Enemy);
}

// --- towers, where a bank is stormed

void BattleManager::createTowers() {
  // The towers belong to the yellow side. A tower whose point is absent from the scene is skipped,
  // and the other one is still made.
  if (mBattleType != BattleType::BankWar) return;
  for (const int number : {1, 2}) {
    const auto* point = BattleSceneConfig::Instance->GetPoint(ScenePoint::eType::Bartizan, ScenePoint::eState::Enemy, number);
    if (!point) continue;
    // The position is copied into the callback, so placing the tower doesn't depend on `point`,
    // which exists only within this pass of the loop.
    const auto made = [this, number, at = point->node().worldPosition()](GameActorLogic* tower) {
      if (!tower) return;
      tower->node().setWorldPosition(at);
      auto& shoots = tower->node().add<Bartizan>();
      // The attack grows linearly with the stage's level: level 3 gives 1500. Without a stage,
      // level 1 is assumed, which gives 500.
      shoots.Atk = 500 * float(gBattleInfo.stage ? gBattleInfo.stage->StageLevel : 1);
      shoots.Initialization(BattleCamp::CampYellow, number);
    };
    MainManager::DisplayActor().CreatActor("cha_build_jianta", DisplayActorManager::eActorType::Battle, made);
  }
}

// --- items. Those from the bag begin when the server has agreed: OnUseing_SkillBaging.

void BattleManager::TryUseItem(int itemId, int buffId) {
  // Only sends the request and changes nothing in the battle. For an unknown buff nothing is sent.
  if (ConfigUtil::mConfigBuffData[buffId]) GameMsgHandler::Send_C2G_Usesilkbag(itemId, buffId);
}

// The enemy is the side opposite this client's player, so it is the blue one if he defends. Only
// armies on the field at this moment are marked; one that joins later isn't marked by this call.
void BattleManager::UseFocusAttack(int buffId) {
  const auto* buff = ConfigUtil::mConfigBuffData[buffId];
  if (!buff) return;
  for (const auto* group : GetEnemyArmyData()->mSoldierGroupList)
    if (group->formation && group->formation->mSoldierHpItem) group->formation->mSoldierHpItem->ShowFocus();
  BuffCtr.AutoFocusBuff(*buff);
}

// Goes through the enemy armies still on the field. Those that RemoveWarData has taken off the
// list are no longer reached.
void BattleManager::HideAllFocus() {
  for (const auto* group : GetEnemyArmyData()->mSoldierGroupList)
    if (group->formation && group->formation->mSoldierHpItem) group->formation->mSoldierHpItem->HideFocus();
}

// Does nothing if the buff has no row. The same holds for UseInspireEnemyBuff, which hands its row
// to AddEnemyBuff instead.
void BattleManager::UseInspireBuff(int configId) {
  if (const auto* buff = ConfigUtil::mConfigBuffData[configId]) BuffCtr.AutoInspireBuff(*buff);
}
void BattleManager::UseInspireEnemyBuff(int configId) {
  if (const auto* buff = ConfigUtil::mConfigBuffData[configId]) BuffCtr.AddEnemyBuff(*buff);
}
