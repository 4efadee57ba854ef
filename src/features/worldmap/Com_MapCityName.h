#pragma once
// The plate of a city on the world map: whose it is, and whether it can be attacked.
// It also chooses what shows on the city itself.
#include "engine/tween.h"
#include "layouts/Com_MapCityName.h"
#include "stores/MapCityData.h"
#include "ui/Countdown.h"

enum class CityEffect;

class Com_MapCityName : public layout::Com_MapCityName<> {
public:
  void SetData(const MapCityData& cdata);
  void follow();  // over its city, or hidden while that is out of sight

protected:
  void OnLoadedUIObj() override;

private:
  MapCityData cData;

  CityEffect effect() const;
  void showState();
  void SetCityNotice(bool attackable);
  void SetProtectedTime(std::int64_t seconds);
};
