#include "features/guide/GuideManager.h"

#include "engine/log.h"

void GuideManager::CheckGuide() { notBuilt("GuideManager.CheckGuide"); }
void GuideManager::DoGuide() { notBuilt("GuideManager.DoGuide"); }
bool GuideManager::GuideIsEnd() const { return notBuilt("GuideManager.GuideIsEnd", true); }
void GuideManager::EndGuide() { notBuilt("GuideManager.EndGuide"); }
void GuideManager::GoGuide(int) { notBuilt("GuideManager.GoGuide"); }
