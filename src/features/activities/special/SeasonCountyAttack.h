#pragma once
// The season's contest for cities: what the player's clan holds, and what its tokens are exchanged for, each thing once.
#include "ui/AwardIcons.h"
#include "ui/Countdown.h"
#include "ui/Rows.h"

struct ConfigSeasonAttackCity;
struct G2C_SeasonCity_Info;

class SolExchangeAward : public UIBase {
public:
  void InitData(std::int32_t configId, int exchangeCount);

private:
  AwardIcons Tran_Award{this, "Tran_Award"};
  Text Txt_Des{this, "Txt_Des"}, Txt_Cost{this, "Txt_Cost"}, Txt_Confirm{this, "Btn_Exchange/Txt_Confirm"};
  Button Btn_Exchange{this, "Btn_Exchange"};

  const ConfigSeasonAttackCity* _config = nullptr;

  void OnLoadedUIObj() override;
  void OnExchangeBtnClick();
};

class SeasonCountyAttack : public UIBase {
  Text Txt_SeasonCountyAttackDes4{this, "Txt_SeasonCountyAttackDes4"};                          // the clan,
  Text Txt_SeasonCountyAttackDes5{this, "Txt_SeasonCountyAttackDes5"};                          // its cities,
  Text Txt_SeasonCountyAttackDes6{this, "SeasonCountyAttackDes6/Txt_SeasonCountyAttackDes6"};  // the player's tokens
  Image Img_CostItemIcon{this, "SeasonCountyAttackDes6/Txt_SeasonCountyAttackDes6/Img_CostItemIcon"};
  Button Btn_Strategy{this, "Btn_Strategy"};
  Countdown Txt_SeasonCountyAttackDes10{this, "ExchangeAward/Txt_SeasonCountyAttackDes10"};
  RowTemplate<SolExchangeAward> Sol_ExchangeAward{this, "ExchangeAward/Tran_ExchangeAwardItem/Tran_List/Sol_ExchangeAward"};
  Rows<SolExchangeAward> awards_{Sol_ExchangeAward};

  void OnLoadedUIObj() override;
  void ReceiveSeasonCountyAttackInfo(const G2C_SeasonCity_Info& told);
  void LoadClanInfo(const G2C_SeasonCity_Info& told);
};
