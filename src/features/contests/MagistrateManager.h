#pragma once
// Current pages in lists of members and applicants. Only scripts of updates use them.
#include "app/Singleton.h"

class MagistrateManager : public Singleton<MagistrateManager> {
public:
  int SeverMemeberPage = 1, SeverApprovePage = 1;

private:
  friend Singleton;
  MagistrateManager() = default;
};
