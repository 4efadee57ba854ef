#pragma once
// What it costs to have a building's next level at once: the time in gold, or all of it in ingots. A part of Com_BuildInfoNew.
#include "protocol/economy/BuildingRecords.h"
#include "ui/UIBase.h"

class FinishNow {
public:
  explicit FinishNow(UIBase& panel) : panel(panel) {}

  void load();
  // Of a building that takes so many minutes, or still does. Ready: all is there that it needs.
  void showPrices(const CLS_BuildingPlayerInfo& building, float minutes, bool ready, int levelOfLord);

private:
  UIBase& panel;

  Button Btn_QuicklyBuild{&panel, "Img_UpdateLeve/Tran_fastBuild/Btn_QuicklyBuild"};  // time, in gold
  Image Img_QuicklyBuildIngot{&panel, "Img_UpdateLeve/Tran_fastBuild/Img_QuicklyBuildIngot"};
  Text Txt_QuicklyBuildIngotcount{&panel, "Img_UpdateLeve/Tran_fastBuild/Img_QuicklyBuildIngot/Txt_QuicklyBuildIngotcount"};
  Text Txt_QuicklyBuildIngotfree{&panel, "Img_UpdateLeve/Tran_fastBuild/Txt_QuicklyBuildIngotfree"};
  Button Btn_CompleteImmediately{&panel, "Img_UpdateLeve/Tran_fastBuild/Btn_CompleteImmediately"};  // resources, too, in ingots
  Image Img_CompleteImmediatelyIngot{&panel, "Img_UpdateLeve/Tran_fastBuild/Img_CompleteImmediatelyIngot"};
  Text Txt_CompleteImmediatelyIngotcount{
      &panel, "Img_UpdateLeve/Tran_fastBuild/Img_CompleteImmediatelyIngot/Txt_CompleteImmediatelyIngotcount"};
  Text Txt_CompleteImmediatelyIngotfree{&panel, "Img_UpdateLeve/Tran_fastBuild/Txt_CompleteImmediatelyIngotfree"};

  Tran Tran_ShowTimeCost{&panel, "Tran_ShowTimeCost"};  // asks before ingots are paid
  Image Img_ShowTimeCostIcon{&panel, "Tran_ShowTimeCost/Img_ShowTimeCostIcon"};
  Text Txt_ShowTimeCostdesc{&panel, "Tran_ShowTimeCost/Txt_ShowTimeCostdesc"};
  Button Btn_ShowTimeCostclose{&panel, "Tran_ShowTimeCost/Btn_ShowTimeCostclose"};
  Button Btn_ShowTimeCostOK{&panel, "Tran_ShowTimeCost/Btn_ShowTimeCostOK"};
  Button Btn_ShowTimeCostcancel{&panel, "Tran_ShowTimeCost/Btn_ShowTimeCostcancel"};
  Toggle Tog_ShowTimeCostTog{&panel, "Tran_ShowTimeCost/Tog_ShowTimeCostTog"};

  int place_ = 0;  // of the building
  bool begun_ = false;
  float minutes_ = 0;
  Ref<class Com_PurchaseWindow> asking_;

  bool inFreeTime() const;
  void withdraw();  // the price that the player is asked about
  void Btn_QuicklyBuildClick();
  void Btn_CompleteImmediatelyClick();
  void completeImmediately();
};
