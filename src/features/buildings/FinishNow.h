#pragma once
// What it costs to have a building's next level at once: the time in gold, or all of it in ingots. A part of Com_BuildInfoNew.
#include "engine/object.h"
#include "protocol/economy/BuildingRecords.h"

class Com_BuildInfoNew;

class FinishNow {
public:
  explicit FinishNow(Com_BuildInfoNew& panel) : panel(panel) {}

  void load();
  // Of a building that takes so many minutes, or still does. Ready: all is there that it needs.
  void showPrices(const CLS_BuildingPlayerInfo& building, float minutes, bool ready, int levelOfLord);

private:
  Com_BuildInfoNew& panel;

  int place_ = 0;  // of the building
  int level_ = 0;
  double risenAt_ = -1;  // when it reached that level, while the panel shows
  bool begun_ = false;
  float minutes_ = 0;
  Ref<class Com_PurchaseWindow> asking_;

  bool inFreeTime() const;
  void withdraw();  // the price that the player is asked about
  void Btn_QuicklyBuildClick();
  void Btn_CompleteImmediatelyClick();
  void completeImmediately();
};
