#include "data/pending_purchases.h"

#include "engine/log.h"

void UIDataManager::CheckRecentOrderState(float) { notBuilt("UIDataManager.CheckRecentOrderState"); }
