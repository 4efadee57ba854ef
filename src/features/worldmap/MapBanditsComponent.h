#pragma once
// Bandit army in the scene of the world map.
#include "engine/node.h"
#include "protocol/world/Bandits.h"

class MapBanditsComponent : public Component {
public:
  CLS_BanditsArmyInfo mBanditsData;

  void itemClick();
};
