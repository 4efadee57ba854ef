#include "handlers/BattleResult.h"

#include "battle/control/BattleManager.h"
#include "battle/control/BattleServerManager.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "engine/engine.h"
#include "features/contests/KingdomBattleManager.h"
#include "handlers/Grab.h"
#include "net/Handlers.h"
#include "protocol/battle/Pve.h"
#include "protocol/battle/Station.h"
#include "protocol/core/awards.h"
#include "stores/BattleSettlementData.h"
#include "stores/JingZhouMgr.h"
#include "stores/StoryLevelData.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

using Awards = std::vector<CLS_AwardItem>;

// Shows only the awards if no battle is open, because the player had to log in again after the battle.
void show(Awards awards) {
  if (!BattleManager::Instance) return MainManager::OpenUI().OpenGeneralAward(std::move(awards));
  BattleSettlementData::mListAward = std::move(awards);
  MainManager::UI().open("Page_BattleSettlement");
}

// Shows the result of a battle against the computer, with the awards from the server's answer.
const auto settled = [](const auto& answer) { show(answer.body.ListAward); };

// Shows the result of a battle in a siege or contest, or for a resource point. Shows `awards` only after a victory.
void showWar(bool victory, const Awards& awards = {}) {
  if (const auto& battle = BattleManager::Instance) battle->settle(victory);
  show(victory ? UIDataManager::CheckSeasonScore(awards) : Awards{});
}

// Shows the result that this client has reported. If no battle is open, shows all awards from the server's answer.
const auto settledWar = [](const auto& answer) {
  const auto& battle = BattleManager::Instance;
  showWar(!battle || battle->mVictory, answer.body.ListAward);
};

// Shows the result of an attack on a city's wall. If the attack has conquered the city, the answer can contain further awards.
void settledAtWall(Received<G2C_Strategy_AttackWallBalance> answer) {
  addAwards(answer.body.ListAward, answer.body.ListAwardFirst);
  settledWar(answer);
}

// Shows the result of a battle between players. The server decides who has won.
template <class Report>
const auto settledBetweenPlayers = [](const auto& answer) {
  const auto& battle = BattleManager::Instance;
  // Ignores the opponent's report if the player has already left the match.
  if (battle ? !battle->gPvxCtr->rules.betweenPlayers : !currentRequest<Report>()) return;
  if (auto& match = BattleServerManager::Instance(); match.awaitsField()) return match.OnMatchOver();
  const auto settle = [answer] {
    const auto own = UserDataManagerClient::GetPuid();
    if constexpr (requires { answer.body.DictScoreModify; }) BattleSettlementData::Score = answer.body.DictScoreModify.get(own);
    if constexpr (requires { answer.body.ListAward; }) showWar(answer.body.DictBattleResult.get(own), answer.body.ListAward);
    else showWar(answer.body.DictBattleResult.get(own));
  };
  // If this client was interrupted, it still has to receive the last actions of the fight from the fight server.
  constexpr double secondsToCatchUp = 0.5;
  if (battle && battle->IsBattleIng()) engine().scheduler.after(battle->scope(), secondsToCatchUp, settle);
  else settle();
};

const auto settledByKeeper = [](const auto& answer) {
  BattleSettlementData::Score = answer.body.DictScoreModify.get(UserDataManagerClient::GetPuid());
  showWar(answer.body.BattleResult, answer.body.ListAward);
};

// Called when the server has refused the result of a battle, or never answered it. Leaves the battle, unless
// Page_BattleSettlement is open.
void leave() {
  constexpr double secondsToRead = 2;
  engine().scheduler.after(secondsToRead, [] {
    if (!MainManager::UI().GetTargetUI("Page_BattleSettlement", false)) BattleManager::ReturnToCity();
  });
}

// Called when the server hasn't answered the result of a battle, not even a repeated one. The result is sent again when
// the player logs in after a logout or restart, unless the client reports another battle first.
void goHome() {
  // The player returns to the city while he reads the message, so it must stay open when the scene changes.
  MainManager::UI().ShowPopUp({.Text = "Battle_ResultKept"}, EUIOderType::NetUI, EUIDestroyType::Destroy_Dont);
  MainManager::Goto().ClearEvent();
  leave();
}

