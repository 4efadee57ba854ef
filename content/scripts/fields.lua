-- Fields of the game's classes that are worked out when they are read.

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

DispatcherName.LoginScene = DispatcherName  -- three events of the opening

-- The design tables: ConfigUtil.mConfigItemData[1001].Name. The game sees what a script changes there after ConfigUtil.ReInit().
local byId = {__index = function(rows, id) return math.tointeger(id) and rawget(rows, tostring(math.tointeger(id))) end}

computed(ConfigUtil, function(name)
  local rows = string.match(name, "^m(%w+)Data$")
  if not rows then return end
  require("Data/" .. rows)
  return setmetatable(_G[rows], byId)
end)
