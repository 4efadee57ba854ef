-- Finds types by name, and creates values of these types. A prefix such as "System." is ignored. A script can also call a type to
-- create a value with default content, for example PopUpData(). Lists and dictionaries are plain Lua tables.

local type = type  -- play scripts (tests/play) replace the global type()

local function plain(initial) return setmetatable({}, {__call = function() return initial end}) end
local function container() return setmetatable({}, {__call = function() return {} end}) end

local basic = {
  Boolean = plain(false), String = plain(""), Single = plain(0.0), Double = plain(0.0), Object = container(),
  Byte = plain(0), Int16 = plain(0), UInt16 = plain(0), Int32 = plain(0), UInt32 = plain(0), Int64 = plain(0), UInt64 = plain(0),
  DateTime = plain(0), TimeSpan = plain(0),
}

LuaScriptHelper = {}

function LuaScriptHelper.GetTypeByName(typeName)
  local name = string.match(typeName, "[%w_]+$")
  local found = basic[name] or _G[name]
  return type(found) == "table" and getmetatable(found) and found or nil
end

local function known(name) return LuaScriptHelper.GetTypeByName(name) or error("there is no type " .. tostring(name), 3) end

function LuaScriptHelper.MakeGenericListType(itemType)
  return itemType and container() or error("a list needs the type of its elements", 2)
end

function LuaScriptHelper.MakeGenericDictionaryType(keyType, valueType)
  return keyType and valueType and container() or error("a dictionary needs the types of its keys and values", 2)
end

function LuaScriptHelper.CreateClassInstance(clsName) return known(clsName)() end
function LuaScriptHelper.CreateListInstance(itemType) return known(itemType) and {} end
function LuaScriptHelper.CreateDictionaryInstance(keyType, valueType) return known(keyType) and known(valueType) and {} end
