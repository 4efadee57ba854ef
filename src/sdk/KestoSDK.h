#pragma once
#include "app/Singleton.h"

class KestoSDK : public Singleton<KestoSDK> {
  friend Singleton;
  KestoSDK() = default;

public:
  void OnPausePassport();
  void OnResumePassport();
};
