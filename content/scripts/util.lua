-- Functions of Util for scripts. Some exist only in Lua, others accept more arguments than in C++.

local type = type  -- play scripts (tests/play) replace the global type()

-- Scripts can write Util.DelayCall(2, page, function(page) ... end). After 2 seconds, the function is called with `page`.
for _, name in ipairs{"DelayCall", "CreateTimer"} do
  Util[name] = nil  -- restores the built-in function, because an update may run this file again
  local begin = Util[name]
  Util[name] = function(seconds, ...)
    local given = table.pack(...)
    local last = 1
    while last < given.n and type(given[last]) ~= "function" do last = last + 1 end
    if last == 1 then return begin(seconds, ...) end
    return begin(seconds, function() given[last](table.unpack(given, 1, last - 1)) end)
  end
end

function Util.Clear() end  -- does nothing: delayed calls and timers continue

function Util.ClearMemory()
  MainManager.ABSystem():UnloadUnusedBundle()
  collectgarbage()
end

function Util.CallAction(act) if act then act() end end

-- Sets the attribute `id` of a general, unless the general already has this attribute.
function Util.SetCombatProperty(id, CombatProperty, va) CombatProperty[id] = CombatProperty[id] or va end
