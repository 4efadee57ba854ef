#pragma once
// Label of a city on the world map: its owner, and whether it can be attacked. It also selects the effect on the city.
#include "engine/tween.h"
#include "layouts/Com_MapCityName.h"
#include "stores/MapCityData.h"
#include "ui/Countdown.h"

enum class CityEffect;

class Com_MapCityName : public layout::Com_MapCityName<> {
public:
  void SetData(const MapCityData& cdata);
  void follow();  // moves the label over its city. Hides it if the city isn't visible

protected:
  void OnLoadedUIObj() override;

private:
  MapCityData cData;

  CityEffect effect() const;
  void showState();
  void SetCityNotice(bool attackable);
  void SetProtectedTime(std::int64_t seconds);
};
