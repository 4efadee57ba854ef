#pragma once
// The present station of the Jingzhou levels: what earns its stars, what it takes and what it brings.
#include "ui/RewardStrip.h"
#include "ui/StarConditions.h"

class Page_ActivityChapt : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override { Init(); }

private:
  Tran Tran_Notice{this, "Tran_Notice"};
  Text Txt_Name{this, "Txt_Name"}, Txt_ConsumDes{this, "Txt_ConsumDes"}, Txt_tiliTip{this, "Txt_tiliTip"};
  Image Img_Icon{this, "Img_Icon"}, Img_Token{this, "Img_Token"};
  Control<StarConditions> Tran_conditionGrid{this, "Tran_conditionGrid"};
  Control<RewardStrip> Tran_Item{this, "Tran_Item"};
  Button Btn_Go{this, "Btn_Go"}, Btn_Close{this, "Btn_Close"};

  void Init();
  void LoadCostText(std::int32_t token);
  void OnGoBtnClick();
};
