/*
 * Requests and receives the state of the clan boss. Each request carries the player's own clan,
 * and the boss's data goes into the shared store behind UIDataManager::mClanBossData(). Opening
 * the challenge leads to a new request for that data, so the store is updated by the answer to the
 * second request.
 */
#include "handlers/MansionBoss.h"

#include "battle/control/BattleManager.h"
#include "data/lord.h"
#include "net/Handlers.h"
#include "net/send.h"
#include "stores/clan_boss.h"

using namespace GameMsgHandler;

namespace {

// Reads the clan at the moment of sending, so a change of clan affects the next request.
std::int64_t ownClan() { return lord().GuildUid; }

// If the player is fighting the clan boss, ends his battle, because another member has defeated the boss.
void bossDefeated(const Received<G2C_MansionBoss_TakeBalance>&) {
  // Instance may be empty when the push arrives outside a battle. Battles of other types continue.
  const auto& battle = BattleManager::Instance;
  if (battle && battle->GetBattleType() == Battle::BattleType::CityBoss) battle->EndBattle(true);
}

const Handlers handlers{
    on<G2C_MansionBoss_Info>("ReceiveBossInfo", [](const auto& answer) { UIDataManager::mClanBossData() = answer.body; })
        .reads()
        .announce("UI_ReceiveMagistrateBossInfo"),
    acts<G2C_MansionBoss_Open>("ReceiveStartChallenge", [](const auto&) { SendRequestBossInfo(); }),
    on<G2C_MansionBoss_Top>("ReceiveAwardTopMsg").reads().announce("UI_ReceiveMagistrateBossTop"),
    on<G2C_MansionBoss_TakeBalance>("ReceiveMansionBossTakeBalanceMsg", bossDefeated).push(),
};

}  // namespace

void GameMsgHandler::SendRequestBossInfo() { send(C2G_MansionBoss_Info{ownClan()}); }

void GameMsgHandler::SendStartChallenge() { send(C2G_MansionBoss_Open{ownClan()}); }

void GameMsgHandler::SendRequseBossTop() { send(C2G_MansionBoss_Top{ownClan()}); }

void GameMsgHandler::SendMansionBossToBattle() { send(C2G_MansionBoss_Battle{ownClan()}); }
