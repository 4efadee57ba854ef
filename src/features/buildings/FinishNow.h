#pragma once
// Two buttons that finish a building's next level at once. With the first, the player pays gold instead of waiting. With the
// second, he pays ingots, which also replace missing resources. Part of Com_BuildInfoNew.
#include "engine/object.h"
#include "protocol/economy/BuildingRecords.h"

class Com_BuildInfoNew;

class FinishNow {
public:
  explicit FinishNow(Com_BuildInfoNew& panel) : panel(panel) {}

  void load();
  // `minutes`: time to build the next level, or the remaining time while the work is running. `ready`: true if all requirements
  // are met.
  void showPrices(const CLS_BuildingPlayerInfo& building, float minutes, bool ready, int requiredLordLevel);

private:
  Com_BuildInfoNew& panel;

  int place_ = 0;  // id of the building site
  bool begun_ = false;
  float minutes_ = 0;
  Ref<class Com_PurchaseWindow> asking_;

  bool isFreeNow() const;
  void closeConfirmation();
  void Btn_QuicklyBuildClick();
  void Btn_CompleteImmediatelyClick();
  void completeImmediately();
};
