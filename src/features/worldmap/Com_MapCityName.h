#pragma once
// The plate of a city on the world map: whose it is, and whether it can be attacked.
// It also chooses what shows on the city itself.
#include "engine/tween.h"
#include "features/worldmap/MapCityData.h"
#include "ui/Countdown.h"

enum class CityEffect;

class Com_MapCityName : public UIBase {
public:
  void SetData(const MapCityData& cdata);
  void follow();  // over its city, or hidden while that is out of sight

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_cityicon{this, "Tran_CityInfo/Img_cityicon"};
  Text Txt_cityname{this, "Tran_CityInfo/Txt_cityname"};
  Tran Img_NoticeIcon{this, "Img_NoticeIcon"};
  Text Txt_Noticetext{this, "Img_NoticeIcon/Txt_Noticetext"};
  Slider Sld_EndTime{this, "Sld_EndTime"};
  Countdown Txt_time{this, "Sld_EndTime/Txt_time"};
  Tran Tran_CityState{this, "Tran_CityState"};
  Image Img_StateIconBG{this, "Tran_CityState/Img_StateIconBG"},
      Img_StateIcon{this, "Tran_CityState/Img_StateIconBG/Img_StateIcon"};
  Text Txt_StateName{this, "Tran_CityState/Txt_StateName"};

  MapCityData cData;

  CityEffect effect() const;
  void showState();
  void SetCityNotice(bool attackable);
  void SetProtectedTime(std::int64_t seconds);
};
