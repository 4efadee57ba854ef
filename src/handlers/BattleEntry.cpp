/*
 * Takes the player from a line-up to a running battle. A confirmed line-up brings a battle code
 * and the generals, which are stored in WarriorData. The later answer that starts a battle
 * supplies the enemy, and `start` joins it with the stored line-up before BattleManager enters the
 * scene. The confirmation must therefore be handled before the start, or the battle would use the
 * previous code and generals.
 */
#include "handlers/BattleEntry.h"

#include "app/prompt.h"
#include "app/random.h"
#include "battle/control/BattleManager.h"
#include "data/UserDataManagerServer.h"
#include "data/server_clock.h"
#include "data/tables/wars.h"
#include "features/contests/KingdomBattleManager.h"
#include "net/Handlers.h"
#include "protocol/EProtocolResult.h"
#include "protocol/activity/FirstActivity.h"
#include "protocol/battle/Arena.h"
#include "protocol/battle/MansionBoss.h"
#include "protocol/economy/Item.h"
#include "protocol/world/Grab.h"
#include "stores/ActivityLevelData.h"
#include "stores/BattleSettlementData.h"
#include "stores/PreBattleData.h"
#include "stores/SnatchData.h"
#include "stores/StoryLevelData.h"
#include "stores/WarriorData.h"
#include "stores/clan_boss.h"

