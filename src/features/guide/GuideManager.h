#pragma once
#include "app/Singleton.h"

// The guide of a new player.
class GuideManager : public Singleton<GuideManager> {
  friend Singleton;
  GuideManager() = default;

public:
  bool GuideIsEnd() const;
  void EndGuide();
  void GoGuide(int key);
};
