/*
 * Reads Lua modules, checks their signatures and runs them in one environment. When a script
 * requires a module, load() gets the file through LoadFile() and read(), keeps it in bytesInfo,
 * and returns the text behind the signature. The keys of bytesInfo are also the list of modules
 * that ReInit() unloads, so an entry stays until then even if its text was freed. Init() has to
 * run before LoadUI_LuaCode(), which uses the environment without checking it.
 */
#include "resources/LuaScriptManager.h"

#include "app/AppMain.h"
#include "data/LanguageManager.h"
#include "engine/digest.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/script/operations.h"
#include "engine/script/table.h"
#include "resources/AssetBundleManager.h"
#include "resources/ResourcesPreload.h"

LuaScriptManager& MainManager::Lua() { return LuaScriptManager::Instance(); }

namespace {

constexpr std::size_t signatureLength = 128;

const script::operations::Successors registration{{{"BattleManager", "BattleTime"},
                                                   {"BattleManager", "Citadels"},
                                                   {"BattleManager", "FocusBuff"},
                                                   {"BattleManager", "InspireBuff"},
                                                   {"BattleManager_result", "BattleManager"},
                                                   {"Com_BuildInfoNew", "FinishNow"},
                                                   {"WorldMapManager", "MapCities"}}};

// Removes all modules whose names match the Lua pattern `name`, so that the next `require` loads them again.
constexpr char removeModules[] = R"(
function removeRequiredByName(name)
  for _, modules in ipairs{package.preload, package.loaded} do
    for key in pairs(modules) do
      if string.find(tostring(key), name) then modules[key] = nil end
    end
  end
end)";

bool isSigned(std::string_view file) {
  // The size is tested first because substr() throws std::out_of_range if the file is shorter than
  // the signature.
  return file.size() >= signatureLength &&
         digest::isSigned(file.substr(signatureLength), file.substr(0, signatureLength), APPConst::sKey());
}

// Returns the script without its signature, or nothing if `file` has no value because there is no such script.
std::optional<std::string> verified(const std::string& module, const std::optional<std::string>& file) {
  if (!file) return {};
  // isSigned() would reject a short file too; the separate test only gives it a clearer message. A
  // file of exactly 128 bytes gets past it and, if its signature is valid, is an empty script.
  if (file->size() < signatureLength) throw script::ScriptError(module + " length less than 128!");
  if (!isSigned(*file)) throw script::ScriptError(module + " has invalid signature!");
  return file->substr(signatureLength);
}

}  // namespace

void LuaScriptManager::Init() {
  if (mLuaEnv) return;
  mLuaEnv = std::make_unique<script::Environment>([this](const std::string& module) { return load(module); });
  runMain();
}

void LuaScriptManager::runMain() {
  requireAlone("luaMain");
  // Hotfixes run after luaMain and one by one, so that a failing one doesn't keep the next from
  // running.
  for (const auto& [file, bundle] : MainManager::ABSystem().depInfoReader().infoMap())
    if (bundle.shortName.starts_with("mends/")) requireAlone(bundle.shortName);
}

// Runs a module. An error or an endless loop in the module doesn't affect other modules.
void LuaScriptManager::requireAlone(const std::string& module) {
  guarded("running the script " + module, [&] { mLuaEnv->run("require '" + module + "'"); });
}

void LuaScriptManager::ReInit() {
  if (!mLuaEnv) return;
  mLuaEnv->run(removeModules);
  lua_State* state = mLuaEnv->state();
  // This has to happen before bytesInfo is cleared, because its keys are the modules to unload. If
  // the old texts stayed, LoadFile() would return early and `require` would get the old scripts
  // again.
  for (const auto& [module, bytes] : bytesInfo) {
    lua_getglobal(state, "removeRequiredByName");
    script::push(state, module);
    script::call(state, 1, 0);
  }
  bytesInfo.clear();
  mLuaEnv->forget();  // removes the old scripts' hotfixes, and their event listeners without an owner
  runMain();
  LanguageManager::InitLanguageTable();
}

std::optional<std::string> LuaScriptManager::load(const std::string& module) {
  LoadFile(module);
  // at() finds an entry here even if there is no such file, because LoadFile() also stores a
  // missing text.
  return verified(module, bytesInfo.at(module));
}

// Reads the file each time and leaves bytesInfo alone, so ReInit() doesn't unload a module just
// because its text was requested here.
std::optional<std::string> LuaScriptManager::textOf(const std::string& module) { return verified(module, read(module)); }

void LuaScriptManager::LoadFile(const std::string& filename) {
  // A missing script counts as known too, so its error is logged once and the file isn't searched
  // for again until ReInit().
  if (bytesInfo.contains(filename)) return;
  auto bytes = read(filename);
  if (!bytes) logs::error("can not find lua file:{}", filename);
  bytesInfo.insert(filename, std::move(bytes));
}

// Returns the downloaded script if its signature is valid, otherwise the packaged one.
std::optional<std::string> LuaScriptManager::read(const std::string& module) {
  const auto packaged = "LuaCode/" + module;
  const auto file = MainManager::ABSystem().GetAssetBundleFullName(module).value_or(packaged);
  // The paths differ only if there is a copy other than the packaged one. Its signature is checked
  // here, because verified() would throw instead of falling back to the packaged script.
  if (files::newest(file) != files::content(packaged)) {
    auto bytes = files::readNewest(file);
    if (bytes && isSigned(*bytes)) return bytes;
    if (bytes) logs::error("the downloaded {} has an invalid signature, so the packaged version runs", module);
  }
  return files::readContent(packaged);
}

void LuaScriptManager::PreloadScrpts(const std::string& name) {
  MainManager::ResLoad().AddLoadFile(BundleType::SCRIPT, name, false);
}

void LuaScriptManager::Clearbytes(const std::string& name) {
  if (auto* bytes = bytesInfo.find(name)) bytes->reset();
}

// For example, "ConfigItem" frees the text of "Data/ConfigItem".
void LuaScriptManager::ClearConfigPackage(const std::string& configName) { Clearbytes("Data/" + configName); }

// Lua reads this as (require 'name').new(), so the module has to return a table with a function
// new(). Errors aren't caught here, unlike in requireAlone().
void LuaScriptManager::LoadUI_LuaCode(const std::string& name) { mLuaEnv->run("require '" + name + "'.new()"); }