namespace {

using Battle::BattleType;
using LineUp = BattleInitData::LineUp;

// Shuffles the generals who don't start on the battlefield. The other generals keep their positions.
LineUp SetBattleWarrior(LineUp lineUp) {
  // Holds pointers into `lineUp`, so the swaps below exchange the generals while the positions,
  // which are the map's keys, stay as they are. The map must not grow or shrink until the shuffle
  // is done.
  std::vector<CLS_WarriorInfo*> reserves;
  for (auto& [position, general] : lineUp)
    if (position >= BattleInfo::gMainPosNum) reserves.push_back(&general);
  // Fisher-Yates shuffle: each reserve swaps with one at the same or a lower index. For i = 2 the
  // bounds are 0 and 3, which allows 0, 1 and 2. This relies on Random excluding its upper bound,
  // since index 3 could lie past the end. With fewer than two reserves the loop does nothing.
  for (std::size_t i = 1; i < reserves.size(); ++i) std::swap(*reserves[i], *reserves[std::size_t(Util::Random(0, int(i) + 1))]);
  return lineUp;
}

// Reads the line-up when the battle starts, not when the handler is created. Callers add what
// their kind of battle needs, such as enemy generals or a wall, before they pass the data on.
BattleInitData start(int id, int freeFocus = 0) {
  const auto& confirmed = WarriorData::Instance();
  return {
      .id = id, .BattleKey = confirmed.mBattleCode, .ListWarrior = confirmed.mDictBattleWarrior, .gFreeFocusCount = freeFocus};
}

// Returns a handler that enters a battle. The handler also sends a ping, so that the server knows that the battle has started.
// Without the ping, the server would refund the battle's cost at the next login.
template <class Answer>
Handler begins(std::string operation, std::function<void(const Received<Answer>&)> enter) {
  // The handler owns `enter`, because it runs long after `begins` has returned.
  const auto ping = [enter = std::move(enter)](const Received<Answer>& answer) {
    UIDataManager::SendPing();
    enter(answer);
  };
  return acts<Answer>(std::move(operation), ping);
}

// Returns a handler that enters a battle against the computer. `id` points to the answer's field that identifies the enemy.
template <class Answer, class Field>
Handler opens(std::string operation, BattleType type, Field Answer::* id) {
  // The pointer to the field lets one function serve answers whose id fields have different names,
  // such as StageId and ConfigId. These battles pass 1 as gFreeFocusCount, while the default in
  // `start` is 0.
  return begins<Answer>(std::move(operation),
                        [=](const auto& answer) { BattleManager::EnterBattleScene(type, start(answer.body.*id, 1)); });
}

void openArena(const Received<G2C_ArenaMatch_Battle>& answer) {
  auto data = start(answer.body.StageId);
  // The opponents are players' generals, so they come with the answer in addition to the stage.
  data.ListWarriorEnemy = answer.body.DictWarriorOther;
  BattleManager::EnterBattleScene(BattleType::Arena, std::move(data));
}

void openKeeper(const Received<G2C_King_Prelim>& answer) {
  // The answer names the keeper, but the battle needs the keeper's stage. An id that isn't in the
  // table starts no battle.
  if (const auto* keeper = ConfigUtil::mConfigKingCityKeeperData[answer.body.ConfigId])
    BattleManager::EnterBattleScene(BattleType::RoyalCityPVE, start(keeper->StageId, 1));
}

// Tells the player that his defence line-up for the arena is saved. Other line-ups need no message, because they are usually
// saved just before a battle.
void saved(const Received<G2C_Pve_ArmyChange>&) {
  // The type comes from the store, not from the request, so it must still be the type that was
  // saved.
  if (PreBattleData::Instance().mTeamType == ETeamType::竞技场防守) prompt("LangIns_0225_71");
}

// The next two handlers start battles of the Chang'an event. They also run if the server has refused the request, so they check
// the answer's result.
void openStronghold(const Received<G2C_Bank_WarZoneFight>& answer) {
  const auto& chosen = SnatchData::Instance();
  const auto* stronghold = chosen.CurClickConfigBankNew;
  if (answer.header.Result != EProtocolResult::成功 || !stronghold) return;
  auto data = start(stronghold->StageId);
  // The wall starts with the stronghold's current strength out of its total, so earlier damage
  // counts. With 300 of 1000 left, the pair is {300, 1000}.
  data.cityNPC = {.wallHp = {chosen.CurrentHP, stronghold->TotalHp}, .WallDef = stronghold->WallDefence};
  BattleManager::EnterBattleSceneNPC(BattleType::BankWar, std::move(data));
}

void openRobbers(const Received<G2C_Bank_RobberFight>& answer) {
  const auto* robbers = SnatchData::Instance().CurConfigBankActive;
  if (answer.header.Result != EProtocolResult::成功 || !robbers) return;
  auto data = start(robbers->StageId);
  // The robbers appear with the same generals as the player's own line-up.
  data.ListWarriorEnemy = data.ListWarrior;
  BattleManager::EnterBattleSceneNPC(BattleType::KillThePirates, std::move(data));
}

void openResourcePoint(const Received<G2C_Grab_Battle>& answer) {
  // This battle has no stage, so the id is 0 and the opponents come entirely from the answer.
  auto data = start(0);
  data.ListWarriorOther = answer.body.ListWarriorOther;
  BattleManager::EnterBattleScene(BattleType::Collect, std::move(data));
}

void confirmed(const Received<G2C_Pve_GoBattle>& answer) {
  auto& data = WarriorData::Instance();
  data.mBattleCode = answer.body.BattleCode;
  // Shuffles once and stores the result, so each later read of the line-up sees the same order of
  // reserves.
  data.mDictBattleWarrior = SetBattleWarrior(answer.body.DictWarrior);
  BattleSettlementData::ClearData();
}

void usedItem(const Received<G2C_Item_CombatUse>& answer) {
  UserDataManagerServer::SetUserBagData(answer.body.ListItem);
  // The bag is updated in any case, but the effect needs a battle that still exists when the
  // answer arrives.
  if (BattleManager::Instance) BattleManager::Instance->mEvents.OnUseing_SkillBaging(answer.body.CombatType);
}

const Handlers handlers{
    // --- the line-up
    on<G2C_Pve_ArmyInfo>("_receive_G2C_Pve_ArmyInfo").readsWithoutRefresh().announce("PreBattleData_Pve_ArmyInfo"),
    acts<G2C_Pve_ArmyChange>("_receive_G2C_Pve_ArmyChange", saved),
    acts<G2C_Pve_GoBattle>("_receive_G2C_Pve_GoBattle", confirmed).announce(DispatcherName::PreBattleData_Pve_GoBattle),
    on<G2C_Pve_SupplyInfo>("_receive_G2C_Supply_SupplyInfo").readsWithoutRefresh().announce("PreBattleData_SupplyInfo"),
    acts<G2C_Pve_Supply>("_receive_G2C_Supply_SupplyAuto").announce("PreBattleData_SupplyAuto"),

    // --- starting a battle
    opens("Recive_G2C_GameLevelStory_Battle", BattleType::StoryLevel, &G2C_Station_Battle::StageId),
    opens("ReceiveTowerBattle", BattleType::Tower, &G2C_Tower_Battle::Id),
    opens("Receive_G2C_Challenge_Battle", BattleType::BeatAreaPVE, &G2C_Challenge_Battle::ConfigId),
    opens("Receive_G2C_Barbarian_Battle", BattleType::DangerPVE, &G2C_Barbarian_Battle::ConfigId),
    opens("Receive_G2C_Unmatched_Battle", BattleType::UnMatchPVE, &G2C_Unmatched_Battle::ConfigId),
    opens("ReceiveJingZhouDispatchBattleMsg", BattleType::Dispatch, &G2C_FirstActivity_DispatchBattle::StageId)
        .announce("UI_G2C_JingZhou_Battle"),
    begins<G2C_ArenaMatch_Battle>("Receive_G2C_ArenaMatch_Battle", openArena),
    begins<G2C_MansionBoss_Battle>("ReceiveMansionBossToBattleMsg",
                                   [](const auto&) {
                                     // The answer doesn't supply the enemy here. The id comes from
                                     // the stored data of the clan boss, which must be loaded by
                                     // then.
                                     BattleManager::EnterBattleScene(BattleType::CityBoss,
                                                                     start(UIDataManager::mClanBossData().ConfigID));
                                   }),
    begins<G2C_King_Prelim>("ReceiveChallengeInfo", openKeeper),
    begins<G2C_Bank_WarZoneFight>("Receive_Bank_WarZoneFight", openStronghold),
    begins<G2C_Bank_RobberFight>("Receive_Bank_RobberFight", openRobbers),
    begins<G2C_Grab_Battle>("ReciveGrabBattle", openResourcePoint),

    // --- during the battle
    acts<G2C_Item_CombatUse>("Recive_G2C_Usesilkbag", usedItem),
};

}  // namespace

