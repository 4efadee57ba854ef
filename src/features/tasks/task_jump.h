#pragma once
// Opens the menu of the building where a task is done. The task's "go" button stores the task in TaskLists (m_SkipETaskType and
// m_SkipConfigId) and follows its navigation link. This function runs when the link's target is open.

namespace UIDataManager {

void SkipToBuilding();

}  // namespace UIDataManager
