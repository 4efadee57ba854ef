/*
 * Keeps the season in the player's data up to date from a full answer and from a shorter push, and
 * notifies observers through LordChanged. Rankings and awards are announced to the screens without
 * being stored here.
 */
#include "handlers/Season.h"

#include "app/MessageDispatcher.h"
#include "data/UserDataManager.h"
#include "data/player_news.h"
#include "net/Handlers.h"

namespace {

void seasonReceived(const Received<G2C_Season_Info>& answer) {
  if (auto& misc = UserDataManager::Instance().UserInfoMisc) misc->InfoSeason = answer.body.Info;
  notifyChanged<LordChanged>();
}

// Updates the season. Keeps the player's scores and awards, because this message doesn't contain them.
void seasonChanged(const Received<G2C_Season_InfoNotify>& push) {
  auto& misc = UserDataManager::Instance().UserInfoMisc;
  // Without the player's data there are no scores to carry over, so the push is dropped without
  // any notification.
  if (!misc) return;
  const auto& news = push.body.InfoNotify;
  // The new value is built before the assignment, so `InfoPlayer` is still the old one when it's
  // read here.
  misc->InfoSeason = {news.SeasonNum, news.SeasonPeriod, news.SeasonDay, news.InfoTime, misc->InfoSeason.InfoPlayer};
  notifyChanged<LordChanged>();
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Season_Notify, push.body);
}

const Handlers handlers{
    on<G2C_Season_Info>("ReceiveSeasonActivityInfo", seasonReceived).reads().announce("UI_G2C_Season_Info"),
    on<G2C_Season_InfoNotify>("ReceiveSeasonActivityNotify", seasonChanged).push(),
    on<G2C_Season_Top>("ReceiveSeasonActivityRankInfo").reads().announce("UI_G2C_Season_Rank"),
    on<G2C_Season_GetAward>("ReceiveSeasonActivityGetAward").announce("UI_G2C_Season_Award"),
};

}  // namespace
