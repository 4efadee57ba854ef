#include "features/guide/SystemGuideManager.h"

#include "engine/log.h"

bool SystemGuideManager::IsDoSysGuide() const { return notBuilt("SystemGuideManager.IsDoSysGuide", false); }
bool SystemGuideManager::IsNeedThroughUI() const { return notBuilt("SystemGuideManager.IsNeedThroughUI", false); }
void SystemGuideManager::DoGuide(int) { notBuilt("SystemGuideManager.DoGuide"); }
void SystemGuideManager::GoNext() { notBuilt("SystemGuideManager.GoNext"); }
