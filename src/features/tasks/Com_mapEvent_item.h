#pragma once
// List row for a military affair, a task on which the player sends generals for some time. Shows the affair's state. A button
// opens the affair's screen or claims the award.
#include "layouts/Com_mapEvent_item.h"
#include "protocol/world/Affairs.h"

// Claims the award if the affair is done. Otherwise opens the screen where the player selects generals (Page_MapEvent_Info).
void handleAffair(const CLS_Affairs& affair);

class Com_mapEvent_item : public layout::Com_mapEvent_item<> {
public:
  void Init(const CLS_Affairs& affair);
  void refreshTime();

protected:
  void OnLoadedUIObj() override;

private:
  CLS_Affairs affair_;
};
