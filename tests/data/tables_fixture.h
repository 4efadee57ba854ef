#pragma once
// Lets a test replace the shipped design tables by its own rows.
#include "app_fixture.h"
#include "data/ConfigUtil.h"
#include "engine/script/environment.h"
#include "resources/LuaScriptManager.h"

class WithTables : public WithApp {
protected:
  ~WithTables() override { ConfigUtil::ReInit(); }

  // Replaces the rows of a table: rows("ConfigTask", "['1'] = {Id = 1}, ...")
  static void rows(const std::string& table, const std::string& text) {
    auto& scripts = MainManager::Lua();
    scripts.Init();
    scripts.mLuaEnv->run("package.loaded['Data/" + table + "'] = true\n" + table + " = {" + text + "}");
    ConfigUtil::ReInit();
  }
};
