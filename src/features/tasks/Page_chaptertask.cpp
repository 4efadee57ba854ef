/*
 * Shows the tasks of the chapter, the award for completing them and the next announced award, and
 * plays the story between two chapters. Stored tasks are drawn first, then a request is sent, and
 * each UI_ChapterTask_List event draws everything again. Claiming the chapter records its id in
 * claimedChapter. That id stays there until the list of awards is closed, or until
 * showMissedStory() finds that the chapter has moved on; tellStory() then takes it and plays the
 * panels one after the other.
 */
#include "features/tasks/Page_chaptertask.h"

#include <algorithm>
#include <tuple>

#include "app/AppMain.h"
#include "app/CommonTool.h"
#include "app/DispatcherName.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/awards.h"
#include "data/level_row.h"
#include "data/lord.h"
#include "data/tables/lord.h"
#include "data/tables/tasks.h"
#include "engine/engine.h"
#include "engine/tween.h"
#include "engine/ui/alpha_group.h"
#include "handlers/Task.h"
#include "net/Refused.h"
#include "ui/OpenUIManager.h"
#include "ui/item_looks.h"
#include "ui/play_effect.h"

static const Screen<Page_chaptertask> screen;

namespace {

TaskCenter& store() { return TaskCenter::Instance(); }

const ConfigBuilt* chapterOf(int id) { return ConfigUtil::mConfigBuiltData.find(id); }

bool isClaimed() { return ETaskState(store().ChapterTaskInfo.State) == ETaskState::已领取奖励; }

// Returns the id of the current chapter, or of the next chapter if the award of the current one has been claimed.
int currentChapter() { return store().ChapterTaskInfo.Id + isClaimed(); }

// Returns the first chapter with an announced award (ExpectAward). The search begins with the given chapter.
const ConfigBuilt* nextWithAward(int chapter) {
  // Goes up one id at a time and stops at the first id without a row, so the search relies on
  // chapter ids without gaps.
  for (const auto* row = chapterOf(chapter); row; row = chapterOf(++chapter))
    if (CommonTool::IsValidConfigKey(row->ExpectAward)) return row;
  return nullptr;
}

}  // namespace

void Page_chaptertask::OnLoadedUIObj() {
  ShowTitle(*Tran_title, "LangChaptertask_01", {}, {}, closer());
  setOnClick([this] { OnClickGetAllTask(); }, Btn_examine);
  setOnClick([] { MainManager::OpenUI().OpenNobility(); }, Btn_GotoTitle);
  // The tap only sets a flag. The loop in showStoryPanel() reads it in the next frame.
  setOnClick([this] { tapped_ = true; }, Tran_Action);
  Tran_Action.setActive(false);
  showEffect("eff_ui_zhengjie", Tran_Action_Begin.node());
  // This is the value that announceTitle() compares with, so only a title that changes after this
  // point opens the promotion screen.
  UIDataManager::NobilityLv = lordMisc().TitleId;

  listen(DispatcherName::UI_ChapterTask_List, [this] { Receive_Task_List(); });
  const auto ask = [] { store().OnRequestTaskInfo(ETaskType::章节任务); };
  listen(DispatcherName::UI_G2C_Task_Get, [ask] {
    store().claimedChapter = 0;  // the award was for one task, not for the chapter, so no part of the story is shown
    ask();
  });
  // Forgets the chapter if its claim failed. Otherwise showMissedStory() could later take the id
  // for a successful claim.
  listen([](const Refused& refused) {
    if (refused.of<G2C_Task_GetAll>()) store().claimedChapter = 0;
  });
  // This event is sent when the player has closed the list of awards.
  listen(DispatcherName::Page_chaptertask_GetAll, [this](const Payload& data) { tellStory(data.get(std::function<void()>())); });
  if (!store().ChapterTask.empty()) Receive_Task_List();  // shows the stored tasks until the server sends the current ones
  else LoadTitleInfo();
  ask();
  showMissedStory();
}

// --- chapter ------------------------------------------------------------------------------------------------------------

void Page_chaptertask::Receive_Task_List() {
  LoadTitleInfo();
  announceTitle();

  tasks_.clear();
  for (const auto& [id, task] : store().ChapterTask) tasks_.push_back(task);
  // False sorts before true, so claimable tasks come first, then open ones, then claimed ones,
  // each group by id. For example, claimable 7, claimed 3 and open 5 become 7, 5, 3.
  // CheckGameTips() relies on this order when it points at the first row.
  std::ranges::sort(tasks_, {}, [](const TaskInfo& task) {
    return std::tuple(!task.isClaimable(), task.mState == ETaskState::已领取奖励, task.mInfo.Id);
  });
  rows_.show(tasks_, &SolTaskInfo::InitData);
  // Tasks in any state but the unfinished one count as done, including those already claimed. With
  // 10 tasks, 3 of them unfinished, the text gets 7 and 10.
  const auto open = std::ranges::count(tasks_, ETaskState::未完成条件, &TaskInfo::mState);
  Txt_Taskstatistics.show(LanguageManager::GetProgressString(1, std::int64_t(tasks_.size()) - open, std::int64_t(tasks_.size())));

  if (const auto* row = chapterOf(store().ChapterTaskInfo.Id)) Txt_chapterNum.say(row->Name);
  // The level notice appears only after the award is claimed. If the next chapter needs level 20,
  // a lord of level 18 sees it; at level 20, or without a next chapter, the text is empty.
  const auto* next = isClaimed() ? chapterOf(currentChapter()) : nullptr;
  Txt_nextChapter.show(next && lord().Level < next->Level ? Util::StringFormat("Levelnotenough_Tips", next->Level) : "");
  Txt_examine.say(isClaimed() ? "LangChaptertask_04" : "LangChaptertask_02");
  UIDataManager::setButtonEnable(*Btn_examine, !isClaimed() && store().isChapterDone());
  showRewards();
  CheckGameTips();
}

