#pragma once
// Stores two page numbers for hotfix scripts. The game itself doesn't use them.
#include "app/Singleton.h"

class MagistrateManager : public Singleton<MagistrateManager> {
public:
  int SeverMemeberPage = 1, SeverApprovePage = 1;

private:
  friend Singleton;
  MagistrateManager() = default;
};
