/*
 * Keeps the treasure hunt's state in ThuntData and names the events for each message. The answer
 * G2C_Thunt_Info replaces the time and the whole dictionary of treasures, while the two pushes
 * change just the time or the owner of one treasure. The other answers store nothing here.
 */
#include "handlers/Thunt.h"

#include "net/Handlers.h"
#include "stores/ThuntData.h"

namespace {

void huntReceived(const Received<G2C_Thunt_Info>& answer) {
  ThuntData::Instance().mThuntInfoTime = answer.body.InfoTime;
  ThuntData::Instance().mDictTreasure = answer.body.DictTreasure;
}

// Copies only SeizeCountryId into the known treasure. If the dictionary has no treasure with this
// uid, the news is dropped and no entry is added.
void changedHands(const Received<G2C_Thunt_TreasureNotify>& push) {
  const auto& news = push.body.InfoTreasure;
  if (auto* treasure = ThuntData::Instance().mDictTreasure.find(news.TreasureUid)) treasure->SeizeCountryId = news.SeizeCountryId;
}

const Handlers handlers{
    on<G2C_Thunt_Info>("Receive_Thunt_Info", huntReceived).reads().announce("TreasureHunt_Thunt_Info"),
    on<G2C_Thunt_InfoNotify>("Receive_Thunt_InfoNotify",
                             [](const auto& push) { ThuntData::Instance().mThuntInfoTime = push.body.InfoTime; })
        .push()
        .announce("TreasureHunt_Thunt_InfoNotify")
        .announce("TreasureHunt_Thunt_InfoNotify_InCityUI")
        .announce(DispatcherName::Exile_Thunt_InfoNotify),
    on<G2C_Thunt_TreasureNotify>("Receive_Thunt_TreasureNotify", changedHands)
        .push()
        .signal(DispatcherName::Exile_Thunt_RefreshThuntInfo),
    acts<G2C_Thunt_March>("Receive_Thunt_March"),
    on<G2C_Thunt_Treasure>("Receive_Thunt_Treasure").reads().announce("TreasureHunt_Thunt_Treasure"),
    on<G2C_Thunt_ListSeize>("Receive_Thunt_ListSeize").reads().announce("TreasureHunt_ListSeize"),
    on<G2C_Thunt_ThuntTop>("Receive_Thunt_ThuntTop").reads().announce("TreasureHunt_Rank"),
};

}  // namespace
