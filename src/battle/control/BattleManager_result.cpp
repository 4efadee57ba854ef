// How a battle ends for the server, and the end of the battle itself.
#include "app/AppMain.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleRecord.h"
#include "battle/units/Formation.h"
#include "data/ConfigUtil.h"
#include "data/lord.h"
#include "data/screen_state.h"
#include "data/tables/battles.h"
#include "data/tables/levels.h"
#include "engine/engine.h"
#include "features/buildings/CityManager.h"
#include "features/guide/SystemGuideManager.h"
#include "handlers/BattleResult.h"
#include "handlers/Profile.h"
#include "resources/CacheTempManager.h"
#include "resources/MusicManager.h"
#include "stores/BattleSettlementData.h"
#include "stores/StoryLevelData.h"
#include "stores/WarriorData.h"
#include "ui/GameGotoManager.h"
#include "ui/UIManager.h"

using namespace Battle;

namespace {

void playOutcome(bool victory) { MainManager::Music().Play(victory ? "battle_ui_win" : "battle_ui_lose"); }

}  // namespace

void BattleManager::EndBattle(bool victory, bool report) {
  if (std::exchange(mBattleEnd, true)) return;
  gBattleSceneState = BattleSceneState::End;
  mVictory = victory;
  engine().timeScale = 1;
  gPvxCtr->OnEnded();
  MainManager::UI().CloseUI("Page_UpLvPrompt");
  MainManager::UI().CloseUI("Page_BattleUI");
  if (AppMain::mode != AppMode::Release) MessageDispatcher::SendMessage("保存战斗记录");
  if (!report) return;
  if (mBattleType == BattleType::Teaching) return EndBattleMsg(true);

  // A station that was won may go on with the story: the result waits for its end.
  const auto* station = mBattleType == BattleType::StoryLevel
                            ? ConfigUtil::mConfigStationData.find(StoryLevelData::Instance().mCurrentStationId)
                            : nullptr;
  const auto tell = [battle = Ref(this)] {
    if (battle) battle->EndBattleMsg(battle->mVictory);
  };
  if (!victory || !station || !station->StoryAfterId || !GameMsgHandler::PlayStoryLine(station->StoryAfterId, tell, true)) tell();
}

void BattleManager::settle(bool victory) {
  const bool fighting = !mBattleEnd;
  const auto loser = victory ? GetEnemyArmyData() : GetSlefArmyData();
  if (fighting && gPvxCtr->rules.relayed && !loser->wipedOut() && !gCitadels.fallen(loser->Camp))
    BattleSettlementData::Why = victory ? "Match_OtherGone" : "Match_AwayTooLong";
  EndBattle(victory, false);
  mVictory = victory;
  if (fighting) playOutcome(victory);
}

BattleManager::Losses BattleManager::lossesOf(BattleCamp camp) const {
  Losses losses;
  for (const auto& group : GetArmyData(camp)->mAllSoldierMap)
    losses[group->ID] = group->soldierFormation.mBattleAttribute.SolderConsume();
  return losses;
}

void BattleManager::EndBattleMsg(bool victory) {
  using namespace GameMsgHandler;
  SystemGuideManager::Instance().EndGuide();
  UIDataManager::Close_InterfaceThatMightFlash();

  const auto key = mInitData.BattleKey, code = WarriorData::Instance().mBattleCode;
  const auto& city = mInitData.cityNPC;
  const auto taken = [this](BattleCamp camp) {
    const auto* citadel = GetCitadelDataByCamp(camp);
    return citadel ? citadel->Consume : 0;
  };
  const auto own = lossesOf(BattleCamp::CampBlue), enemy = lossesOf(BattleCamp::CampYellow);

  switch (mBattleType) {
    using enum BattleType;
    case Arena: send_C2G_ArenaMatch_Balancee(key, victory); break;
    case StoryLevel:
      Send_C2G_GameLevelStory_Balance(key, victory, TimeCtr.CurrentTime(),
                                      int(GetArmyData(BattleCamp::CampBlue)->mSoldierDieList.size()));
      break;
    case BankWar: {
      std::int64_t fallen = 0;
      for (const auto& [general, soldiers] : enemy) fallen += soldiers;
      SendBankWarZoneBalance(std::int64_t(taken(BattleCamp::CampYellow)), fallen, code, own, int(victory));
      break;
    }
    case Tower:
      RequestTowerBattleEnd(gMapId, key, int(victory), BattleRecord::isRecord && victory ? BattleRecord::text() + "|1" : "");
      break;
    case Teaching: MainManager::UI().open("Page_BattleSettlement"); break;
    case CityBoss:
      SendMansionBossBalanceBattle(lord().GuildUid, std::int64_t(taken(BattleCamp::CampYellow)), key, int(victory));
      break;
    case CityToNPC:
      SendNPCEndbattle(code, int(victory), city.CityUid, city.CampUid, city.CampNpc.NpcUid, GetMonsterHPList(), own);
      break;
    case CityToWall:
      SendCityWallEndbattle(code, city.CityUid, city.CampUid, std::int64_t(taken(BattleCamp::CampYellow)), own);
      break;
    case CityToPlayer: SendPlayerEndbattle(std::int32_t(code), victory, own, enemy); break;
    case TownToPVP: SendMetro_AttackPlayerBalance(std::int32_t(code), victory, own, enemy); break;
    case TownToNPC: SendMetro_TownToNPC_AttackPlayerBalance(key, victory, own); break;
    case Collect: SendGrabEndbattle(code, victory, own); break;
    case KillThePirates: SendbankrobberBalance(code, int(victory)); break;
    case LadderLimited:
    case LadderPractice: SendLadder_LimitTimeBalance(std::int32_t(key), victory); break;
    case Dispatch: Send_DispatchBalance(key, 3, int(victory)); break;
    case RoyalCityPVE: SendRequestChallengeAwardInfo(code, victory, own); break;
    case RoyalCityPVP: SendRequestMatchingBalanceInfo(std::int32_t(code), victory, own, enemy); break;
    case BeatAreaPVE: tellChallenge(victory); break;
    case DangerPVE: Send_C2G_Barbarian_BattleEnd(gMapId, key, int(victory)); break;
    case UnMatchPVE: Send_C2G_Unmatched_BattleEnd(gMapId, key, int(victory)); break;
    case GeneralsWar:
    case LevelCity:
    case MapEvent:
    case 征讨匪寇:
    case Null: break;
  }
  playOutcome(mVictory);
}

