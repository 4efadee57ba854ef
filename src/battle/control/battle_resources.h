#pragma once
// Loads the assets of a battle, such as models and sounds, before the battle starts.
#include <string>

void loadBattleResources(const std::string& scene);
// Loads the assets of one action script, which defines how a skill looks and sounds (view/actions/ActorAtkInfo.h).
void loadScriptResources(int script);
// Loads the effects and sounds that artists have attached to a model, for battles and for screens that show the model.
void loadModelResources(const std::string& model);