void Page_chaptertask::showRewards() {
  const auto* row = chapterOf(store().ChapterTaskInfo.Id);
  Tran_RewardScrr.show(row ? row->Award : "");

  // The search starts after a claimed chapter, so the promised award may belong to a chapter
  // further on.
  const auto* next = nextWithAward(currentChapter());
  const auto promised = parseAwards(next ? next->ExpectAward : "");
  Tran_GeneralAward.setActive(!promised.empty());
  // Past this line `next` can't be null, because without a row the list of promised awards is
  // empty.
  if (promised.empty()) return;
  expected_->setItem(promised.front());
  Txt_GetWay.say(next->Nam3);
}

void Page_chaptertask::OnClickGetAllTask() {
  if (!store().isChapterDone()) return prompt("不可领取");
  // Stored before the request goes out, because the listeners for a refusal and for the closed
  // list of awards both work on this id.
  store().claimedChapter = store().ChapterTaskInfo.Id;
  GameMsgHandler::SendGetAllTaskReward(ETaskType::章节任务);
}

void Page_chaptertask::CheckGameTips() {
  if (AppMain::Instance().mLanguageType == LanguageType::韩语 || tasks_.empty()) return;
  // A tip would lie over the story, or point at a button that is disabled after the claim.
  if (isClaimed() || Tran_Action.node().activeSelf()) return MainManager::OpenUI().HideGameTipsUI();
  const bool done = store().isChapterDone();
  // The chapter's own button goes before the first task's button. Row 0 may be missing, so it is
  // checked before use; when the chapter is done, it isn't needed.
  if (auto* first = rows_.row(0); done || (first && first->Btn_CompetTask.node().activeSelf()))
    MainManager::OpenUI().OpenGameTipsUI(*this, done ? Btn_examine.node() : first->Btn_CompetTask.node());
}

// --- title of nobility --------------------------------------------------------------------------------------------------

void Page_chaptertask::LoadTitleInfo() {
  const auto* title = levelRow(ConfigUtil::mConfigNobilityData, lordMisc().TitleId);
  if (!title) return;
  Txt_TitleName.say(title->Name);
  Img_TitleHat.show(title->Icon);
}

// Announces a new title if the player hasn't seen it yet.
void Page_chaptertask::announceTitle() {
  if (UIDataManager::NobilityLv != lordMisc().TitleId) MainManager::UI().open("Page_Title_Promotion");
}

// --- story between two chapters -----------------------------------------------------------------------------------------

bool Page_chaptertask::showMissedStory() {
  // The id is smaller only if the claim succeeded. With claimedChapter 4, nothing happens while
  // chapter 4 is unclaimed; once it is claimed, or chapter 5 has arrived, currentChapter() is 5
  // and the story starts.
  if (store().claimedChapter != 0 && store().claimedChapter < currentChapter()) tellStory({});
  return Tran_Action.node().activeSelf();
}

Task<> Page_chaptertask::tellStory(std::function<void()> goOn) {
  // Taking the id resets it to 0, so the same story isn't told twice. If the chapter has no row or
  // no closing picture, both panels are skipped, but `goOn` still runs.
  const auto* before = chapterOf(std::exchange(store().claimedChapter, 0));
  if (before && before->LastPicture != "0") {
    MainManager::OpenUI().HideGameTipsUI();
    // Both panels lie under Tran_Action, which showStoryPanel() activates. Hiding them first keeps
    // one from appearing during the other's turn.
    for (const auto& panel : {&Tran_Action_End, &Tran_Action_Begin}) panel->setActive(false);
    Txt_EndDesc.say(before->LastDesc);
    // A tap here goes straight on to the next panel, whereas the opening panel of the next chapter
    // fades out even after a tap.
    co_await showStoryPanel(Tran_Action_End, true);
    const auto* next = chapterOf(before->Id + 1);  // doesn't use currentChapter(), because the new tasks may not have arrived yet
    if (next && next->FristPicture != "0") {
      Img_CurChapter.show(next->FristPicture);
      Txt_ChapterDesc.say(next->FristDesc);
      co_await showStoryPanel(Tran_Action_Begin, false);
    }
  }
  // Must come before CheckGameTips(), which hides the tip as long as Tran_Action is active.
  Tran_Action.setActive(false);
  if (goOn) goOn();
  CheckGameTips();
}

// Shows the panel for some seconds, or until the player taps.
Task<> Page_chaptertask::showStoryPanel(const Tran& panel, bool tapSkipsFading) {
  // In seconds. The reading time includes the fade-in, so the panel is fully visible for about 5.5
  // - 1.66 = 3.84 seconds, and without a tap it takes 5.5 + 0.5 = 6 seconds in all.
  constexpr double appearing = 1.66, reading = 5.5, fading = 0.5;
  auto& look = panel.node().getOrAdd<ui::AlphaGroup>();
  // Made transparent before it is activated, so that the panel doesn't flash at full strength.
  look.setAlpha(0);
  Tran_Action.setActive(true);
  panel.setActive(true);
  // Drops a tap meant for the previous panel, which would end this one at once.
  tapped_ = false;
  tween::fade(scope(), look, 1, appearing).ease(Ease::InQuad);
  for (double shown = 0; shown < reading && !tapped_; shown += engine().deltaTime()) co_await nextFrame();
  // After an early tap the fade-in is still running and would work against the fade-out.
  tween::kill(look);
  if (!tapped_ || !tapSkipsFading) {
    look.setAlpha(1);
    tween::fade(scope(), look, 0, fading).ease(Ease::InQuad);
    co_await seconds(fading);
  }
  panel.setActive(false);
}
