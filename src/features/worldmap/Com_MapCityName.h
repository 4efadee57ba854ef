#pragma once
// Label of a city on the world map. Shows the city's owner, and whether the player can attack it. Also selects the visual effect
// at the city, such as a shield.
#include "engine/tween.h"
#include "layouts/Com_MapCityName.h"
#include "stores/MapCityData.h"
#include "ui/Countdown.h"

enum class CityEffect;

class Com_MapCityName : public layout::Com_MapCityName<> {
public:
  void SetData(const MapCityData& cdata);
  void follow();  // moves the label over its city, or hides the label if the city is off the screen

protected:
  void OnLoadedUIObj() override;

private:
  MapCityData cData;

  CityEffect effect() const;
  void showState();
  void SetCityNotice(bool attackable);
  void SetProtectedTime(std::int64_t seconds);
};
