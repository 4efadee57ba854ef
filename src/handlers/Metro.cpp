/*
 * Handles the contest for county cities, from the request for a match to the entry into battle. A
 * found opponent goes to BattleServerManager, while pushed contest data goes into the shared map
 * store. The other answers are just announced to the screens.
 */
#include "handlers/Metro.h"

#include "battle/control/BattleServerManager.h"
#include "engine/log.h"
#include "features/contests/MetroManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "net/Handlers.h"
#include "stores/MapCities.h"

namespace {

void keepContest(const Received<G2C_Metro_NotifyRefreshInfo>& push) {
  logs::info("通知 大城池PVP综合信息");
  // Overwrites the previous contest data completely; nothing is merged.
  mapCities().mMetroPvpInfo = push.body.MetroPvpInfo;
}

void opponentFound(const Received<G2C_Metro_NotifyMatchingMetro>& push) {
  // The lambda is passed along as a callback and looks up MainManager::Metro() only when it runs,
  // so it captures nothing.
  BattleServerManager::Instance().EnterMatch(Battle::BattleType::TownToPVP, push.body.BattleInfo,
                                             [] { MainManager::Metro().EnterMetroScene(); });
}

// Both the matching request and its cancellation name SendMetro_MatchingCancel as their action for
// a lost answer. std::ref refers to that Sender without copying it.
const Handlers handlers{
    on<G2C_Metro_NotifyRefreshInfo>("Receive_Metro_NotifyRefreshInfo", keepContest).push(),
    on<G2C_Metro_Info>("ReceiveCountyAttackInfo").reads().announce("UI_G2C_SpecialActivity_CountyAttack"),
    on<G2C_Metro_TopScore>("Receive_Metro_Rank").reads().noLock().announce("UI_PVP_ReceiveMetro_RankDetail"),
    acts<G2C_Metro_Matching>("ReceiveMetro_Matching")
        .lost(std::ref(GameMsgHandler::SendMetro_MatchingCancel))
        .announce("UI_PVP_ReceiveMetro_Matching"),
    on<G2C_Metro_MatchingCancel>("ReceiveMetro_MatchingCancel")
        .recoveredBySender()
        .lost(std::ref(GameMsgHandler::SendMetro_MatchingCancel))
        .announce("UI_PVP_Receive_Metro_MatchingCancel"),
    on<G2C_Metro_NotifyMatchingEnd>("Receive_Metro_NotifyMatchingEnd").push().announce("UI_PVP_Receive_Metro_NotifyMatchingEnd"),
    on<G2C_Metro_NotifyMatchingMetro>("Receive_Metro_NotifyMatchingMetro", opponentFound)
        .push()
        .announce("UI_PVP_Receive_Metro_NotifyMatchingMetro"),
    on<G2C_Metro_NotifyMatchingNpc>("Receive_Metro_NotifyMatchingNPC").push().announce("UI_PVP_Receive_Metro_NotifymatchingNpc"),
};

}  // namespace

// Takes the city from the world map at the time of the call, so select the city before calling
// this.
void GameMsgHandler::SendMetro_Rankdetail() { send(C2G_Metro_TopScore{MainManager::WMap().CurClickid}); }
