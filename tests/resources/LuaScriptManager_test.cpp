#include "resources/LuaScriptManager.h"

#include <fstream>

#include "app_fixture.h"
#include "engine/script/stack.h"

namespace {

class Scripts : public WithApp {
protected:
  LuaScriptManager& lua = MainManager::Lua();

  template <class T>
  T evaluate(const std::string& expression) {
    lua.mLuaEnv->run("answer = " + expression);
    lua_getglobal(lua.mLuaEnv->state(), "answer");
    return script::read<T>(lua.mLuaEnv->state(), -1);
  }
};

TEST_F(Scripts, RunPackagedModulesAndDesignTables) {
  lua.Init();
  lua.mLuaEnv->run("require 'Data/ConfigItem'");
  EXPECT_EQ(evaluate<int>("ConfigItem['69990301'].Id"), 69990301);
}

}  // namespace
