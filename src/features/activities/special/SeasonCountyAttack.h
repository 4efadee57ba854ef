#pragma once
// Panel about the seasonal contest for cities: the number of cities that the player's clan owns, and awards that he can buy with
// tokens. He can buy each award once. When the awards are renewed, he can buy them again.
#include "layouts/Page_SpecialActivity.h"
#include "ui/Rows.h"

struct ConfigSeasonAttackCity;
struct G2C_SeasonCity_Info;

class SolExchangeAward : public layout::SolExchangeAward<> {
public:
  void InitData(std::int32_t configId, int exchangeCount);

private:
  const ConfigSeasonAttackCity* _config = nullptr;

  void OnLoadedUIObj() override;
  void OnExchangeBtnClick();
};

class SeasonCountyAttack : public layout::SeasonCountyAttack<> {
  Rows<SolExchangeAward> awards_{Sol_ExchangeAward};

  void OnLoadedUIObj() override;
  void ReceiveSeasonCountyAttackInfo(const G2C_SeasonCity_Info& answer);
  void LoadClanInfo(const G2C_SeasonCity_Info& answer);
  void showTokens();
};
