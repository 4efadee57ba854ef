#pragma once
// Design tables of a test's own, in place of those that the game ships.
#include "app_fixture.h"
#include "data/ConfigUtil.h"
#include "engine/script/environment.h"
#include "resources/LuaScriptManager.h"

class WithTables : public WithApp {
protected:
  ~WithTables() override { ConfigUtil::ReInit(); }

  // rows("ConfigTask", "['1'] = {Id = 1}, ...")
  static void rows(const std::string& table, const std::string& text) {
    auto& scripts = MainManager::Lua();
    scripts.Init();
    scripts.mLuaEnv->run("package.loaded['Data/" + table + "'] = true\n" + table + " = {" + text + "}");
    ConfigUtil::ReInit();
  }
};
