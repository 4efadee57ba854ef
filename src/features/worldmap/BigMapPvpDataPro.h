#pragma once
// The siege that the player looks at on the world map.
#include "app/Singleton.h"

class BigMapPvpDataPro : public Singleton<BigMapPvpDataPro> {
public:
  bool EnterBigMapPvp = false;  // its screen is open

private:
  friend Singleton;
  BigMapPvpDataPro() = default;
};
