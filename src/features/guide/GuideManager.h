#pragma once
#include "app/Singleton.h"

// The guide of a new player.
class GuideManager : public Singleton<GuideManager> {
  friend Singleton;
  GuideManager() = default;

public:
  bool mIsReConnet = false;  // the connection came back in the middle of the game

  void CheckGuide();
  void DoGuide();  // shows the step that is due
  bool GuideIsEnd() const;
  void EndGuide();
  void GoGuide(int key);
};
