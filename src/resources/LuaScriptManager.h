#pragma once
// The Lua environment of all scripts. It loads scripts with valid signatures only, and prefers a downloaded copy to the packaged
// one. Modules have names such as "luaMain" or "Data/ConfigItem".
#include <memory>
#include <optional>
#include <string>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/ordered_map.h"
#include "engine/script/environment.h"

class LuaScriptManager : public Singleton<LuaScriptManager> {
public:
  std::unique_ptr<script::Environment> mLuaEnv;  // null until Init()
  bool required = false;                         // only used by scripts

  // Init() and ReInit() only log errors of scripts, so the game continues.
  void Init();    // creates the environment and runs luaMain; further calls do nothing
  void ReInit();  // called after an update of scripts: forgets all modules and runs luaMain again

  void LoadFile(const std::string& filename);              // reads a script in advance
  void PreloadScrpts(const std::string& name);             // adds a script to the next preload
  void Clearbytes(const std::string& name);                // releases the text of a script; its module stays loaded
  void ClearConfigPackage(const std::string& configName);  // like Clearbytes, for the script of a design table
  void LoadUI_LuaCode(const std::string& name);            // loads the module and calls its new(); can throw ScriptError

private:
  friend Singleton;
  LuaScriptManager() = default;

  // Texts of the scripts by module. Released scripts keep their entry, because ReInit() needs the names of all modules.
  OrderedMap<std::string, std::optional<std::string>> bytesInfo;

  void runMain();
  void requireAlone(const std::string& module);
  std::optional<std::string> load(const std::string& module);
  static std::optional<std::string> read(const std::string& module);
};
