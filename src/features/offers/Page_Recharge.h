#pragma once
// Screen that sells ingots for real money. It shows the packs of ingots when the app store has sent their prices.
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
