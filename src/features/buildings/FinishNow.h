#pragma once
// Prices for finishing a building's next level now: gold for the time, or ingots for time and resources. Part of
// Com_BuildInfoNew.
#include "engine/object.h"
#include "protocol/economy/BuildingRecords.h"

class Com_BuildInfoNew;

class FinishNow {
public:
  explicit FinishNow(Com_BuildInfoNew& panel) : panel(panel) {}

  void load();
  // `minutes`: time to build the next level, or the remaining time while the work is running. `ready`: all requirements are met.
  void showPrices(const CLS_BuildingPlayerInfo& building, float minutes, bool ready, int levelOfLord);

private:
  Com_BuildInfoNew& panel;

  int place_ = 0;  // position id of the building
  int level_ = 0;
  double levelReachedAt_ = -1;  // time when the building reached this level, if the panel was open
  bool begun_ = false;
  float minutes_ = 0;
  Ref<class Com_PurchaseWindow> asking_;

  bool isFreeNow() const;
  void withdraw();  // closes the dialog that asks the player to confirm the price
  void Btn_QuicklyBuildClick();
  void Btn_CompleteImmediatelyClick();
  void completeImmediately();
};
