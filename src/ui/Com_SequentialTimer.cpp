/*
 * Finds or creates a stopwatch below a node, and rewrites its text only when the whole second
 * changes.
 */
#include "ui/Com_SequentialTimer.h"

#include "ui/Com_Time.h"
#include "ui/UIManager.h"

void Com_SequentialTimer::SetSequentialTimer(UIBase& screen, Node& parent, bool run) {
  auto* timer = parent.getBelow<Com_SequentialTimer>();
  if (!timer) timer = &MainManager::UI().createUI<Com_SequentialTimer>(screen, parent);
  if (run) timer->Run();
  else timer->End();
}

void Com_SequentialTimer::End() {
  begun_.reset();
  // No elapsed time equals -1, so the next run writes its first second.
  shown_ = -1;
}

void Com_SequentialTimer::onLateUpdate() {
  if (!begun_) return;
  const auto seconds = std::int64_t(realTime() - *begun_);
  if (std::exchange(shown_, seconds) != seconds) Txt_time.show(Com_Time::format(seconds, TimeState::HH_MM_SS, true, false));
}
