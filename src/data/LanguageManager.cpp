#include "data/LanguageManager.h"

#include "engine/log.h"

std::string LanguageManager::GetTextByKey(const std::string& key) { return notBuilt("LanguageManager.GetTextByKey", key); }
