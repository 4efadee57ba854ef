#pragma once
// Icon for a resource point (a place on the world map that yields resources). Shows whose army holds the point, and how much
// longer the army can stay.
#include "layouts/Com_Collect.h"
#include "protocol/world/Grab.h"
#include "ui/Countdown.h"

class Com_Collect : public layout::Com_Collect<> {
public:
  void SetData(const CLS_Grab_ArmyInfo& point);
  void ClearData();

protected:
  void OnLoadedUIObj() override;

private:
  std::int32_t grabId = 0;

  void OnClickInfo();
};
