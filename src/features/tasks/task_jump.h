#pragma once
// The "go" button of a task: a row of a task list sets TaskLists::m_SkipETaskType and m_SkipConfigId, then follows the task's
// navigation link with this as the callback.

namespace UIDataManager {

void SkipToBuilding();

}  // namespace UIDataManager