// Some challenges are about harm, not victory: whoever stays to the end has won.
void BattleManager::tellChallenge(bool victory) {
  const auto* station = ConfigUtil::mConfigChallengeStationData[gMapId];
  const bool forHarm = station && station->AwardType == 1;
  if (forHarm && exitGame) return GameMsgHandler::Send_C2G_Challenge_BattleEnd(gMapId, mInitData.BattleKey, int(victory));
  if (forHarm) victory = mVictory = true;
  GameMsgHandler::Send_C2G_Challenge_BattleEnd(gMapId, mInitData.BattleKey, int(victory), int(TimeCtr.UsedTime()), HurtSoldier);
}

// As the server counts them: by their place in the army.
OrderedMap<std::int32_t, CLS_CampNpcMonster> BattleManager::GetMonsterHPList() const {
  OrderedMap<std::int32_t, CLS_CampNpcMonster> left;
  for (const auto& group : GetArmyData(BattleCamp::CampYellow)->mAllSoldierMap) {
    const auto place = std::int32_t(left.size());
    left[place] = {
        .MonsterUid = place, .MonsterId = std::int32_t(group->ID), .Hp = group->soldierFormation.mBattleAttribute.CurrentHP()};
  }
  return left;
}

void BattleManager::PassEnd() {
  if (!gBattleInfo.stage) return;
  int power = 0;
  for (const auto& group : GetSlefArmyData()->mAllSoldierMap)
    if (group->formation) power += group->soldierFormation.mBattleAttribute.CombatPower;
  EndBattle(gBattleInfo.stage->JumpGrade < power);
}

void BattleManager::ExitBattle() {
  if (!Instance) return;
  Instance->EndBattle(false, false);
  Instance->Clear();
}

// Most ways home begin with a question to the server. One that is refused leads to the own city, which needs none.
static void leadHomeIfRefused() {
  static Scope way;
  way.end();
  MessageDispatcher::AddListener(way, DispatcherName::SceneSwitchEvent, [](const Message&) { way.end(); });
  MessageDispatcher::AddListener(way, DispatcherName::ServerFailEvent, [](const Message&) {
    const auto& scene = MainManager::Scene();
    if (!scene.IsBattle() || BattleManager::Instance) way.end();
    else if (scene.IsCanLoad()) MainManager::City().EnterCityScene(CityManager::CityType::FIELD);
  });
}

void BattleManager::ReturnToCity() {
  if (!Instance || !Instance->mBattleEnd || !MainManager::Scene().IsBattle()) return;
  leadHomeIfRefused();
  MainManager::Goto().mPlayerGoBattleEvent = {};
  const bool teaching = Instance->mBattleType == BattleType::Teaching;
  Instance->Clear();
  if (teaching) SystemGuideManager::Instance().Guide_BattleOverBackBigMap();
  else if (!MainManager::Goto().DoBattleOverEvent()) MainManager::City().EnterCityScene(CityManager::CityType::FIELD);
}

void BattleManager::Clear() {
  engine().timeScale = 1;
  BattleRecord::isRecord = false;
  BattleRecord::clear();
  CacheTempManager::Instance().CheckClear();
  node().destroy();
  Instance = nullptr;
}

void BattleManager::onDestroy() {
  for (const auto& army : armies_)
    if (army)
      for (const auto& group : army->mAllSoldierMap)
        if (group->formation) group->formation->node().destroy();
}
