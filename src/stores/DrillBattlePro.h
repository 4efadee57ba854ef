#pragma once
// Latest data from the server about the drill hall, where players fight each other for practice or for a rank.
#include "data/account.h"
#include "protocol/world/Theater.h"

class DrillBattlePro {
public:
  static DrillBattlePro& Instance() { return account<DrillBattlePro>(); }

  bool isAtking = false;  // the server is searching for an opponent

  CLS_TheaterInfo DrillInfo;
  std::vector<CLS_TheaterReport> ReportInfo;  // newest report first
  std::vector<CLS_TheaterTopNode> DrillRankTop;

  CLS_TheaterTopNode SelfInfoRank() const;
};
