#pragma once
// Row for the report of a battle in the drill hall.
#include "layouts/Page_DrillBattle.h"
#include "protocol/world/Theater.h"

class SolPlayerReport : public layout::SolPlayerReport<> {
public:
  void Init(const CLS_TheaterReport& info);
};
