/*
 * Keeps the rank races and the clan ranking in ScrambleManager. The list answer replaces the whole
 * set of races, and the answers for a task award or a purchase then change a single race in it.
 */
#include "handlers/AcitvityRank.h"

#include "net/Handlers.h"
#include "stores/ScrambleManager.h"
#include "ui/OpenUIManager.h"

namespace {

ScrambleManager& races() { return ScrambleManager::Instance(); }

void taskRewarded(const Received<G2C_AcitvityRank_TaskAwardGet>& answer) {
  MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
  // The race is looked up anew for each answer, and an unknown id changes nothing. The award
  // window has already opened by then.
  if (auto* race = races().m_ConfigActivityRank.find(answer.body.ConfigId)) race->TaskGet = true;
}

void bought(const Received<G2C_AcitvityRank_Buy>& answer) {
  MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
  // GoodsId 1 raises BuyCount1, and every other id raises BuyCount2.
  if (auto* race = races().m_ConfigActivityRank.find(answer.body.ConfigId))
    ++(answer.body.GoodsId == 1 ? race->BuyCount1 : race->BuyCount2);
}

const Handlers handlers{
    on<G2C_AcitvityRank_List>("Receive_G2C_AcitvityRank_List",
                              [](const auto& answer) { races().m_ConfigActivityRank = answer.body.DictAcitvity; })
        .reads()
        .noLock()
        .announce("UI_G2C_AcitvityRank_List"),
    on<G2C_AcitvityRank_TaskAwardGet>("Receive_G2C_AcitvityRank_TaskAwardGet", taskRewarded)
        .announce(" UI_G2C_AcitvityRank_TaskAwardGet"),
    on<G2C_AcitvityRank_Buy>("Receive_G2C_AcitvityRank_Buy", bought).announce("UI_G2C_AcitvityRank_Buy"),
    on<G2C_Guild_ListTop>("Receive_G2C_Guild_ListTop", [](const auto& answer) { races().ClanListTop = answer.body.ListTop; })
        .reads()
        .noLock()
        .announce("UI_G2C_Guild_ListTop"),
};

}  // namespace
