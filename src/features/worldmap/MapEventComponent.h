#pragma once
// The building beside the player's city that leads to the resource points.
#include "engine/node.h"

class MapEventComponent : public Component {
public:
  static constexpr char name[] = "LangBigMap_04";

  void itemClick();
};
