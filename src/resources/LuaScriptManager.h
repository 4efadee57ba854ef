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
  bool required = false;                         // not used

  // If a script fails, Init() and ReInit() log the error, and the game continues.
  void Init();    // creates the environment, then runs luaMain and the hotfixes; further calls do nothing
  void ReInit();  // call it after scripts have been updated: unloads all modules, then runs luaMain and the hotfixes again

  // Returns a script's text for another Lua environment. Returns nothing if there is no such script, and throws ScriptError if
  // its signature is invalid.
  static std::optional<std::string> textOf(const std::string& module);

  void LoadFile(const std::string& filename);              // reads the text of a script, but doesn't run it
  void PreloadScrpts(const std::string& name);             // adds a script to the list of files to preload
  void Clearbytes(const std::string& name);                // frees the text of a script; the loaded module stays
  void ClearConfigPackage(const std::string& configName);  // frees the text of a table's script; `configName` is the table's name
  void LoadUI_LuaCode(const std::string& name);            // loads the module and calls its new(); can throw ScriptError

private:
  friend Singleton;
  LuaScriptManager() = default;

  // Texts of scripts, keyed by module name. Clearbytes() deletes only the text, because ReInit() needs the names of all modules.
  OrderedMap<std::string, std::optional<std::string>> bytesInfo;

  void runMain();
  void requireAlone(const std::string& module);
  std::optional<std::string> load(const std::string& module);
  static std::optional<std::string> read(const std::string& module);
};
