/*
 * Shows one step of the newbie guide at a time, as a spoken text or as a frame around the thing to
 * tap. A refresh runs Init(), which waits, then GuideInit() picks DoText() or DoClick() by the
 * step's GuideType. A tap, a message or a timer then hands control back to GuideManager, which
 * chooses the following step. The flags kept in GuideManager record what the step still waits for,
 * and the handlers clear them as they read them, so that a repeated event can't skip a step.
 */
#include "features/guide/Page_NewbieGuide.h"

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "battle/control/BattleManager.h"
#include "data/tables/guide.h"
#include "data/task_lists.h"
#include "engine/log.h"
#include "engine/tween.h"
#include "engine/ui/alpha_group.h"
#include "features/bag/Page_bag.h"
#include "features/guide/GuideManager.h"
#include "features/guide/guide_steps.h"
#include "handlers/Confirm.h"
#include "net/AwaitedRequests.h"
#include "ui/STClick.h"
#include "ui/UIManager.h"

static const Screen<Page_NewbieGuide> screen;

static GuideManager& guide() { return GuideManager::Instance(); }

void Page_NewbieGuide::OnLoadedUIObj() {
  Btn_Skip.setActive(AppMain::mode != AppMode::Release);
  setOnClick([this] { Img_BGoneClick(); }, Img_BGone);
  setOnClick([] { guide().EndGuide(); }, Btn_Skip);
  listen(DispatcherName::Page_NewbieGuide_All_Base_Confirm, [this] { GoNextGuide(); });
  listen(DispatcherName::Page_NewbieGuide_ImgClick, [this] { target().setActive(false); });
  listen("UI_Page_NewbieGuide", [this] { RefreshNewbieGuideMsg(); });
  target().getOrAdd<STClick>();
  hideAll();
}

// --- step ---------------------------------------------------------------------------------------------------------------

void Page_NewbieGuide::Init() {
  // Drops the timers and the resize handler of the previous step, which would otherwise still act
  // on this one.
  step_.end();
  const auto* row = guide().GetGuideConfig();
  if (!row) return guide().CloseUI();
  if (!guide().mTxtClick) Img_ContentBG.setActive(false);  // the text of an earlier step
  if (row->BuildID != 0) lookAtBuilding(row->BuildID);
  // A Time of 0 gives a delay of half a second, not an immediate start.
  later(row->Time != 0 ? row->Time : 0.5, [this] { GuideInit(); });
}

void Page_NewbieGuide::GuideInit() {
  // Reads the step again, because the guide may have moved on or ended during the delay.
  const auto* row = guide().GetGuideConfig();
  if (!row) return guide().EndGuide();
  if (!guides::screenOf(row->Coordinate)) return guide().DoGuide();  // the step's screen isn't loaded: starts the step again
  if (guide().mTxtClick) return;                                     // the text is already shown
  // Waits for the screen's data, because it can move controls, or open a message about a new level.
  if (AwaitedRequests::Instance().isPlayerWaiting()) return later(0.1, [this] { GuideInit(); });
  // Holds a running battle while the step shows; after a confirmed tap, GoNextGuide() lets it
  // continue.
  if (BattleManager::Instance) BattleManager::Instance->PauseGame();
  hideAll();
  if (row->GuideType == 0) DoText(*row);
  else DoClick(*row);
}

void Page_NewbieGuide::NextGuide() {
  step_.end();
  guide().GoNextGuide();
}

// --- text ---------------------------------------------------------------------------------------------------------------

void Page_NewbieGuide::DoText(const ConfigGuide& row) {
  guide().mTxtClick = true;
  say(row.Text, row.TextVoice, "NoviceGuide");
  auto& panel = Img_ContentBG.node().getOrAdd<ui::AlphaGroup>();
  const bool still = MainManager::Scene().IsBattle();  // during a battle, the text appears without fading in
  // The bool becomes the opacity: 1 in a battle, 0 elsewhere, which is where the fade starts.
  panel.setAlpha(still);
  if (!still) tween::fade(scope(), panel, 1, 0.3).ease(Ease::InQuad);
}

void Page_NewbieGuide::Img_BGoneClick() {
  // The order matters: a tap that began before the text appeared fails isSeen() and leaves
  // mTxtClick set, so a later tap still works. The exchange lets only the first valid tap
  // continue.
  if (!isSeen() || !std::exchange(guide().mTxtClick, false)) return;
  auto& panel = Img_ContentBG.node().getOrAdd<ui::AlphaGroup>();
  if (MainManager::Scene().IsBattle()) panel.setAlpha(0);
  else tween::fade(scope(), panel, 0, 0.2).ease(Ease::InQuad);
  NextGuide();
}

// --- tap ----------------------------------------------------------------------------------------------------------------

