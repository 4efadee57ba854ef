#pragma once
// Ingots for real money. The packs show once the store has named its prices.
#include "features/offers/Com_RechargeInfo.h"

class Page_Recharge : public UIBase {
private:
  Tran Tran_ErjiDing{this, "Bg/Tran_ErjiDing"};
  Button Btn_Close{this, "Bg/Btn_Close"};
  Text Txt_DesTxt{this, "Bg/Tran_PersonHave/Txt_DesTxt"}, Txt_jinbiText{this, "Bg/Tran_PersonHave/Txt_jinbiText"};
  Tran Tran_Info{this, "Bg/Scrr_packs/Viewport/Tran_Info"};
  Text Txt_waiting{this, "Bg/Txt_waiting"};

  std::vector<Ref<Com_RechargeInfo>> mRechargeInfo;

  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;
  void OnShowPayfor();
  void showBalances();
};
