#pragma once
// What cities bring their holders: the kinds of returns, which of them the clan has, and who holds the cities of each.
#include <string>
#include <vector>

#include "protocol/economy/City.h"
#include "protocol/social/Guild.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

struct ConfigCityBuff;

class SolThecityReturnItem : public UIBase {
public:
  RowAction<> tapped;
  void SetData(const ConfigCityBuff& firstLevel, bool held, bool chosen);

private:
  Image Img_icon{this, "Img_icon"}, Img_Choose{this, "Img_Choose"}, Img_mask{this, "Img_mask"};
  Text Txt_name{this, "Txt_name"};

  void OnLoadedUIObj() override;
};

class SolThecityScienceCity : public UIBase {
public:
  void SetData(const CLS_StrategyCityInfo& data);

private:
  Text Txt_name1{this, "Txt_name1"}, Txt_name2{this, "Txt_name2"}, Txt_name3{this, "Txt_name3"}, Txt_name4{this, "Txt_name4"};
  Image Img_countryIcon{this, "Img_countryIcon"};
  std::int32_t city_ = 0;

  void OnLoadedUIObj() override;
};

class SolTxtShowInfo : public UIBase {
public:
  void SetData(int Level, const ConfigCityBuff& config);  // counted from 0

private:
  Text Txt_Total{this, "Txt_Total"}, Txt_InfoMat{this, "Txt_InfoMat"};
};

class CityReturns : public UIBase {
public:
  enum class Order { ByKind, AsInTable };

  // Asks the server who holds what, and shows the rest when it answers.
  void show(std::vector<CLS_CityInfo4Guild> held, const std::vector<std::string>& summary, Order order);

private:
  using Levels = std::vector<const ConfigCityBuff*>;  // of one kind of return, never empty

  Text Txt_Summary{this, "Txt_Summary"};
  Tran Tran_ScienceLeft{this, "Tran_ScienceLeft"}, Tran_Right{this, "Tran_Right"};
  RowTemplate<SolThecityReturnItem> Sol_ThecityReturnItem{this, "Sol_ThecityReturnItem"};
  ScrollList<SolThecityReturnItem> thecityReturnItemScroll{
      *this, Tran_ScienceLeft, Sol_ThecityReturnItem, {.ConstraintCount = 4}};
  Image Img_righticon{this, "Tran_Right/Img_righticon"}, Img_NotcieWar{this, "Tran_Right/Img_NotcieWar"};
  Text Txt_righticonname1{this, "Tran_Right/Txt_righticonname1"}, Txt_righticonname2{this, "Tran_Right/Txt_righticonname2"};
  Text Txt_RightWarm{this, "Tran_Right/Txt_RightWarm"};
  Tran Tran_ScienceCityScrollArea{this, "Tran_Right/Tran_ScienceCityScrollArea"};
  RowTemplate<SolThecityScienceCity> Sol_ThecityScienceCity{this, "Tran_Right/Sol_ThecityScienceCity"};
  ScrollList<SolThecityScienceCity> OwnScroll{*this, Tran_ScienceCityScrollArea, Sol_ThecityScienceCity};
  Tran Tran_mathing{this, "Tran_mathing"}, Tran_TextShow{this, "Tran_mathing/Tran_TextShow"};
  Image Img_IconHead{this, "Tran_mathing/Img_IconHead"};
  Text Txt_NasmCity{this, "Tran_mathing/Txt_NasmCity"};
  RowTemplate<SolTxtShowInfo> Sol_TxtShowInfo{this, "Tran_mathing/Sol_TxtShowInfo"};
  ScrollList<SolTxtShowInfo> DesScroll{*this, Tran_TextShow, Sol_TxtShowInfo};

  std::vector<CLS_CityInfo4Guild> ListCity;
  OrderedMap<std::int32_t, CLS_StrategyCityInfo> DictCity;
  std::vector<Levels> kinds_;
  std::size_t thecityReturnItemIndex = 0;

  void OnLoadedUIObj() override;
  void G2C_City_BuffInfoBack(const G2C_City_BuffInfo& answer);
  void ShowScienceRight(std::size_t kind);
  void MathingClick();
};
