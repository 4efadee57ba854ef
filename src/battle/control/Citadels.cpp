/*
 * Sets up the camps when a battle's scene is ready, answers questions about their HP, and passes
 * damage and defeat on to the walls in the scene. build() fills the list of camps, and the lookups
 * search that list by side. A side without a camp has no entry, so the lookups must cope with a
 * missing one. Towers are added separately, through a callback for each created actor.
 */
#include "battle/control/Citadels.h"

#include <algorithm>

#include "app/UTLog.h"
#include "app/ground_plane.h"
#include "battle/control/Bartizan.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/control/battle_constants.h"
#include "battle/control/battle_kinds.h"
#include "battle/view/DisplayActorManager.h"
#include "battle/view/GameActorLogic.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/clans.h"
#include "engine/format.h"
#include "engine/world/collider.h"
#include "resources/MusicManager.h"

using namespace Battle;

namespace {

CitadelData camp(BattleCamp of, Node& object) {
  CitadelData made{.mCamp = of, .mCitadelObj = object};
  for (const auto& wall : BattleSceneConfig::Instance->walls(of))
    if (wall) made.Door.push_back({.build = wall, .LineDef = Util::CreateLineDef(*wall)});
  return made;
}

void createTowers(float level) {
  for (const int number : {1, 2}) {
    auto* point = BattleSceneConfig::Instance->GetPoint(ScenePoint::eType::Bartizan, ScenePoint::eState::Enemy, number);
    if (!point) continue;
    // Runs when the actor is delivered, so it holds the place as a Ref and checks both before use.
    // The level is copied, because createTowers() may have returned by then.
    const auto made = [place = Ref(point), level](GameActorLogic* tower) {
      if (!tower || !place) return;
      tower->node().setWorldPosition(place->node().worldPosition());
      auto& shoots = tower->node().add<Bartizan>();
      // At level 3 a tower gets 1500 attack and, on the next line, 1100 HP.
      shoots.Atk = 500 * level;
      shoots.mMaxHp = shoots.mCurrentHP = int(500 + 200 * level);
      tower->node().getOrAdd<world::Collider>().size = {tower->CharaWidth(), tower->CharaHight(), tower->CharaWidth()};
      shoots.Initialization(BattleCamp::CampYellow, place.get());
      BattleManager::Instance->gCitadels.towers.emplace_back(shoots);
    };
    MainManager::DisplayActor().CreatActor("cha_build_jianta", DisplayActorManager::eActorType::Battle, made);
  }
}

const ScenePoint* wallOf(BattleCamp camp) {
  const auto side = camp == BattleCamp::CampBlue ? ScenePoint::eState::We : ScenePoint::eState::Enemy;
  return BattleSceneConfig::Instance ? BattleSceneConfig::Instance->GetPoint(ScenePoint::eType::Wall, side) : nullptr;
}

}  // namespace

void Citadels::build() {
  if (!kindOf(BattleManager::Instance->GetBattleType()).attackerHasNoCamp) SetCitadelDataMsg(BattleCamp::CampBlue);
  SetCitadelDataMsg(BattleCamp::CampYellow);
  const auto* stage = BattleManager::Instance->gBattleInfo.stage;
  if (BattleManager::Instance->GetBattleType() == BattleType::BankWar) createTowers(stage ? float(stage->StageLevel) : 1);
}

void Citadels::SetCitadelDataMsg(BattleCamp of) {
  auto* object = BattleSceneConfig::Instance->camp(of);
  if (!object) return UTLog::Error("大本营获取失败!!!");

  auto made = camp(of, *object);
  // This is the starting value for both sides. Only the yellow camp can get other HP below, and it
  // keeps this value if no case there applies.
  made.mMaxHp = made.mCurrentHP = int(battle_constants::number(EGlobalId::玩家营帐血量));
  if (of == BattleCamp::CampYellow) {
    const auto& battle = *BattleManager::Instance;
    const auto type = battle.GetBattleType();
    const auto& city = battle.mInitData.cityNPC;
    const auto* boss = type == BattleType::CityBoss ? ConfigUtil::mConfigCityBOSSData.find(battle.mInitData.id) : nullptr;
    // The order of the cases matters: city walls come first, then a city boss found in the table,
    // then the stage. A city wall can enter the battle damaged, because its current HP is set
    // apart from its maximum.
    if (type == BattleType::BankWar || type == BattleType::CityToWall) {
      made.mMaxHp = cutToInt(double(city.wallHp.Limit)), made.mCurrentHP = cutToInt(double(city.wallHp.Value));
      made.CityDef = city.WallDef;
    } else if (boss) {
      made.mMaxHp = made.mCurrentHP = boss->GateHp;
    } else if (battle.gBattleInfo.stage && type != BattleType::CityToPlayer) {
      made.mMaxHp = made.mCurrentHP = battle.gBattleInfo.stage->BaseHP;
    }
  }
  mCitadelDatas.push_back(std::move(made));
}

// The pointer leads into the vector, so don't keep it across build(), which can move the entries.
CitadelData* Citadels::of(BattleCamp camp) {
  const auto found = std::ranges::find(mCitadelDatas, camp, &CitadelData::mCamp);
  return found == mCitadelDatas.end() ? nullptr : &*found;
}

int Citadels::hp(BattleCamp camp) {
  const auto* citadel = of(camp);
  return citadel ? citadel->mCurrentHP : 0;
}

// A side without a camp never counts as fallen, although hp() returns 0 for it.
bool Citadels::fallen(BattleCamp camp) {
  const auto* citadel = of(camp);
  return citadel && citadel->mCurrentHP == 0;
}

void Citadels::showHit(const CitadelData& camp) {
  if (const auto* wall = wallOf(camp.mCamp)) wall->showHit(camp.mHpPercent());
}

void Citadels::showRuins() {
  const auto ruin = [](BattleCamp camp) {
    MainManager::Music().Play("battle_genericskill_wall_die");
    if (const auto* wall = wallOf(camp)) wall->fall();
  };
  // An attacker without a camp has no entry in the list, so fallen() would stay false for him. The
  // loss of his whole army decides instead.
  const bool blue = kindOf(BattleManager::Instance->GetBattleType()).attackerHasNoCamp
                        ? BattleManager::Instance->GetArmyData(BattleCamp::CampBlue)->wipedOut()
                        : fallen(BattleCamp::CampBlue);
  if (blue) ruin(BattleCamp::CampBlue);
  if (fallen(BattleCamp::CampYellow)) ruin(BattleCamp::CampYellow);
}
