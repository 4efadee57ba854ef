/*
 * Shows the season awards of the current period and claims them. A row takes one of two forms,
 * depending on the award's period: an exchange with costs and a limited number, or a milestone
 * that needs a score. Both forms send the same request with the award's id. The server's answer
 * opens the window with the received items and refills the rows, which read claims and score from
 * season::info() again.
 */
#include "features/activities/season/SeasonAwards.h"

#include <algorithm>

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/features.h"
#include "data/player_news.h"
#include "data/tables/events.h"
#include "handlers/Season.h"
#include "stores/season.h"
#include "ui/OpenUIManager.h"
#include "ui/claims.h"
#include "ui/item_looks.h"

// The id is read at the click, so the handlers stay correct when the scroll list fills this row
// with another award.
void SolSeasonAwardItem::OnLoadedUIObj() {
  for (const auto* button : {&Btn_Get, &Btn_Exchange})
    setOnClick([this] { GameMsgHandler::RequestSeasonActivityGetAward(id_); }, *button);
}

void SolSeasonAwardItem::InitData(const ConfigSeasonAward& award) {
  id_ = award.Id;
  const bool summer = award.SeasonPeriod == int(ESeasonPeriod::Summer);
  Tran_Summer.setActive(summer);
  Tran_Spring.setActive(!summer);
  // Leaves space for the price in summer, the only period in which awards have a price.
  Tran_AwardItemList->changeRect([summer](Rect& rect) { rect.anchoredPosition.x = summer ? 420 : 24; });
  Tran_AwardItemList.show(award.Award);
  if (summer) showExchange(award);
  else showMilestone(award);
}

void SolSeasonAwardItem::showExchange(const ConfigSeasonAward& award) {
  // An award that can be exchanged 5 times and was claimed 3 times has 2 left.
  const int left = award.ExchangeNum - season::info().InfoPlayer.DictSeasonAward.get(award.Id);
  // Every cost must be covered separately; having plenty of one item doesn't make up for another.
  const bool affordable = std::ranges::all_of(parseAwards(award.ExchangeCost), [](const CLS_AwardItem& cost) {
    return UserDataManagerClient::GetItemNumer(cost.ConfigId) >= cost.Count;
  });
  Txt_Title.show(LanguageManager::GetTextByKey("SeasonActivity_16") + amountOf(left, award.ExchangeNum, left < 1));
  Tran_CostItemList.showCosts(award.ExchangeCost);
  UIDataManager::SetButtonToGrey(*Btn_Exchange, ButtonType::yellow5, affordable && left > 0);
}

void SolSeasonAwardItem::showMilestone(const ConfigSeasonAward& award) {
  const auto score = season::scoreOf(ESeasonTopType(award.SeasonPeriod));
  // A milestone can be claimed once, so the mere presence of its id means claimed, while
  // showExchange() needs the number behind the id. The cast works because periods and ranking
  // types share their numbers.
  const auto state = claimState(season::info().InfoPlayer.DictSeasonAward.contains(award.Id), score, award.Score);
  Txt_Title.say("SeasonActivity_11", award.Score);
  Txt_Progress.show(LanguageManager::GetTextByKey("SeasonActivity_12") + "：" +
                    amountOf(score, award.Score, state == EGetState::不可领取));
  showClaimButton(Btn_Get, Txt_Get, state);
}

void SeasonAwards::OnLoadedUIObj() {
  listen([this](const G2C_Season_GetAward& answer) {
    MainManager::OpenUI().OpenGeneralAward(answer.ListAward);
    _awardScroll.refill();
  });
  // The player's data contains the number of claims for each award, and the items that the awards cost.
  listen<BelongingsChanged>([this] { _awardScroll.refill(); });
}

// The list is captured by value, because refill() fills rows long after this method has ended. A
// refill doesn't select awards again, so a new period needs a new call, which Page_SeasonActivity
// makes while the personal tab is open.
void SeasonAwards::LoadPersonalAwardDetail() {
  const auto awards =
      ConfigUtil::mConfigSeasonAwardData.rows([](const auto& row) { return row.SeasonPeriod == season::info().SeasonPeriod; });
  _awardScroll.show(int(awards.size()),
                    [awards](SolSeasonAwardItem& row, int index) { row.InitData(*awards[std::size_t(index)]); });
}
