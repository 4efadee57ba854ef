-- Adds fields to the game's classes, for scripts only: NetWrapper.mState, DispatcherName.LoginScene, and the design tables.

local type = type  -- play scripts (tests/play) replace the global type()

local function computed(class, read, write)
  local meta = getmetatable(class)
  local index, assign = meta.__index, meta.__newindex
  function meta.__index(t, name)
    local value = read(name)
    if value == nil then return index(t, name) end
    return value
  end
  function meta.__newindex(t, name, value)
    if not (write and write(name, value)) then assign(t, name, value) end
  end
end

computed(NetWrapper, function(name) if name == "mState" then return NetWrapper.GetNetState() end end,
  function(name, value)
    if name ~= "mState" then return false end
    NetWrapper.SetNetState(value)
    return true
  end)

DispatcherName.LoginScene = DispatcherName  -- DispatcherName.LoginScene.X is the same as DispatcherName.X

-- Scripts read a design table in this way: ConfigUtil.mConfigItemData[1001].Name. Columns that a row doesn't set are 0 or empty.
-- A script that changes a table must then call ConfigUtil.ReInit(), so that the C++ code uses the change.
local byId = {__index = function(rows, id)
  local number = math.tointeger(id)
  return number and rawget(rows, tostring(number))
end}

-- For a table that the C++ code doesn't know: if rows have numbers as keys, replaces these keys by the ids, as text.
local function replaceNumbers(rows)
  local numbered = {}
  for key, row in pairs(rows) do if math.type(key) and type(row) == "table" and row.Id then numbered[key] = row end end
  for key in pairs(numbered) do rows[key] = nil end
  for _, row in pairs(numbered) do rows[tostring(math.tointeger(row.Id) or row.Id)] = row end
end

-- Returns a row with default values. A table and the type of its rows have the same name. So this function removes the table
-- from _G for a moment, to reach the type. Returns nil if the C++ code doesn't know the table, so there is no such type.
local function emptyRow(name)
  local rows = _G[name]
  _G[name] = nil
  local create = _G[name]
  _G[name] = rows
  local row = create and create()
  if name == "ConfigWarrior" then  -- ConfigWarriorCombat defines further columns of this table
    for column, value in pairs(ConfigWarriorCombat()) do rawset(row, column, value) end
  end
  return row
end

computed(ConfigUtil, function(name)
  local config = string.match(name, "^m(%w+)Data$")
  if not config then return end
  require("Data/" .. config)
  local rows = _G[config]
  if getmetatable(rows) then return rows end
  local empty = emptyRow(config)
  if not empty then
    replaceNumbers(rows)
  else
    ConfigUtil.ConvertRows(rows, config)
    local columns = {__index = empty, __newindex = getmetatable(empty).__newindex}  -- __newindex reports misspelt columns
    for _, row in pairs(rows) do setmetatable(row, columns) end
  end
  return setmetatable(rows, byId)
end)

-- Each table loads when it is first read, so GenClass only calls the callback that was given to Init.
local onLoaded
function ConfigUtil.Init(callback) onLoaded = callback end
function ConfigUtil.GenClass() if onLoaded then onLoaded() end end
