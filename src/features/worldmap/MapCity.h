#pragma once
// City in the scene of the world map.
#include <cstdint>

#include "engine/node.h"

class MapCity : public Component {
public:
  int num = 0;  // number of the city in the scene (ConfigCity::Num)

  void Register();    // adds the city to MapCities::citysDic
  void RayTrigger();  // called when the player taps the city

private:
  std::int32_t cityID = 0;  // ConfigCity::Id; 0 if the table has no city with this `num`

  void CreatComCityInfo();
};
