#pragma once
// Callback for the "go" button of a task. The row sets TaskLists::m_SkipETaskType and m_SkipConfigId, then follows the task's
// navigation link. This function then opens the menu of the task's building.

namespace UIDataManager {

void SkipToBuilding();

}  // namespace UIDataManager
