#pragma once
#include "app/Singleton.h"

// The guides to features that have just been unlocked.
class SystemGuideManager : public Singleton<SystemGuideManager> {
  friend Singleton;
  SystemGuideManager() = default;

public:
  int mCurGuideType = 0, mSystemGuideId = 0;
  bool mIsSysGuide = false;

  bool IsDoSysGuide() const;
  bool IsNeedThroughUI() const;  // its present step points at the map, through the interface
  void DoGuide(int type);
  void GoNext();
};
