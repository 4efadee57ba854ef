-- Taps controls and reports those that do nothing: afterwards, the screen shows the same, there is no message, and no request was
-- sent. The program scripts/sweep runs this file.
-- Environment variables:
-- WAYS: a file with one line for each control. The line begins with a navigation link, or "city". Then follow the controls to tap
-- one after another, separated by tabs. Only the last one is examined. Each line starts again in the city.
-- REPORT: the file for the results: WAY and the line; then SILENT if the last control does nothing, otherwise FOUND and the path
-- of each control that can be tapped next.
provoke("")
local results = io.open(os.getenv("REPORT"), "w")
results:setvbuf("line")
-- Controls that may do nothing, by a part of their paths:
local excused = {
  "Btn_feedback", "Btn_GoTollamForum",                       -- open a web page
  "SolBtnTag", "Btn_Normal", "Tog_Martial", "Offer_", "Sol_SrollItem", "Sol_AutumnItem", "Sol_sevenPtitleitemone",  -- already open
  "Btn_reset", "Price_Minus",                                -- have nothing to reset or to lower
  "RImg_Model", "PreBattleWarriorItem", "Sol_SoldiersItem",  -- are dragged
  "Tran_ThePartyAtmosphere", "Page_ActivityLevel_pfb/Tran_Stars", "Sol_MapEventWarriorItem",  -- only show something
  "Page_GMAssistant",                                        -- is for testers
}

local function settle()
  wait(0.5)
  till("the answers", function() return (busy() or not answered()) and "they are on their way" end)
  wait(0.3)
end

local function sees()
  local lines = {}
  for line in appearance():gmatch("[^\n]+") do lines[line] = line:match("^%S+") end
  return lines
end
-- Calls `each` with the path of everything that has appeared, disappeared, moved or got another text.
local function compare(before, now, each)
  for line, path in pairs(now) do if not before[line] then each(path) end end
  for line, path in pairs(before) do if not now[line] then each(path) end end
end

local restless = {}  -- paths of everything that changes without a tap
local function doesNothing(control)
  local before = sees()
  for _ = 1, 5 do
    wait(0.2)
    local now = sees()
    compare(before, now, function(path) restless[path] = true end)
    before = now
  end
  if not tapControl(control) then return end
  local changed = false
  for frame = 1, 60 do
    coroutine.yield()
    if frame % 10 == 0 then compare(before, sees(), function(path) changed = changed or not restless[path] end) end
    if changed or busy() or not answered() or shown("Page_HurryTemplate") then return false end
  end
  return true
end

-- Opens the screen and taps the controls except the last one, which it returns.
local function follows(way)
  follow("Function_map_land") settle()
  local link, taps = way:match("^([^\t]+)\t?(.*)")
  if link ~= "city" then follow(link) settle() end
  local last
  for control in taps:gmatch("[^\t]+") do
    if last then tapControl(last) settle() end
    last = control
  end
  return last
end

-- Some controls do nothing in their present state, such as the tab that is already open, or "-" beside the lowest number. They
-- work if they do something after a tap on a control beside them, or on another row of their list.
local function worksLater(way, control)
  local function kind(path) return path:gsub("%d+", ""):gsub(" $", "") end
  local function parent(path) return path:match(".*/") end
  local function grandparent(path) return path:match("(.*/)[^/]*/") end
  local beside, isAdded = {}, {[control] = true}
  for _, relation in ipairs{parent, kind, grandparent} do
    for other in controls():gmatch("[^\n]+") do
      if not isAdded[other] and relation(other) == relation(control) then beside[#beside + 1], isAdded[other] = other, true end
    end
  end
  for i = 0, math.min(#beside, 5) do  -- 0: taps the control again without another one before
    follows(way)
    if i > 0 then tapControl(beside[i]) settle() end
    if doesNothing(control) == false then return true end
  end
  return #beside == 0 and control:find("GridLayoutGroup/[^/]+$")  -- the only row of a list may already be chosen
end

comeBack()
gm(11) gm(12) gm(14) gm(900) settle()
for way in io.lines(os.getenv("WAYS")) do
  results:write("WAY ", way, "\n")
  local control, isExcused = follows(way), false
  for _, name in ipairs(excused) do isExcused = isExcused or control and control:find(name, 1, true) end
  if control and doesNothing(control) and not isExcused and not worksLater(way, control) then results:write("SILENT\n")
  else
    settle()
    for each in controls():gmatch("[^\n]+") do results:write("FOUND ", each, "\n") end
  end
end
