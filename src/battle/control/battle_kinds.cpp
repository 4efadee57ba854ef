/*
 * Describes the types of battle in one table, whose rows hold a function that finds the stage, a
 * function that reports the result, and settings such as `siege`. Other code gets a row from
 * kindOf() and calls its function pointers, any of which can be null. Stage functions depend only
 * on the BattleInitData and on stored ids, and return null if a row is absent. Report functions
 * collect losses, damage and remaining HP from the BattleManager, so they need the armies and
 * camps to exist still when they run.
 */
#include "battle/control/battle_kinds.h"

#include <algorithm>

#include "battle/control/BattleManager.h"
#include "battle/control/BattleRecord.h"
#include "data/ConfigUtil.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/tables/battles.h"
#include "data/tables/clans.h"
#include "data/tables/levels.h"
#include "handlers/BattleResult.h"
#include "stores/TrivaldCollectPro.h"
#include "stores/WarriorData.h"
#include "ui/UIManager.h"

using namespace Battle;
using namespace GameMsgHandler;

namespace {

// --- enemies and scenes

const ConfigStage* stageById(const BattleInitData& data) { return ConfigUtil::mConfigStageData[data.id]; }

// Finds the row `data.id` in `table`, and returns the ConfigStage that this row names.
template <const auto& table>
const ConfigStage* stageOf(const BattleInitData& data) {
  // The table is a template argument because BattleKind::stage is a plain function pointer, which
  // can't carry a captured table. An id without a row gives null.
  const auto* row = table[data.id];
  return row ? ConfigUtil::mConfigStageData[row->StageId] : nullptr;
}

// Ignores the battle's data: the tutorial battle takes its stage from row 1 of the teaching table.
const ConfigStage* lesson(const BattleInitData&) {
  const auto* first = ConfigUtil::mConfigTeachStageData[1];
  return first ? ConfigUtil::mConfigStageData[first->Stage] : nullptr;
}

// Camp 1 is fought in the inner city, and any other camp at the city wall. For example, CampUid 2
// gives the wall's scene.
const ConfigStage* city(const BattleInitData& data) {
  const bool inner = data.cityNPC.CampUid == 1;
  return ConfigUtil::mConfigStageData[UIDataManager::GetEGlobalData(inner ? EGlobalId::内城战斗场景 : EGlobalId::城墙战斗场景)];
}

// The map comes from the store and not from the battle's data, so MapId has to be set before the
// stage or the scene is looked up.
const ConfigStage* collection(const BattleInitData&) { return ConfigUtil::mConfigStageData[TrivaldCollectPro::Instance().MapId]; }

// --- reports to the server

// Each result contains one of these two numbers, by which the server recognizes the battle. For a live match in the drill hall,
// the server expects keyOf(), which is the match's id. For other live matches, and for attacks on a city's guards or wall, it
// expects battleCode(). In all other battles, both numbers are the same.
auto keyOf(BattleManager& battle) { return battle.mInitData.BattleKey; }
// Comes from the store and not from the BattleManager, so it must still belong to this battle when
// the result is reported.
std::int64_t battleCode() { return WarriorData::Instance().mBattleCode; }

// Maps the ID of each group to the soldiers it has lost. A group without losses still gets an
// entry, with the value that SolderConsume() returns.
OrderedMap<std::int64_t, std::int32_t> lossesOf(BattleManager& battle, BattleCamp camp) {
  OrderedMap<std::int64_t, std::int32_t> losses;
  for (const auto& group : battle.GetArmyData(camp)->mAllSoldierMap)
    losses[group->ID] = group->soldierFormation.mBattleAttribute.SolderConsume();
  return losses;
}
auto own(BattleManager& battle) { return lossesOf(battle, BattleCamp::CampBlue); }
auto enemy(BattleManager& battle) { return lossesOf(battle, BattleCamp::CampYellow); }

// Damage done to the enemy's wall, or 0 if the enemy has no camp in this battle.
std::int64_t takenFromWall(BattleManager& battle) {
  const auto* wall = battle.GetCitadelDataByCamp(BattleCamp::CampYellow);
  return wall ? std::int64_t(wall->Consume) : 0;
}

// Returns the remaining HP of each enemy general, keyed by his index in the army.
OrderedMap<std::int32_t, CLS_CampNpcMonster> monstersLeft(BattleManager& battle) {
  OrderedMap<std::int32_t, CLS_CampNpcMonster> left;
  for (const auto& group : battle.GetArmyData(BattleCamp::CampYellow)->mAllSoldierMap) {
    // The size is read before the new entry is inserted, so the indices run 0, 1, 2 in the order
    // of the army.
    const auto place = std::int32_t(left.size());
    left[place] = {
        .MonsterUid = place, .MonsterId = std::int32_t(group->ID), .Hp = group->soldierFormation.mBattleAttribute.CurrentHP()};
  }
  return left;
}

// Sends the player's losses for each general, but the enemy's losses only as a sum: with 120 and
// 30 fallen soldiers, `fallen` is 150.
void reportStronghold(BattleManager& battle, bool victory) {
  std::int64_t fallen = 0;
  for (const auto& [general, soldiers] : enemy(battle)) fallen += soldiers;
  SendBankWarZoneBalance(takenFromWall(battle), fallen, battleCode(), own(battle), int(victory));
}

// Reports the damage that the player has done to the boss. In the battle, the enemy's camp represents the boss.
void reportBoss(BattleManager& battle, bool victory) {
  // The damage is the HP that the boss lacks: with a maximum of 5000 and 1200 left, 3800 is sent.
  // Without a boss it is 0.
  const auto* boss = battle.GetCitadelDataByCamp(BattleCamp::CampYellow);
  SendMansionBossBalanceBattle(lord().GuildUid, boss ? boss->mMaxHp - boss->mCurrentHP : 0, keyOf(battle), int(victory));
}

void reportTower(BattleManager& battle, bool victory) {
  // The record is sent only for a victory that was being recorded; otherwise the text is empty.
  const auto record = BattleRecord::isRecord && victory ? BattleRecord::text() + "|1" : "";
  RequestTowerBattleEnd(BattleManager::gMapId, keyOf(battle), int(victory), record);
}

// In some challenges, only the damage counts. The player wins such a challenge unless he gives up.
void reportChallenge(BattleManager& battle, bool victory) {
  const auto* station = ConfigUtil::mConfigChallengeStationData[BattleManager::gMapId];
  const bool forHarm = station && station->AwardType == 1;
  // Giving up has to be handled before the next line, which would turn it into a victory. This
  // shorter call leaves out the used time and HurtSoldier.
  if (forHarm && battle.exitGame) return Send_C2G_Challenge_BattleEnd(BattleManager::gMapId, keyOf(battle), int(victory));
  // Changes the battle's own flag too, so that code which reads mVictory later agrees with the
  // reported result. If time runs out with `victory` false, for instance, both become true.
  if (forHarm) victory = battle.mVictory = true;
  Send_C2G_Challenge_BattleEnd(BattleManager::gMapId, keyOf(battle), int(victory), int(battle.TimeCtr.UsedTime()),
                               battle.HurtSoldier);
}

void reportLadder(BattleManager& battle, bool victory) { SendLadder_LimitTimeBalance(std::int32_t(keyOf(battle)), victory); }

using enum BattleType;
// The order of the rows doesn't matter, because kindOf() searches by type. Fields that a row
// leaves out keep the defaults from BattleKind, so {LevelCity} has neither a stage nor a report.
// Where `ground` is set, the scene comes from there and `stage` supplies only the ConfigStage; a
// Collect battle against another player's generals therefore has a scene although its stage is
// null.
const BattleKind kinds[]{
    {.type = GeneralsWar, .report = [](BattleManager&, bool) { MainManager::UI().open("Page_BattleRelease"); }},
    {LevelCity},
    {MapEvent, stageById},
    {Arena, [](const BattleInitData& data) { return data.id ? stageById(data) : nullptr; },
     [](BattleManager& battle, bool victory) { send_C2G_ArenaMatch_Balancee(keyOf(battle), victory); },
     EGlobalId::竞技场战斗时长},
    {StoryLevel, stageById,
     [](BattleManager& battle, bool victory) {
       // The last argument is the length of the list of the dead, not a map of losses for each
       // general as in the reports that use own().
       Send_C2G_GameLevelStory_Balance(keyOf(battle), victory, battle.TimeCtr.CurrentTime(),
                                       int(battle.GetArmyData(BattleCamp::CampBlue)->mSoldierDieList.size()));
     }},
    {.type = BankWar, .stage = stageById, .report = reportStronghold, .siege = true, .attackerHasNoCamp = true},
    {Tower, stageOf<ConfigUtil::mConfigTowerData>, reportTower, EGlobalId::爬塔副本战斗时长},
    {Teaching, lesson, [](BattleManager&, bool) { MainManager::UI().open("Page_BattleSettlement"); }},
    {.type = CityBoss,
     .stage = stageOf<ConfigUtil::mConfigCityBOSSData>,
     .report = reportBoss,
     .siege = true,
     .attackerHasNoCamp = true},
    {.type = CityToNPC,
     .stage = [](const BattleInitData& data) { return ConfigUtil::mConfigStageData[data.cityNPC.CampNpc.StageId]; },
     .report =
         [](BattleManager& battle, bool victory) {
           const auto& city = battle.mInitData.cityNPC;
           // Sends the remaining HP of the enemy's generals rather than their losses, which the
           // reports of battles between players contain.
           SendNPCEndbattle(battleCode(), int(victory), city.CityUid, city.CampUid, city.CampNpc.NpcUid, monstersLeft(battle),
                            own(battle));
         },
     .ground = city},
    {.type = CityToWall,
     .stage = city,
     .report =
         [](BattleManager& battle, bool) {
           // The result of the battle isn't sent here, only the damage to the wall and the
           // player's losses.
           const auto& city = battle.mInitData.cityNPC;
           SendCityWallEndbattle(battleCode(), city.CityUid, city.CampUid, takenFromWall(battle), own(battle));
         },
     .siege = true},
    {CityToPlayer, city,
     [](BattleManager& battle, bool victory) {
       SendPlayerEndbattle(std::int32_t(battleCode()), victory, own(battle), enemy(battle));
     }},
    {TownToPVP, city,
     [](BattleManager& battle, bool victory) {
       SendMetro_AttackPlayerBalance(std::int32_t(battleCode()), victory, own(battle), enemy(battle));
     }},
    {TownToNPC, stageById,
     [](BattleManager& battle, bool victory) { SendMetro_TownToNPC_AttackPlayerBalance(keyOf(battle), victory, own(battle)); }},
    {.type = Collect,
     .stage = [](const BattleInitData& data) { return data.ListWarriorOther.empty() ? collection(data) : nullptr; },
     .report = [](BattleManager& battle, bool victory) { SendGrabEndbattle(battleCode(), victory, own(battle)); },
     .ground = collection},
    {KillThePirates, stageById, [](BattleManager&, bool victory) { SendbankrobberBalance(battleCode(), int(victory)); }},
    {征讨匪寇, stageById},
    {LadderLimited, city, reportLadder},
    {LadderPractice, city, reportLadder},
    {Dispatch, stageById, [](BattleManager& battle, bool victory) { Send_DispatchBalance(keyOf(battle), 3, int(victory)); }},
    {RoyalCityPVE, stageById,
     [](BattleManager& battle, bool victory) { SendRequestChallengeAwardInfo(battleCode(), victory, own(battle)); }},
    {RoyalCityPVP, city,
     [](BattleManager& battle, bool victory) {
       SendRequestMatchingBalanceInfo(std::int32_t(battleCode()), victory, own(battle), enemy(battle));
     }},
    {BeatAreaPVE, stageOf<ConfigUtil::mConfigChallengeStationData>, reportChallenge},
    {DangerPVE, stageOf<ConfigUtil::mConfigBarbarianStationData>,
     [](BattleManager& battle, bool victory) {
       Send_C2G_Barbarian_BattleEnd(BattleManager::gMapId, keyOf(battle), int(victory));
     }},
    {UnMatchPVE, stageOf<ConfigUtil::mConfigUnmatchedWarriorsData>,
     [](BattleManager& battle, bool victory) {
       Send_C2G_Unmatched_BattleEnd(BattleManager::gMapId, keyOf(battle), int(victory));
     }},
    {Null},
};

}  // namespace

// The search result is dereferenced without a check, so each type that can be passed needs a row,
// even an empty one like Null. If a type had two rows, the first would count.
const BattleKind& kindOf(BattleType type) { return *std::ranges::find(kinds, type, &BattleKind::type); }
