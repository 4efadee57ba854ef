#pragma once
// A city in the scene of the world map. It lies on the collider that fingers hit.
#include <cstdint>

#include "engine/node.h"

class MapCity : public Component {
public:
  int num = 0;  // ConfigCity.Num

  void Register();    // with the map's manager
  void RayTrigger();  // it was tapped

private:
  std::int32_t cityID = 0;  // 0 while no row has its number

  void CreatComCityInfo();
};
