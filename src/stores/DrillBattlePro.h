#pragma once
// The drill hall, as the server told it last.
#include "data/account.h"
#include "protocol/world/Theater.h"

class DrillBattlePro {
public:
  static DrillBattlePro& Instance() { return account<DrillBattlePro>(); }

  bool isAtking = false;  // the server is looking for an opponent

  CLS_TheaterInfo DrillInfo;
  std::vector<CLS_TheaterReport> ReportInfo;  // the newest first
  std::vector<CLS_TheaterTopNode> DrillRankTop;

  CLS_TheaterTopNode SelfInfoRank() const;
};
