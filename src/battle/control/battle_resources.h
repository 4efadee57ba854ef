#pragma once
// Loads the assets of a battle, such as models and sounds, before the battle starts.
#include <string>

void loadBattleResources(const std::string& scene);
void loadScriptResources(int script);  // loads the assets of one action script (view/actions/ActorAtkInfo.h)
