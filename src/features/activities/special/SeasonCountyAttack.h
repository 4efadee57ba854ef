#pragma once
// Seasonal contest for cities: the cities of the player's clan, and awards that cost tokens. Each award can be bought once.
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
  void ReceiveSeasonCountyAttackInfo(const G2C_SeasonCity_Info& told);
  void LoadClanInfo(const G2C_SeasonCity_Info& told);
};
