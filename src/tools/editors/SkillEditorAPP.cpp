// Component for scenes of developer tools: starts the Lua environment, and loads two design tables for the scripts.
#include "engine/log.h"
#include "engine/world/authored.h"
#include "resources/LuaScriptManager.h"

class SkillEditorAPP : public Behaviour {
  void onStart() override {
    MainManager::Lua().Init();
    for (const auto* table : {"ConfigTemplace", "ConfigActivity"})
      MainManager::Lua().mLuaEnv->run(fmt::format("require 'Data/{}'", table));
  }
};

static const world::Authored<SkillEditorAPP> authored{"SkillEditorAPP", {}};
