#pragma once
// Shows the current step of a tour, which is a guide to a single feature (see SystemGuideManager.h).
#include "features/guide/GuidePage.h"

struct SyTeacher;

class Page_SystemGuide : public GuidePage {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override { Run(); }

private:
  bool mSTclick = false;  // true while a text is shown; a tap then continues the tour

  void Run();
  void show(const SyTeacher& row);
  bool aim(const SyTeacher& row);
  void ShowImg_Click(const SyTeacher& row);
  void SystemUnlockingInstructionStClick();
};
