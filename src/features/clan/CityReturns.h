#pragma once
// Lists the bonuses that clans can get from their cities. Shows which bonuses the player's clan has, and which clan owns each
// city with the selected bonus.
#include <string>
#include <vector>

#include "layouts/CityReturns.h"
#include "protocol/economy/City.h"
#include "protocol/social/Guild.h"
#include "ui/ChoiceList.h"
#include "ui/RowAction.h"

struct ConfigCityBuff;

class SolThecityReturnItem : public layout::SolThecityReturnItem<> {
public:
  RowAction<> tapped{this};
  void SetData(const ConfigCityBuff& firstLevel, bool held, bool chosen);
};

class SolThecityScienceCity : public layout::SolThecityScienceCity<> {
public:
  void SetData(const CLS_StrategyCityInfo& data);

private:
  std::int32_t city_ = 0;

  void OnLoadedUIObj() override;
};

class SolTxtShowInfo : public layout::SolTxtShowInfo<> {
public:
  void SetData(int Level, const ConfigCityBuff& config);  // `Level` counts from 0
};

class CityReturns : public layout::CityReturns<> {
public:
  enum class Order { ByKind, AsInTable };

  // Requests the owners of the cities from the server, and fills the list when the answer arrives.
  void show(std::vector<CLS_CityInfo4Guild> held, const std::vector<std::string>& summary, Order order);

private:
  using Levels = std::vector<const ConfigCityBuff*>;  // levels of one kind of bonus, never empty

  static std::int32_t kindOf(const Levels& levels);

  ChoiceList<SolThecityReturnItem, Levels, &CityReturns::kindOf> kinds_{
      *this, Tran_ScienceLeft, Sol_ThecityReturnItem, {.ConstraintCount = 4}};
  ScrollList<SolThecityScienceCity> OwnScroll{*this, Tran_ScienceCityScrollArea, Sol_ThecityScienceCity};
  ScrollList<SolTxtShowInfo> DesScroll{*this, Tran_TextShow, Sol_TxtShowInfo};

  std::vector<CLS_CityInfo4Guild> ListCity;
  OrderedMap<std::int32_t, CLS_StrategyCityInfo> DictCity;
  Order order_ = Order::ByKind;

  void OnLoadedUIObj() override;
  void G2C_City_BuffInfoBack(const G2C_City_BuffInfo& answer);
  void ShowScienceRight(const Levels& levels);
  void MathingClick();
};
