/*
 * Fills the shop in two stages: the balances appear at once, and the packs when LoadProducts()
 * calls back. From then on each LordChanged runs OnShowPayfor() again, which refreshes the widgets
 * kept in mRechargeInfo.
 */
#include "features/offers/Page_Recharge.h"

#include <algorithm>

#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/tables/clans.h"
#include "data/tables/offers.h"
#include "features/offers/offer_widgets.h"
#include "sdk/SDKManager.h"
#include "ui/UIManager.h"

static const Screen<Page_Recharge> screen{EUIOderType::SupUI};

void Page_Recharge::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_ErjiDing, "charge_title");
  setOnClick(closer(), Btn_Close);
  showBalances();
  auto& store = SDKManager::Instance();
  // Drops the products of an earlier load before the new request starts.
  store.mPurchaseProductData.clear();
  // The store can answer after the page has gone, so the callback tests its Ref before it uses the
  // page.
  store.LoadProducts([page = Ref(this)] {
    if (page) page->OnShowPayfor();
  });
  // While no pack has been built, only the balances are redrawn. Otherwise a change of the lord
  // could show the packs before the store has answered.
  listen<LordChanged>([this] { mRechargeInfo.empty() ? showBalances() : OnShowPayfor(); });
}

void Page_Recharge::onRefresh(const Payload&) {
  const auto gems = UIDataManager::GetFormatNum_decimals1(float(UserDataManagerClient::GetUserGem()));
  Txt_DesTxt.say("charge_OwnSuger", "  <color=#FEFEFEFF>" + gems + "</color>");
}

void Page_Recharge::showBalances() {
  Txt_DesTxt.show(UserDataManagerClient::GetUserGem());
  Txt_jinbiText.show(UserDataManagerClient::GetUserGold());
}

void Page_Recharge::OnShowPayfor() {
  auto packs = ConfigUtil::mConfigRechargeData.rows(
      [](const auto& pack) { return ERechargeType(pack.RechargeType) == ERechargeType::充值获得元宝; });
  std::ranges::stable_sort(packs, {}, &ConfigRecharge::RmbCost);
  auto boxes = ConfigUtil::mConfigRechargeBoxData.rows();
  boxes.resize(packs.size());  // clan chests, in the order of the packs' prices; null for packs without a chest
  for (std::size_t i = 0; i < packs.size(); ++i) {
    // Creates only the widgets that don't exist yet, so a repeated call fills the same ones again.
    if (i == mRechargeInfo.size()) mRechargeInfo.push_back(MainManager::UI().createUI<Com_RechargeInfo>(*this, *Tran_Info));
    mRechargeInfo[i]->Init(*packs[i], std::ranges::count(lordMisc().ListFirstDoubleAward, packs[i]->Id) > 0, boxes[i]);
  }
  Txt_waiting.setActive(false);
  showBalances();
}
