#pragma once
// Loads the assets of a battle while the loading page is shown.
#include <string>

void loadBattleResources(const std::string& scene);
void loadScriptResources(int script);  // loads only the effects and sounds of a skill's action script
