/*
 * Handles the answers about the tower, challenges, barbarians and matchless generals. Progress in
 * the challenges and against the barbarians is kept in AutumnManager, where an info answer
 * replaces the earlier state. The tower's answer goes straight to its page, and those for the
 * matchless generals are only announced.
 */
#include "handlers/Challenge.h"

#include <algorithm>

#include "app/prompt.h"
#include "features/challenges/AutumnManager.h"
#include "net/Handlers.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

// Generic because the answers to an info request and to a purchase carry the same Info. A purchase
// therefore replaces the list of beaten challenges and both counters, not just the attempts
// bought.
constexpr auto keepChallenges = [](const auto& answer) {
  auto& state = AutumnManager::Instance();
  state.BeatDoneList = answer.body.Info.ListDone;
  state.CountFight = answer.body.Info.DictCountFight;
  state.DictCountBuy = answer.body.Info.DictCountBuy;
};

void attemptsBought(const Received<G2C_Challenge_CountBuy>& answer) {
  keepChallenges(answer);
  prompt("Challenge_34");
}

void keepBarbarians(const Received<G2C_Barbarian_Info>& answer) {
  auto& state = AutumnManager::Instance();
  state.DangerProgress = answer.body.Info.DictProgress;
  state.DangerBarian = answer.body.Info.ListBarbarian;
  state.BarbarianBox = answer.body.Info.ListBarbarianBox;
}

void boxOpened(const Received<G2C_Barbarian_GetBox>& answer) {
  MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
  auto& opened = AutumnManager::Instance().BarbarianBox;
  // The answer names one box, so it is added to the list instead of replacing it. The check
  // prevents duplicates: with {1, 2} stored, ConfigId 2 changes nothing and 3 gives {1, 2, 3}.
  if (std::ranges::count(opened, answer.body.ConfigId) == 0) opened.push_back(answer.body.ConfigId);
}

const Handlers handlers{
    on<G2C_Tower_Info>("ReceiveTowerInfo",
                       [](const auto& answer) { MainManager::UI().refreshUI("Page_ActivityTower", answer.body); })
        .reads(),

    on<G2C_Challenge_Info>("Receive_G2C_Challenge_Info", keepChallenges).reads().announce("UI_Challenge_Info"),
    acts<G2C_Challenge_CountBuy>("Receive_G2C_Challenge_CountBuy", attemptsBought).announce("UI_Challenge_CountBuy"),

    on<G2C_Barbarian_Info>("Receive_G2C_Barbarian_Info", keepBarbarians).reads().announce("UI_G2C_Barbarian_Info"),
    on<G2C_Barbarian_GetBox>("Receive_G2C_Barbarian_GetBox", boxOpened).announce(DispatcherName::UI_G2C_Barbarian_GetBox),

    on<G2C_Unmatched_Info>("Receive_G2C_Unmatched_Info").reads().announce("UI_Matchless_Info"),
    on<G2C_Unmatched_ShopInfo>("Receive_G2C_Unmatched_ShopInfo").reads().announce("UI_MatchlessShop_Info"),
    on<G2C_Unmatched_ShopBuy>("Receive_G2C_Unmatched_ShopBuy").announce("UI_MatchlessShop_Buy"),
};

}  // namespace
