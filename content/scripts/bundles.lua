-- Manages templates (screens, models and other resources) that scripts load, and assets that several templates share. A bundle
-- is a table with the functions LoadAsset(name) and Unload(withAssets). OpenBundle creates such tables.

local UI, MAT, TXT, SPINE = 0, 4, 5, 10
local NOT_LOAD, LOADING, LOADED = 0, 1, 2

local function warn(...) UTLog.Warn(string.format(...)) end
local function fail(...) UTLog.Error(string.format(...)) end

local function nameOf(kind)
  for name, number in pairs(BundleType) do
    if number == kind then return name end
  end
end

local function position(list, value)
  for i, each in ipairs(list) do
    if each == value then return i end
  end
end

local function byKind()
  local kinds = {}
  for kind = UI, SPINE do kinds[kind] = {} end
  return setmetatable(kinds, {__index = function(_, kind) error("there are no resources of the kind " .. tostring(kind), 3) end})
end

-- Loads a resource, and calls callback(resource, logic). The resource is an object or a text, or nil if it can't be loaded.
-- Older scripts leave out `kind` for layouts, and `logic`. They expect a text as second argument of the callback.
function ResourceManager.Load(name, callback, kind, logic)
  ResourceManager.LoadResource(name, function(object, text) callback(object or text, logic or text) end, kind or UI)
end

-- Loads a resource and passes its bundle to the callback. Passes nil if the resource can't be loaded.
function OpenBundle(name, kind, callback)
  ResourceManager.LoadResource(name, function(object, text)
    if object then MainManager.Pool():AddObjectPoolRes(object) end
    local asset = object or text
    callback(asset and {
      LoadAsset = function(_, wanted) return wanted == name and asset or nil end,
      Unload = function(_, withAll)
        if withAll and object then MainManager.Pool():BackObjectPoolRes(object) end
      end,
    })
  end, kind)
end

-- --- shared assets: an asset stays loaded while a template uses it --------------------------------------------------------

BundleDependManager = {}
local assets = byKind()

local function shelf(kind) return assets[kind == MAT and UI or kind] end  -- atlases are stored with the assets of screens

function BundleDependManager.InitDependAsset(name, kind)
  if shelf(kind)[name] then return false end
  shelf(kind)[name] = {state = NOT_LOAD, refPrefabs = {}}
  return true
end

function BundleDependManager.SetDependAsset(name, asset, bundle, prefab, kind)
  local it = shelf(kind)[name]
  if not it then return fail("Please init %s at head!!", name) end
  it.asset, it.assetbundle, it.state = asset, bundle, LOADING
  if bundle and not position(it.refPrefabs, prefab) then
    table.insert(it.refPrefabs, prefab)
    it.state = LOADED
  end
end

function BundleDependManager.IsExist(name, kind) return shelf(kind)[name] ~= nil end

function BundleDependManager.IsLoaded(name, kind)
  local it = shelf(kind)[name]
  return it ~= nil and it.asset ~= nil
end

function BundleDependManager.AssetAddRef(name, prefab, kind)
  if not BundleDependManager.IsLoaded(name, kind) then return end
  if not prefab or prefab == "" then return fail("prefab name is null!") end
  local it = shelf(kind)[name]
  if not position(it.refPrefabs, prefab) then table.insert(it.refPrefabs, prefab) end
  return it.asset
end

function BundleDependManager.Release(name, prefab, kind)
  local it = shelf(kind)[name]
  if not it then return end
  if it.asset then
    local at = position(it.refPrefabs, prefab)
    if at then table.remove(it.refPrefabs, at) end
    if #it.refPrefabs > 0 then return end
    if it.assetbundle then it.assetbundle:Unload(true) end
  elseif it.state == LOADING then
    warn("%s is loading , release failed!", name)
  end
  shelf(kind)[name] = nil
end

function BundleDependManager.IsPublicAsset(name) return false end  -- false: scripts may unload every asset

function BundleDependManager.UnloadBundle(name, kind)
  local it = kind == UI and shelf(kind)[name]
  if not it or not it.assetbundle then return end
  it.assetbundle:Unload(false)
  it.assetbundle = nil
end

-- --- templates -----------------------------------------------------------------------------------------------------------

BundlePrefabManager = {}
local prefabs = byKind()

local function releaseAssets(it, name, kind, except)
  for _, list in ipairs{it.dependence or {}, it.dynamicDepend or {}} do
    for _, asset in ipairs(list) do
      if asset ~= except then BundleDependManager.Release(asset, name, kind) end
    end
  end
end

local function answer(it, prefab)
  local waiting = it.waiting
  it.waiting = {}
  for _, who in ipairs(waiting) do
    if it.loadedcallback then it.loadedcallback(prefab, who.logic) end
  end
end

