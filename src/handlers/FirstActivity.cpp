/*
 * Handles the answers of the Jingzhou event. Each handler passes its part of the answer to
 * JingZhouMgr, which holds the event's state. Answers that concern the levels then refresh the two
 * level screens, so the state must be updated before refreshLevels runs.
 */
#include "handlers/FirstActivity.h"

#include "net/Handlers.h"
#include "stores/JingZhouMgr.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

JingZhouMgr& event() { return JingZhouMgr::Instance(); }

// Refreshes both screens, whichever of them caused the change.
void refreshLevels() {
  for (const char* screen : {"Page_ActivityLevel", "Page_ActivityChapt"}) MainManager::UI().refreshUI(screen);
}

void jingZhouReceived(const Received<G2C_FirstActivity_Info>& answer) {
  event().UpdateJingZhouInfo(answer.body);
  refreshLevels();
}

// Generic, so that both the chest answer and the bought attempts can use it; it needs only a
// DispatchInfo in the answer.
constexpr auto keepLevels = [](const auto& answer) {
  event().UpdateDispatchInfo(answer.body.DispatchInfo);
  refreshLevels();
};

// Shows the awards first, then stores the new level state through keepLevels.
void allPassed(const Received<G2C_FirstActivity_DispatchAward>& answer) {
  MainManager::OpenUI().OpenChestAward(answer.body.ListAward);
  keepLevels(answer);
}

// The first-pass answer replaces only WuShengInfo, and buying tokens stores nothing here but still
// refreshes the level screens.
const Handlers handlers{
    on<G2C_FirstActivity_Info>("ReceiveJingZhouMsg", jingZhouReceived).reads().announce("UI_G2C_JingZhou_TotalInfo"),
    on<G2C_FirstActivity_SignDaily>("ReceiveJingZhouDailySignAwardMsg",
                                    [](const auto& answer) { event().UpdateSignAwardInfo(answer.body); })
        .announce("UI_G2C_JingZhou_Sign_Sign"),
    on<G2C_FirstActivity_SignAward>("ReceiveJingZhouDailySignGetBoxAwardMsg",
                                    [](const auto& answer) { event().UpdateBoxAwardInfo(answer.body); })
        .announce("UI_G2C_JingZhou_Sign_AwardBox"),
    on<G2C_FirstActivity_DispatchFirstAward>(
        "ReceiveJingZhouFirstPassMsg", [](const auto& answer) { event().JingZhouInfo.WuShengInfo = answer.body.WuShengInfo; })
        .announce("UI_G2C_JingZhou_Battle_FirstPass"),
    on<G2C_FirstActivity_Buy>("ReceiveJingZhouStoreBuyMsg",
                              [](const auto& answer) {
                                // The purchased Id is taken from the request that is being
                                // answered. Without such a request the shop's state stays
                                // unchanged.
                                if (const auto bought = currentRequest<C2G_FirstActivity_Buy>())
                                  event().UpdateStoreInfo(answer.body, bought->Id);
                              })
        .announce("UI_G2C_JingZhou_Store_Buy"),

    on<G2C_FirstActivity_DispatchAward>("ReceiveActivityLevelRewardMsg", allPassed).announce("UI_G2C_JingZhou_Section_Box"),
    acts<G2C_FirstActivity_DispatchBuyTimes>("ReceiveBuyChallengeTimesMsg", keepLevels)
        .announce("UI_G2C_JingZhou_Section_ChallengeTimes"),
    on<G2C_FirstActivity_DispatchBuyItem>("ReceiveBuyJingZhouTokenMsg", [](const auto&) { refreshLevels(); })
        .announce("UI_G2C_JingZhou_Section_JingZhouToken"),
};

}  // namespace
