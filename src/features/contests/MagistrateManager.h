#pragma once
// Current page numbers in the lists of members and applicants. Only hotfix scripts use them.
#include "app/Singleton.h"

class MagistrateManager : public Singleton<MagistrateManager> {
public:
  int SeverMemeberPage = 1, SeverApprovePage = 1;

private:
  friend Singleton;
  MagistrateManager() = default;
};