void GameMsgHandler::SendRequset_C2G_Pve_ArmyChange(ETeamType type, const OrderedMap<std::int32_t, std::int64_t>& dictWarrior) {
  // The answer's handler doesn't see this type. It looks at PreBattleData::mTeamType to decide
  // whether to show the message.
  send(C2G_Pve_ArmyChange{{.PveType = int(type), .DictWarrior = dictWarrior}});
}

void GameMsgHandler::SendRequset_C2G_Pve_GoBattle(ETeamType type) {
  // The enemy is whatever the player last selected in the store that belongs to the type. Both
  // 荆州急报 types share one store. Types without a case send 0, and so does 长安夺宝 when no stronghold
  // is selected.
  const auto enemyId = [type] {
    switch (type) {
      case ETeamType::剧情副本: return StoryLevelData::Instance().mCurrentStationId;
      case ETeamType::长安夺宝: {
        const auto* stronghold = SnatchData::Instance().CurClickConfigBankNew;
        return stronghold ? stronghold->Id : 0;
      }
      case ETeamType::荆州急报:
      case ETeamType::荆州急报高难: return ActivityLevelData::Instance().CurrentStationId;
      case ETeamType::王城争夺预赛: return KingdomBattleManager::Instance().ChooseBossId;
      default: return 0;
    }
  };
  send(C2G_Pve_GoBattle{.PveType = int(type), .BattleId = enemyId()});
}

void GameMsgHandler::Send_C2G_Usesilkbag(int id, int combatType) {
  // Uses one item per request. The handler `usedItem` reads CombatType from the answer to tell the
  // battle which effect to play.
  send(C2G_Item_CombatUse{.Id = id, .Count = 1, .CombatType = combatType});
}
