/*
 * Declares the detail screen of a city, in which both loading and refreshing lead to SetData().
 */
#pragma once
// Details of a city on the world map: its owner, its bonuses, and what a conqueror wins.
#include "layouts/Page_CityInformation.h"
#include "protocol/core/MapRecords.h"
#include "ui/AwardIcons.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"

// Forward declarations are enough, because the methods below take these rows by reference.
struct ConfigCity;
struct ConfigCityBuff;

class Page_CityInformation : public layout::Page_CityInformation<> {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;

private:
  struct SolTheCityReturns : UIBase {
    Image Img_Frame{this, "Img_Frame"}, Img_Icon{this, "Img_Icon"};
    // Makes the frame the area to tap. showBuffs() sets the action for each row.
    RowAction<> tapped{this, Img_Frame};
  };

  RowTemplate<SolTheCityReturns> Sol_TheCityReturns{this, "Tran_rewardArea1/Sol_TheCityReturns"};

  // Must be declared after Sol_TheCityReturns, because members are initialized in the order of
  // their declaration.
  Rows<SolTheCityReturns> cityreturnslist{Sol_TheCityReturns};

  void SetData(const CLS_StrategyCityInfo& city);
  void showBuffs(const ConfigCity& row, std::int32_t level);
  void showSpoils(const ConfigCity& row, const CLS_StrategyCityInfo& city);
  void SetEarningsDecTip(const ConfigCityBuff& buff);
};
