/*
 * Handles the server's answers about the kingdom contest. Answers that change shared state are
 * copied into the object behind MainManager::KingdomBattle(), which screens and later handlers
 * then read. The other entries of the table name just an event to announce. A match begins with
 * the answer G2C_King_Matching, and the push G2C_King_NotifyMatchingEnd announces its end.
 */
#include "handlers/King.h"

#include "data/server_clock.h"
#include "features/contests/KingdomBattleManager.h"
#include "net/Handlers.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

void keepTimetable(const Received<G2C_King_Info>& answer) {
  auto& contest = MainManager::KingdomBattle();
  const auto& times = answer.body.KingInfo.InfoTime;
  contest.Data = answer.body;
  // Reads the copy in Data, so the assignment above has to come first. Otherwise the open state
  // would follow from the previous timetable.
  contest.KingdomBattleIsOpen = contest.GetKingdomBattleStateByTime(contest.Data);
  // Tests the server's time, not the device's, against the span between the two end times.
  contest.restToSecondTime = contest.InTime(times.DtKingPvp1End, times.DtKingPvp2End, UIDataManager::ServerDateTime());
  contest.BoxList = answer.body.KingInfo.ListBoxGet;
}

void searchBegun(const Received<G2C_King_Matching>&) {
  MainManager::KingdomBattle().ClosePreBattle = true;
  MainManager::KingdomBattle().OpenBaseUI();
}

void chestOpened(const Received<G2C_King_BoxGet>& answer) {
  // Replaces the whole list instead of adding to it, so a repeated answer can't create duplicate
  // entries.
  MainManager::KingdomBattle().BoxList = answer.body.ListBoxGet;
  MainManager::OpenUI().OpenChestAward(answer.body.ListAward);
}

// std::ref makes the table refer to the Sender objects instead of copying them.
const Handlers handlers{
    on<G2C_King_Info>("ReceiveKingBattleTimeInfo", keepTimetable).reads(),
    on<G2C_King_InfoAcitvity>("ReceiveKingdomBattleInfo").reads().announce("UI_G2C_SpecialActivity_KingdomBattle"),
    on<G2C_King_TopScore>("ReceiveDetailedRankInfo").reads().announce("UI_G2C_KingdomBattle_TopScore"),
    on<G2C_King_BoxGet>("ReceiveGetAwardInfo", chestOpened)
        .lost(std::ref(GameMsgHandler::SendRequestKingBattleTimeInfo))
        .announce("UI_G2C_KingdomBattle_BoxGet"),
    on<G2C_King_MatchingJudge>("ReceiveJudgeQualificationInfo")
        .readsWithoutRefresh()
        .announce("UI_G2C_KingdomBattle_MatchingJudge"),
    acts<G2C_King_Matching>("ReceiveMatchInfo", searchBegun).lost(std::ref(GameMsgHandler::SendRequestCancleMatchInfo)),
    on<G2C_King_MatchingCancel>("ReceiveCancleMatchInfo")
        .recoveredBySender()
        .lost(std::ref(GameMsgHandler::SendRequestCancleMatchInfo))
        .announce(DispatcherName::UI_G2C_KingdomBattle_MatchingCancel),
    on<G2C_King_NotifyMatchingEnd>("ReceiveMatchEnd").push().announce(DispatcherName::UI_G2C_KingdomBattle_MatchingEnd),
};

}  // namespace

void GameMsgHandler::SendRequestDetailedRankInfo() {
  MainManager::UI().refreshUI("Page_KingdomBattleUI");
  send(C2G_King_TopScore{});
}
