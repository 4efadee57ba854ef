/*
 * Shows the steps of a tour through a single feature, which SystemGuideManager keeps. Run() waits
 * for the step's Time, then show() presents a text, a framed control or a framed building. A tap
 * on the background or a message about the framed target leads to
 * SystemUnlockingInstructionStClick(), which clears the page and lets the manager decide how to go
 * on.
 */
#include "features/guide/Page_SystemGuide.h"

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "data/tables/guide.h"
#include "engine/log.h"
#include "features/exile/ExileArmyManager.h"
#include "features/guide/SystemGuideManager.h"
#include "features/guide/SystemGuideSTClick.h"
#include "features/guide/guide_steps.h"
#include "handlers/Confirm.h"
#include "ui/world_anchor.h"

static const Screen<Page_SystemGuide> screen;

static SystemGuideManager& tour() { return SystemGuideManager::Instance(); }

void Page_SystemGuide::OnLoadedUIObj() {
  Btn_Skip.setActive(AppMain::mode != AppMode::Release);
  setOnClick(
      [this] {
        // Only text steps set mSTclick, so a tap on the background can't complete a step that asks
        // for a framed target.
        if (mSTclick && isSeen()) SystemUnlockingInstructionStClick();
      },
      Img_BGone);
  setOnClick([] { tour().EndGuide(); }, Btn_Skip);
  listen(DispatcherName::Page_SystemGuide_All_Base_Confirm, [] { tour().RefreshUI(); });
  listen(DispatcherName::Page_SystemGuide_STClick, [this] { SystemUnlockingInstructionStClick(); });
  target().getOrAdd<SystemGuideSTClick>();
  hideAll();
}

void Page_SystemGuide::Run() {
  step_.end();
  const auto* row = tour().GetConfig();
  if (!row) {
    logs::error("未找到系统教学配置未找到结束引导");
    return tour().EndGuide();
  }
  // Side 0 matches neither box, so the old tip disappears at once, while the rest stays until the
  // delay ends.
  showTip(0, "");
  later(row->Time, [this] {
    hideAll();
    if (!tour().waitForPlayer()) show(*tour().GetConfig());
  });
}

void Page_SystemGuide::show(const SyTeacher& row) {
  tour().markAsSeen();
  switch (row.GuideType) {
    case 0: mSTclick = true; return say(row.Text, row.TeacherVoice, "SysGuide");
    case 1:
      if (!aim(row)) return tour().EndGuide();
      showTip(row.Arrows, row.Tips);
      whenResized([this, row] { aim(row), showTip(row.Arrows, row.Tips); });
      return ShowImg_Click(row);
    case 2:
      lookAtBuilding(row.BuildID);
      // Resizing during the camera's second doesn't show the frame early, because whenResized()
      // skips a hidden frame.
      whenResized([this, row] { ShowImg_Click(row); });
      return afterCameraMove([this, row] { ShowImg_Click(row); });
  }
}

// Places the frame for a GuideType 1 step. Returns false if the screen or the control can't be
// found, and show() then ends the tour.
bool Page_SystemGuide::aim(const SyTeacher& row) {
  if (row.Coordinate == "Center" || row.Coordinate == "Exile_Self") {
    // Sets the size and the middle position first; for Exile_Self, moveTo() then replaces only the
    // position.
    frameMiddle();
    if (row.Coordinate == "Exile_Self") moveTo(target(), MainManager::ExileArmy().GetSelfScreenPos());
    return true;
  }
  const auto name = guides::parts(row.Coordinate).second;
  const auto* screen = guides::screenOf(row.Coordinate);
  const auto* control = screen && !name.empty() ? guides::controlOf(*screen, name) : nullptr;
  if (control) frame(*control, control->size());
  else if (screen) logs::error("SyTeacher {}: the screen has no control {}", row.Id, row.Coordinate);
  else logs::info("the player has left the screen of step {} of a system's tour", row.Id);
  return control != nullptr;
}

void Page_SystemGuide::ShowImg_Click(const SyTeacher& row) {
  // aim() has already framed a control, but a building is framed here, after the camera has moved
  // to it.
  if (row.GuideType == 2) {
    frameBuilding(row.BuildID);
    showTip(row.Arrows, row.Tips);
  }
  target().setActive(true);
}

void Page_SystemGuide::SystemUnlockingInstructionStClick() {
  mSTclick = false;
  // Must be read before hideAll(), which switches the background off.
  const bool curtain = Img_BGone.node().activeSelf();
  hideAll();
  Img_BGone.setActive(curtain);  // if the background was visible, it stays visible and blocks taps until the next step
  tour().CheckGoNext();
}
