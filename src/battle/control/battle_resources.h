#pragma once
// What a battle needs at once, loaded behind the loading page.
#include <string>

void loadBattleResources(const std::string& scene);
void loadScriptResources(int script);  // only what the action script of a skill shows and plays
