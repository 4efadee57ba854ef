#pragma once
// A pack of ingots: what it costs, and what comes with it. The first time that is more ingots, later a chest for the clan.
#include "ui/UIBase.h"

struct ConfigRecharge;
struct ConfigRechargeBox;

class Com_RechargeInfo : public UIBase {
public:
  void Init(const ConfigRecharge& data, bool boughtBefore, const ConfigRechargeBox* boxinfo);

private:
  Text Txt_Need{this, "Tran_Headh/Txt_Need"};
  Tran Img_HeadIcon{this, "Img_HeadIcon"}, Tran_Snacke{this, "Tran_Snacke"}, Tran_Clanbox{this, "Tran_Clanbox"};
  Image Img_NeedMoney{this, "Img_NeedMoney"};
  Text Txt_Count{this, "Tran_Snacke/Txt_Count"}, Txt_Clanboxtxt{this, "Tran_Clanbox/Txt_Clanboxtxt"};
  Button Btn_ToBuy{this, "Btn_ToBuy"};
  Text Txt_ToBuy{this, "Btn_ToBuy/Txt_ToBuy"};
  std::int32_t id_ = 0;

  void OnLoadedUIObj() override;
  void PayforPerson();
};