void Page_NewbieGuide::DoClick(const ConfigGuide& row) {
  guide().mButtonClick = true;
  // Without its target the step could never be completed while the guide blocks the player's taps,
  // so the guide ends.
  if (!CheckAndSetClick(row)) return guide().EndGuide();
  if (row.GuideType == 2) afterCameraMove([this, row] { ShowImg_Click(row); });
  else ShowImg_Click(row);
  // The lambda holds its own copy of the row. Measuring again is needed because controls change
  // place and size with the window.
  whenResized([this, row] { CheckAndSetClick(row), ShowImg_Click(row); });
  CheckAutoGoNext(row);
}

// Coordinate names a page and a control in it. The control name GuideConfigUseItem stands for the
// bag cell that holds the item UseItem, which has no fixed place. Returns null if the screen isn't
// loaded, no control is named, or the bag isn't open.
const Node* Page_NewbieGuide::controlOf(const ConfigGuide& row) const {
  const auto [page, control] = guides::parts(row.Coordinate);
  const auto* screen = guides::screenOf(row.Coordinate);
  if (!screen || control.empty()) return nullptr;
  if (control == "GuideConfigUseItem") {
    auto* bag = MainManager::UI().GetTargetUI<Page_bag>();
    return bag ? bag->cellOf(row.UseItem) : nullptr;
  }
  return guides::controlOf(*screen, control);
}

// Only GuideType 1 needs a control, and frames it here. For other types a loaded screen is enough,
// because ShowImg_Click() places the frame at the building.
bool Page_NewbieGuide::CheckAndSetClick(const ConfigGuide& row) {
  const auto* control = row.GuideType == 1 ? controlOf(row) : nullptr;
  // frame() adds 28, so the frame ends up 26 larger than the scaled control: 100 x 50 at scale 1
  // is passed as 98 x 48 and becomes 126 x 76.
  if (control) frame(*control, control->size() * glm::vec2(control->scale()) - 2.f);
  const bool found = control || (row.GuideType != 1 && guides::screenOf(row.Coordinate));
  if (!found) logs::error("cant find {}", row.Coordinate);
  return found;
}

void Page_NewbieGuide::ShowImg_Click(const ConfigGuide& row) {
  // If IsUI is 1, the frame surrounds a label above the building instead of the building.
  constexpr glm::vec2 labelSize{68, 68}, labelPlace{-108, 158};
  // Must come before the label offset: it places the frame at the building again, so the offset
  // doesn't add up when a resize repeats this call.
  if (row.GuideType == 2) frameBuilding(row.BuildID);
  if (row.GuideType == 2 && row.IsUI == 1)
    target().changeRect([&](Rect& rect) { rect.sizeDelta = labelSize, rect.anchoredPosition += labelPlace; });
  target().setActive(true);
  // showTip() handles only Above and Below. For Left (3) it hides both of those boxes, and the
  // lines below show the left one.
  showTip(row.Arrows, row.Tips);
  Img_ClicknameLeft.setActive(row.Arrows == Left);
  Img_ClicknameRight.setActive(row.Arrows == Right);
  Img_FingerLeft.setActive(row.Finger == 1);
  Img_FingerRight.setActive(row.Finger == 2);
}

// If AutoTime is set, the guide continues after that many seconds, even without a tap. For a step at a building, the time is
// measured from the start of the building's construction.
void Page_NewbieGuide::CheckAutoGoNext(const ConfigGuide& row) {
  // Also clears the flag of an earlier step when AutoTime is 0. With an AutoTime of 30 and 12
  // seconds of construction already past, 18 seconds remain.
  guide().mAutoNextGuide = row.AutoTime > 0;
  if (guide().mAutoNextGuide)
    later(row.AutoTime - UIDataManager::GetNewbieBuildingTime(row.BuildID), [this] { AutoGoNextGuide(); });
}

void Page_NewbieGuide::AutoGoNextGuide() {
  if (!std::exchange(guide().mAutoNextGuide, false)) return;
  const auto* row = guide().GetGuideConfig();
  // TimeEndSkip names the step to go to when the time runs out; 0 means the usual next step.
  if (row && row->TimeEndSkip != 0) guide().GoGuide(row->TimeEndSkip);
  else guide().GoNextGuide();
}

void Page_NewbieGuide::GoNextGuide() {
  if (BattleManager::Instance) BattleManager::Instance->ContinueGame();
  guide().GoNextGuide();
}

void Page_NewbieGuide::RefreshNewbieGuideMsg() {
  // Ignores the report unless a tap step is waiting, so a second report can't start another timer.
  if (!std::exchange(guide().mButtonClick, false)) return;
  const auto* row = guide().GetGuideConfig();
  if (!row) return guide().EndGuide();
  hideAll();
  // The frame is already hidden; the step's Time now serves as a pause before the next step.
  later(row->Time, [this] { NextGuide(); });
}
