#pragma once
// Shows the present step of a system's tour.
#include "features/guide/GuidePage.h"

struct SyTeacher;

class Page_SystemGuide : public GuidePage {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override { Run(); }

private:
  bool mSTclick = false;  // a text waits to be read

  void Run();
  void show(const SyTeacher& row);
  bool aim(const SyTeacher& row);
  void ShowImg_Click(const SyTeacher& row);
  void SystemUnlockingInstructionStClick();
};
