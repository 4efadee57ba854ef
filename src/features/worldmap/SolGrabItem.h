#pragma once
// Row for one of the player's own resource points.
#include "layouts/Page_CollectionList.h"
#include "protocol/world/Grab.h"
#include "ui/Countdown.h"

class SolGrabItem : public layout::SolGrabItem<> {
public:
  void SetData(const CLS_Grab_ArmyInfo& point);

protected:
  void OnLoadedUIObj() override;

private:
  std::int32_t grabId = 0;
};
