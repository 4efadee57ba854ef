/*
 * Connects the client to a fight server and passes the messages of a battle between two players to
 * the objects that run it. BattleServerManager holds the connection and both players, and
 * BattleManager exists only at times, so handlers that need it check first. Changes to a general
 * travel through the same connection in both directions.
 */
#include "handlers/Battle.h"

#include "battle/control/BattleManager.h"
#include "battle/control/BattleServerManager.h"
#include "features/contests/KingdomBattleManager.h"
#include "net/Handlers.h"
#include "protocol/world/King.h"
#include "stores/BattleSettlementData.h"

namespace {

BattleServerManager& server() { return BattleServerManager::Instance(); }

void opponentFound(const Received<G2C_King_NotifyMatchingKing>& answer) {
  MainManager::KingdomBattle().ClosePreBattle = false;  // if the contest's screen opens only now, it must not show the search
  // The pushed message already contains the battle's info, so the match is entered without another
  // request.
  server().EnterMatch(Battle::BattleType::RoyalCityPVP, answer.body.BattleInfo);
}

const Handlers handlers{
    on<G2C_Battle_GetFightServer>("Recive_G2C_Battle_GetFightServer",
                                  [](const auto& answer) {
                                    // The address comes from the answer, so it can differ from
                                    // battle to battle.
                                    server().Connect(answer.body.FightServerInfo.ServerIp,
                                                     answer.body.FightServerInfo.ServerPort);
                                  })
        .recoveredBySender()
        .push(),
    on<G2C_Battle_FightReady>("Recive_G2C_Battle_FightReady").recoveredBySender().push(),
    on<G2C_Battle_NotifyFightReady>("Recive_G2C_Battle_NotifyFightReady",
                                    [](const auto& answer) { server().SetFightConnectReady(answer.body.PlayerId); })
        .push(),
    on<G2F_Battle_Calling>("Recive_G2F_Battle_Calling").push().refused([] { server().OnCallRefused(); }),
    on<G2C_Battle_Ready>("ReciveG2C_BattleReady", [](const auto&) { BattleSettlementData::ClearData(); }).recoveredBySender(),
    on<G2C_Battle_NotifyReady>("Recive_G2C_PlayerReady",
                               [](const auto& answer) {
                                 // The message can arrive when no battle is loaded. It is then
                                 // dropped.
                                 if (BattleManager::Instance)
                                   BattleManager::Instance->SyncCtr.OnReadyNotify(answer.body.IsReadyAll);
                               })
        .push(),
    on<G2C_Battle_ForwardData>("Recive_G2C_PlayerStateChange",
                               [](const auto& answer) {
                                 // The names are bound by position, so their order must match the
                                 // order of the fields in the message.
                                 const auto& [player, general, data] = answer.body;
                                 if (BattleManager::Instance)
                                   BattleManager::Instance->SyncCtr.ReciveChangePlayerData(player, general, data);
                               })
        .recoveredBySender()
        .push(),
    on<G2C_King_NotifyMatchingKing>("ReceiveMatchSucces", opponentFound).push(),
};

}  // namespace

// Goes through the fight server's connection instead of the usual `send`. If the call is refused,
// the handler above runs OnCallRefused.
void GameMsgHandler::Send_C2F_Battle_Calling(std::int64_t puid) { server().send(C2F_Battle_Calling{puid}); }

void GameMsgHandler::Send_C2G_PlayerStateChange(std::int64_t warriorUid, const CLS_ForwardData& data) {
  // Both ids are sent, attacker first, whichever side this player is on. The players must
  // therefore be known before the first change is sent.
  const auto& players = server().players();
  server().send(C2G_Battle_ForwardData{players.BattlePlayerAtt.Puid, players.BattlePlayerDef.Puid, warriorUid, data});
}
