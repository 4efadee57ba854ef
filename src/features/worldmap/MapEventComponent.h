#pragma once
// Building beside the player's city on the world map. A tap opens the screen of the resource points, which are places that yield
// resources.
#include "engine/node.h"

class MapEventComponent : public Component {
public:
  static constexpr char name[] = "LangBigMap_04";

  void itemClick();
};
