#pragma once
// Opens the menu of the building that the player needs for a task. The task's "go" button stores the task in TaskLists, follows
// the task's navigation link, and passes SkipToBuilding() as the link's callback.

namespace UIDataManager {

void SkipToBuilding();

}  // namespace UIDataManager
