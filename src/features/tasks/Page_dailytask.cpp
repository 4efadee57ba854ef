#include "features/tasks/Page_dailytask.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/tables/tasks.h"
#include "data/task_lists.h"
#include "handlers/Task.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_dailytask> screen;

namespace {

template <class Chest>
std::vector<Chest> chestsOf(const auto& table) {
  std::vector<Chest> chests;
  for (const auto& row : table) chests.push_back({row.Id, row.TotalScore, row.Award});
  std::ranges::stable_sort(chests, {}, &Chest::points);
  return chests;
}

}  // namespace

void Page_dailytask::OnLoadedUIObj() {
  const auto close = [this] { MainManager::UI().CloseUI(*this); };
  ShowTitle(*Tran_title, "LangIns_255", close, {}, close);
  Tran_dailytask.setActive(false);
  day_.all = chestsOf<Chest>(ConfigUtil::mConfigDailyTaskRewardData);
  week_.all = chestsOf<Chest>(ConfigUtil::mConfigWeekTaskRewardData);
  listen(DispatcherName::UI_G2C_Task_Everyday, [this] { SetInterFaceData(); });
  listen(DispatcherName::UI_G2C_Task_EverydayAward, [] {
    MainManager::OpenUI().OpenGeneralAward(TaskLists::Instance().ListAward);
    GameMsgHandler::Send_Task_Everyday();
  });
  listen(DispatcherName::UI_G2C_Task_Get, [] { GameMsgHandler::Send_Task_Everyday(); });
  GameMsgHandler::Send_Task_Everyday();
}

void Page_dailytask::SetInterFaceData() {
  Tran_dailytask.setActive(true);
  tasks_.clear();
  for (const auto& record : UIDataManager::GetShowListTask())
    if (auto task = TaskInfo::of(record, ETaskType::每日任务)) tasks_.push_back(std::move(*task));
  rows_.show(int(tasks_.size()), [this](SolTaskInfo& row, int index) { row.InitData(tasks_[std::size_t(index)]); });

  const auto& activity = TaskLists::Instance().DictTaskActivity;
  showChests(day_, activity.ActivityDay, activity.ListDayGet,
             [](std::int32_t chest) { GameMsgHandler::Send_Task_EverydayAward(chest); });
  showChests(week_, activity.ActivityWeek, activity.ListWeekGet,
             [](std::int32_t chest) { GameMsgHandler::Send_C2G_Task_DailyWeekGet(chest); });
}

// Each chest stands where its points are on the bar.
void Page_dailytask::showChests(Chests& chests, int points, const std::vector<std::int32_t>& opened, void (*open)(std::int32_t)) {
  chests.points->setText(std::to_string(points));
  if (chests.all.empty()) return;
  const float most = float(std::max(chests.all.back().points, 1));
  chests.bar->setValue(float(points) / most);
  chests.boxes.show(int(chests.all.size()), [&](SolChestBox& box, int index) {
    using enum SolChestBox::State;
    const auto& chest = chests.all[std::size_t(index)];
    const auto state = std::ranges::count(opened, chest.id) ? Opened : points >= chest.points ? Ready : Closed;
    box.placeAt(float(chest.points) / most);
    box.show(std::to_string(chest.points), state);
    ReleaseClick(box.Btn_Chest_0.node());
    if (state == Ready) setOnClick([open, id = chest.id] { open(id); }, box.Btn_Chest_0);
    if (state == Closed) setOnClick([awards = chest.awards] { MainManager::OpenUI().OpenAwardBox(awards); }, box.Btn_Chest_0);
  });
}
