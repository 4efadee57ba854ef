#pragma once
// Dialog in which a clan leader signs up the clan for one of four war zones.
#include "layouts/Page_Changansnatch.h"
#include "ui/Rows.h"

class SolSnatchZone : public layout::SolSnatchZone<> {};

class SnatchZoneChoice : public layout::SnatchZoneChoice<> {
public:
  void show();

protected:
  void OnLoadedUIObj() override;

private:
  Rows<SolSnatchZone> zones_{Sol_Zone};
  int chosen_ = 0;
};
