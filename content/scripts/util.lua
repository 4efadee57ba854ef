-- Operations of Util that only scripts ask for, or otherwise than the game does.

-- Util.DelayCall(2, page, function(page) ... end): what stands before the function is handed to it.
for _, name in ipairs{"DelayCall", "CreateTimer"} do
  Util[name] = nil  -- the built-in one again, where an update has read this anew
  local begin = Util[name]
  Util[name] = function(seconds, ...)
    local given = table.pack(...)
    local last = 1
    while last < given.n and type(given[last]) ~= "function" do last = last + 1 end
    if last == 1 then return begin(seconds, ...) end
    return begin(seconds, function() given[last](table.unpack(given, 1, last - 1)) end)
  end
end

function Util.Clear() end  -- delayed calls and timers outlive it, and nothing else runs here

function Util.ClearMemory()
  MainManager.ABSystem():UnloadUnusedBundle()
  collectgarbage()
end

function Util.CallAction(act) if act then act() end end

-- An attribute that a general has already keeps its value.
function Util.SetCombatProperty(id, CombatProperty, va) CombatProperty[id] = CombatProperty[id] or va end