template <class Answer>
Handler result(std::string operation, std::function<void(const Received<Answer>&)> handle) {
  return on<Answer>(std::move(operation), std::move(handle)).endsBattle().refused(leave).lost(goHome);
}

const Handlers handlers{
    result<G2C_Station_Balance>("Recive_G2C_GameLevelStory_Balance", settled),
    result<G2C_Tower_BattleEnd>("ReceiveTowerBattleEnd", settled),
    result<G2C_Challenge_BattleEnd>("Receive_G2C_Challenge_BattleEnd", settled),
    result<G2C_Barbarian_BattleEnd>("Receive_G2C_Barbarian_BattleEnd", settled),
    result<G2C_Unmatched_BattleEnd>("Receive_G2C_Unmatched_BattleEnd", settled),
    result<G2C_MansionBoss_Balance>("ReceiveMansionBossBalanceMsg", settled),
    result<G2C_Bank_WarZoneBalance>("Receive_Bank_WarZoneBalance", settled).announce("UI_G2C_Bank_WarZoneBalance"),
    result<G2C_Bank_RobberBalance>("Receive_Bank_RobberBalance", settled),
    result<G2C_ArenaMatch_Balance>("Receive_G2C_ArenaMatch_Balance",
                                   [](const auto& answer) {
                                     show(answer.body.AwardItem);
                                     MainManager::UI().refreshUI("Page_BattleSettlement", answer.body);
                                   }),
    result<G2C_FirstActivity_DispatchBalance>("Receive_DispatchBalance",
                                              [](const auto& answer) {
                                                if (const auto& battle = BattleManager::Instance)
                                                  battle->mVictory = answer.body.bWin;
                                                show(answer.body.ListAward);
                                                JingZhouMgr::Instance().UpdateDispatchInfo(answer.body.DispatchInfo);
                                              }),

    // --- wars
    result<G2C_Strategy_AttackNpcBalance>("ReciveNPCEndbattle", settledWar),
    result<G2C_Strategy_AttackWallBalance>("ReciveCityWallEndbattle", settledAtWall),
    result<G2C_Strategy_AttackPlayerBalance>("RecivePlayerEndbattle", settledBetweenPlayers<C2G_Strategy_AttackPlayerBalance>),
    result<G2C_Metro_AttackPlayerBalance>("ReceiveMetro_AttackPlayerBalance",
                                          settledBetweenPlayers<C2G_Metro_AttackPlayerBalance>),
    result<G2C_Metro_AttackNpcBalance>("ReceiveMetro_AttackNPCBalance", settledByKeeper),
    result<G2C_Theater_AttackPlayerBalance>("Receive_LadderBalance", settledBetweenPlayers<C2G_Theater_AttackPlayerBalance>),
    result<G2C_King_PrelimEnd>("ReceiveChallengeAwardInfo",
                               [](const auto& answer) {
                                 KingdomBattleManager::Instance().IsKingdomBattleSettlemen = true;
                                 settledByKeeper(answer);
                               }),
    result<G2C_King_MatchingBalance>("ReceiveMatchingBalanceInfo",
                                     [](const auto& answer) {
                                       KingdomBattleManager::Instance().IsKingdomBattleSettlemen = true;
                                       settledBetweenPlayers<C2G_King_MatchingBalance>(answer);
                                     }),
    result<G2C_Grab_Fight>("ReciveGrabFight",
                           [](const auto& answer) {
                             if (answer.body.bSuccess) GameMsgHandler::GetMyCollect();
                             else if (BattleManager::Instance && BattleManager::Instance->mVictory)
                               BattleSettlementData::Why = "Collect_OtherFaster";
                             showWar(answer.body.bSuccess);
                           }),

    on<G2C_Pve_BattleBalance>("ReciveG2C_Pve_BattleBalance",
                              [](const auto& answer) {
                                BattleSettlementData::mListWarrior.clear();
                                for (const auto& [position, general] : answer.body.DictWarrior)
                                  BattleSettlementData::mListWarrior.push_back(general);
                              })
        .push(),
};

}  // namespace

void GameMsgHandler::Send_C2G_GameLevelStory_Balance(std::int64_t BattleKey, int State, float RemainTime, int DeathNum) {
  send(C2G_Station_Balance{.BattleKey = BattleKey,
                           .StationState = StoryLevelData::Instance().GetStarFlag(State == 1, RemainTime, DeathNum),
                           .State = State});
}
