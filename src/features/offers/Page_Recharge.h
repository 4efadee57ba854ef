#pragma once
// Sells ingots for real money. The packs are hidden until the app store has sent its prices.
#include "features/offers/Com_RechargeInfo.h"
#include "layouts/Page_Recharge.h"

class Page_Recharge : public layout::Page_Recharge<> {
private:
  std::vector<Ref<Com_RechargeInfo>> mRechargeInfo;

  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;
  void OnShowPayfor();
  void showBalances();
};