-- Returns true if the template is new. Then the caller must load the template's bundle and pass it to SetPrefab, which calls
-- `callback`. If several callers wait for the same template, the first caller's callback is called for each of them.
function BundlePrefabManager.InitPrefab(name, kind, callback, logic, permanent)
  local it = prefabs[kind][name]
  if not it then
    prefabs[kind][name] = {state = NOT_LOAD, loadedcallback = callback, waiting = {{logic = logic}}, permanent = permanent}
    return true
  end
  it.permanent = permanent
  if it.state ~= LOADED then table.insert(it.waiting, {logic = logic})
  elseif callback then callback(it.prefab, logic) end
  return false
end

function BundlePrefabManager.SetPrefab(name, kind, bundle, uses)
  local it = prefabs[kind][name]
  if not it then
    warn("这是需要被释放的资源:%s", name)
    if bundle then bundle:Unload(true) end
    return
  end
  it.dependence = uses or it.dependence
  if not bundle then
    it.state = LOADING
    return
  end
  it.prefab = bundle:LoadAsset(name)
  if not it.prefab then
    fail("AssetBundle loadasset failed! prefab: %s type: %s", name, nameOf(kind))
    return BundlePrefabManager.OnExceptionProcess(name, nil, kind)
  end
  it.state = LOADED
  bundle:Unload(false)
  for _, asset in ipairs(it.dependence or {}) do BundleDependManager.AssetAddRef(asset, name, kind) end
  answer(it, it.prefab)
end

function BundlePrefabManager.GetPrefab(name, kind)
  local it = prefabs[kind][name]
  if it and it.state ~= LOADED then warn("%s is loading", name) end
  return it and it.prefab
end

function BundlePrefabManager.IsExist(name, kind) return prefabs[kind][name] ~= nil end

function BundlePrefabManager.IsLoaded(name, kind)
  local it = prefabs[kind][name]
  return it ~= nil and it.state == LOADED
end

function BundlePrefabManager.GetDependceAsset(name, kind)
  local it = prefabs[kind][name]
  return it and it.dependence
end

function BundlePrefabManager.IsAllDependentReady(name, kind)
  local uses = BundlePrefabManager.GetDependceAsset(name, kind)
  if not uses then
    fail("%s is not init, please check %s file is updated!", name, nameOf(kind))
    return false
  end
  for _, asset in ipairs(uses) do
    if not BundleDependManager.IsLoaded(asset, kind) then return false end
  end
  return true
end

function BundlePrefabManager.AddDynamicDepend(name, asset, kind)
  local it = prefabs[kind][name]
  if not it then return false end
  it.dynamicDepend = it.dynamicDepend or {}
  if not position(it.dynamicDepend, asset) then table.insert(it.dynamicDepend, asset) end
  return true
end

function BundlePrefabManager.ReleasDynamicDepend(name, asset, kind)
  local it = prefabs[kind][name]
  if not it then return end
  local problem = not it.dynamicDepend and "depends is null" or not BundleDependManager.IsExist(asset, kind) and "it is not Exist" or
                      not BundleDependManager.IsLoaded(asset, kind) and "it is not loaded"
  if problem then return warn("ReleasDynamicAtlas %s from %s failed! because %s", asset, name, problem) end
  local at = position(it.dynamicDepend, asset)
  if at then table.remove(it.dynamicDepend, at) end
  BundleDependManager.Release(asset, name, kind)
end

function BundlePrefabManager.Release(name, kind)
  local it = prefabs[kind][name]
  if not it then return fail("Release %s failed, because it is not exist!", name) end
  if it.permanent then return end
  releaseAssets(it, name, kind)
  if it.state ~= LOADED and it.loadedcallback then warn("%s 还未加载完， 回调取消", name) end
  prefabs[kind][name] = nil
end

-- Call it if a template or one of its assets can't be loaded. Removes the template and calls its callback with nil.
-- `asset`: the asset that failed, or nil if the template itself failed.
function BundlePrefabManager.OnExceptionProcess(name, asset, kind)
  local it = prefabs[kind][name]
  if not it then return end
  if asset and asset ~= "" then releaseAssets(it, name, kind, asset) end
  prefabs[kind][name] = nil
  warn("%sOn Exception!", name)
  answer(it, nil)
end

-- Releases all templates that aren't permanent, except screens, atlases and texts. Also releases the assets that were added to
-- screens and atlases with AddDynamicDepend.
function BundlePrefabManager.ReleaseAll()
  for kind = UI, SPINE do
    local names = {}
    for name in pairs(prefabs[kind]) do table.insert(names, name) end
    for _, name in ipairs(names) do
      if kind == UI or kind == MAT then
        for _, asset in ipairs(prefabs[kind][name].dynamicDepend or {}) do BundleDependManager.Release(asset, name, UI) end
      elseif kind ~= TXT then
        BundlePrefabManager.Release(name, kind)
      end
    end
  end
end
