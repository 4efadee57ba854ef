#pragma once
// For updates: where a script that lists a server's members and applicants has come to.
#include "app/Singleton.h"

class MagistrateManager : public Singleton<MagistrateManager> {
public:
  int SeverMemeberPage = 1, SeverApprovePage = 1;

private:
  friend Singleton;
  MagistrateManager() = default;
};
