#pragma once
// Military affair in a list: its state, and a button for the next step.
#include "layouts/Com_mapEvent_item.h"
#include "protocol/world/Affairs.h"

// Claims the award if the affair is done. Otherwise opens the screen where generals are sent.
void handleAffair(const CLS_Affairs& affair);

class Com_mapEvent_item : public layout::Com_mapEvent_item<> {
public:
  void Init(const CLS_Affairs& affair);
  void refreshTime();  // updates the remaining time

protected:
  void OnLoadedUIObj() override;

private:
  CLS_Affairs affair_;
};
