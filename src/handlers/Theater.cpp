/*
 * Handles the drill hall's answers and pushes, with DrillBattlePro as the shared store. Its
 * isAtking flag follows the search for an opponent: the matching answer sets it, and a
 * cancellation, an end without an opponent or a found opponent clears it. A found opponent also
 * starts the match through BattleServerManager.
 */
#include "handlers/Theater.h"

#include <algorithm>

#include "battle/control/BattleManager.h"
#include "battle/control/BattleServerManager.h"
#include "net/Handlers.h"
#include "stores/DrillBattlePro.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

DrillBattlePro& hall() { return DrillBattlePro::Instance(); }

void reports(const Received<G2C_Theater_Report>& answer) {
  // Copies the reports back to front, so the last one in the answer comes first in the hall.
  hall().ReportInfo.assign(answer.body.ListReport.rbegin(), answer.body.ListReport.rend());
}

void ranking(const Received<G2C_Theater_Top>& answer) {
  // ranks refers to the stored list, so sorting and numbering change it in place.
  auto& ranks = hall().DrillRankTop = answer.body.ListScore;
  // Highest score first; the stable sort keeps the server's order among equal scores, which still
  // get different ranks.
  std::ranges::stable_sort(ranks, std::greater(), &CLS_TheaterTopNode::Score);
  // Pages count from 0. If ranksPerPage were 20, page 2 would start from 40, and its first entry
  // would get rank 41.
  for (int rank = answer.body.Page * ranksPerPage; auto& entry : ranks) entry.Rank = ++rank;
}

void chestOpened(const Received<G2C_Theater_GetBox>& answer) {
  hall().DrillInfo.ListTheaterBoxGet = answer.body.ListTheaterBoxGet;
  MainManager::OpenUI().OpenChestAward(answer.body.ListAward);
}

// --- searching for an opponent

void cancelled(const Received<G2C_Theater_MatchingCancel>&) {
  hall().isAtking = false;
  // The server may have found an opponent just before the cancellation arrived. Leaves this match, unless a battle has begun.
  if (!BattleManager::Instance) BattleServerManager::Instance().Dispose();
}

void nobodyFound(const Received<G2C_Theater_NotifyMatchingEnd>&) {
  hall().isAtking = false;
  MainManager::UI().ShowPopUp("BattleActivity_tips16");
}

void found(const Received<G2C_Theater_NotifyMatchingPlayer>& push) {
  hall().isAtking = false;
  BattleServerManager::Instance().EnterMatch(Battle::BattleType::LadderPractice, push.body.BattleInfo);
}

// If the answer to the start of a search is lost, the server may already be searching, so lost()
// sends the cancellation; a lost cancellation is sent again in the same way.
const Handlers handlers{
    on<G2C_Theater_Info>("Recive_C2G_Theater_Info", [](const auto& answer) { hall().DrillInfo = answer.body.TheaterInfo; })
        .reads()
        .announce("UI_G2C_Theater_Info"),
    on<G2C_Theater_Report>("Recive_C2G_Theater_Report", reports).reads().announce("UI_G2C_Theater_Report"),
    on<G2C_Theater_Top>("Recive_C2G_Theater_Top", ranking).reads().announce("UI_G2C_Theater_Top"),
    on<G2C_Theater_GetBox>("Receive_G2C_Theater_GetBox", chestOpened).announce("UI_G2C_Theater_GetBox"),

    acts<G2C_Theater_Matching>("Recive_C2C_Theater_Matching", [](const auto&) { hall().isAtking = true; })
        .lost(std::ref(GameMsgHandler::Send_C2G_Theater_MatchingCancel))
        .noLock()
        .announce(DispatcherName::UI_G2C_Theater_Matching),
    on<G2C_Theater_MatchingCancel>("Receive_G2C_Theater_MatchingCancel", cancelled)
        .recoveredBySender()
        .lost(std::ref(GameMsgHandler::Send_C2G_Theater_MatchingCancel))
        .noLock()
        .announce(DispatcherName::UI_G2C_Theater_MatchingCancel),
    on<G2C_Theater_NotifyMatchingEnd>("Receive_G2C_Theater_NotifyMatchingEnd", nobodyFound)
        .push()
        .announce(DispatcherName::UI_G2C_Theater_NotifyMatchingEnd),
    on<G2C_Theater_NotifyMatchingPlayer>("Receive_G2C_Theater_NotifyMatchingMetro", found)
        .push()
        .announce("G2C_Theater_NotifyMatchingMetro"),
};

}  // namespace
