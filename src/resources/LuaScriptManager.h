#pragma once
// The one environment that all scripts run in. Every script reaches it through here: the downloaded copy where there is
// one, else the packaged one, and only if its signature holds. Modules are named "luaMain" or "Data/ConfigItem".
#include <memory>
#include <optional>
#include <string>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/ordered_map.h"
#include "engine/script/environment.h"

class LuaScriptManager : public Singleton<LuaScriptManager> {
public:
  std::unique_ptr<script::Environment> mLuaEnv;  // none until Init
  bool required = false;                         // for scripts: nothing else reads it

  // A script that fails does so towards whoever ran it, with the interpreter's message as a ScriptError.
  void Init();    // once; runs luaMain
  void ReInit();  // when scripts have changed: forgets every module, and runs luaMain again

  void LoadFile(const std::string& filename);              // reads a script ahead
  void PreloadScrpts(const std::string& name);             // with the next preload
  void Clearbytes(const std::string& name);                // what was read of it; the module stays
  void ClearConfigPackage(const std::string& configName);  // the same for a design table that has been read
  void LoadUI_LuaCode(const std::string& name);            // requires the module and calls its new()

private:
  friend Singleton;
  LuaScriptManager() = default;

  // Released ones stay by name, so that ReInit knows every module that has come through here.
  OrderedMap<std::string, std::optional<std::string>> bytesInfo;

  void runMain();
  void requireAlone(const std::string& module);
  std::optional<std::string> load(const std::string& module);
  static std::optional<std::string> read(const std::string& module);
};
