#pragma once
// Building beside the player's city that opens the resource points.
#include "engine/node.h"

class MapEventComponent : public Component {
public:
  static constexpr char name[] = "LangBigMap_04";

  void itemClick();
};
