-- Runs the play script SCRIPT and adds a fault to each touch. The program scripts/sweep runs this file with many play scripts.
-- Environment variables:
-- HOW=refuse: the server refuses the request of each touch once. The player tries again, or returns to the city and repeats all
-- touches from there. He must then see what the script expects.
-- HOW=drop: the server's answer to each touch is lost, and the script may end early. At the end, the city screen must show the
-- server's data.
-- HOW=repeat: before each touch, the lists are scrolled, and the open screens load their data again, as at midnight. Nothing on
-- the screen may change or move, and no text may run across it a second time.
-- HOW=again: if a tap has cost something, the player taps the same spot again 0.2 seconds later, or as soon as the server has
-- answered. The second tap may cost the same again, but nothing else, even if another button has appeared at this spot.
-- HOW=hasty: the servers answer late. After a tap that changes something, such as a purchase, the player presses Back and taps the
-- same spot again before the answer arrives. The script must continue as if he had waited.
-- LATER=1: the fault affects the second message of a touch instead of the first. FROM: number of the first touch with a fault.
local script, how, from = os.getenv("SCRIPT"), os.getenv("HOW") or "refuse", tonumber(os.getenv("FROM") or "1")
provoke("")

local play = {}       -- the original commands, such as tap(), which add no faults
local calm = false
local touches = 0
local way, wasAtHome = {}, false  -- `way`: touches that led from the city to the current screen
local trouble                     -- description of a fault that may still have effects; nil: none

local function inCity() return not busy() and not cover("Page_CityUI/Btn_Mail") end

local function calmly(deed, ...)
  local before = calm
  calm = true
  fault("back")
  local result = table.pack(pcall(deed, ...))
  calm = before
  return table.unpack(result)
end

local waysOut = {"Page_SystemGuide/Btn_Skip", "Page_BattleGuide/Tran_talk", "Page_BattleGuide/Btn_click", "Btn_FieldSmall",
                 "Btn_pause_exit", "Btn_pause"}
local function staysInGame()
  if not shown("确定退出游戏？") then return false end
  play.tap("Page_popUp/Btn_calcel_2") wait(0.5)
  return true
end
local function leave()
  if staysInGame() then return end
  for _, button in ipairs(waysOut) do
    if not cover(button) then return play.tap(button) end
  end
  play.press("Back") wait(0.5)
  if not staysInGame() then return end  -- the game doesn't ask whether to quit, so Back has worked
  if not cover("Img_BackBtn") then play.tap("Img_BackBtn") end
end
local function goHome()
  for _ = 1, 20 do
    while busy() do wait(0.5) end
    if inCity() then return end
    leave() wait(1)
    -- Confirms a question such as whether to give up the battle, but not the question whether to quit the game.
    if not shown("确定退出游戏？") and not cover("Page_popUp/Btn_OK_2") then play.tap("Page_popUp/Btn_OK_2") end
  end
  error("can't return to the city", 0)
end

local function repeatWay(from)
  for i = from, #way do
    pcall(play[way[i].command], table.unpack(way[i]))
    if i < #way then wait(0.5) end
  end
end

-- Repeats the last touch. If the touched window has closed, first repeats the touches that open it.
local function repeatLastTouch()
  local from = #way
  local function isGone(touch)
    return touch.command == "type" or (touch.command == "tap" or touch.command == "drag") and cover(touch[1])
  end
  while from > 1 and isGone(way[from]) do from = from - 1 end
  if #way - from < 10 then repeatWay(from) end
end

-- Runs a command of the script. If it fails after a refused request, returns to the city and repeats all touches from there. The
-- command must then succeed.
local function insist(command, ...)
  local ok, why = pcall(play[command], ...)
  -- If a refused request has interrupted a tutorial, the tutorial starts again and covers the screen. The player skips it.
  if not ok and calmly(play.tap, "Page_SystemGuide/Btn_Skip", 1) then
    if command == "gone" then calmly(repeatWay, #way) end  -- repeats the last touch, because the tutorial received it
    ok, why = pcall(play[command], ...)
  end
  if not ok and not trouble then error(why, 0) end
  if ok then return end
  if how == "drop" then error(why, 0) end
  ok, why = calmly(function(...)
    goHome() repeatWay(1) play[command](...)
  end, ...)
  if not ok then error(("%s\n  after %s"):format(why, trouble), 0) end
end

-- Compares two descriptions of the screen. Returns the added and removed lines, except those of the controls in `restless`, which
-- change by themselves.
local function changes(before, now, restless)
  local all = {}
  for line in pairs(now) do all[#all + 1] = not before[line] and not restless[line:match("^%S+")] and "+ " .. line or nil end
  for line in pairs(before) do all[#all + 1] = not now[line] and not restless[line:match("^%S+")] and "- " .. line or nil end
  table.sort(all)
  return all
end
-- sees() ignores controls whose path contains one of these texts, because they can change without a touch.
local ignored = {"/eff", "Img_IconBg/Txt_GetNumer", "Effect", "Tran_Eff", "Glow", "Success", "NumberUp", "SpecialActivity",
                 "Page_BattleUI", "Page_DrawCard", "Img_treasureBox", "LittleRedDot", "Warnotice", "Tran_buff", "LU_Head",
                 "NewbieTask", "Page_HorseLamp", "Txt_GiftTime", "Page_StoryLine", "Page_chaptertask_pfb/Tran_Action",
                 "Page_ThuntList"}
local function sees()
  local lines, inBattle = {}, shown("Page_BattleUI")
  for line in appearance():gmatch("[^\n]+") do
    -- Ignores countdowns, and in a battle all objects in the world, because they change by themselves.
    local isIgnored = line:find("%d:%d%d") or inBattle and line:find(" stands at ", 1, true)
    for _, part in ipairs(ignored) do isIgnored = isIgnored or line:match("^%S+"):find(part, 1, true) end
    if not isIgnored then lines[line] = true end
  end
  return lines
end
local function staysWhereHeIs(what)
  step("TRIED " .. touches)
  wait(1) scrollLists() wait(0.5)  -- a list may still move for a moment after it has opened
  local first, restless = sees(), {}
  wait(2)
  local second = sees()
  for _, line in ipairs(changes(first, second, {})) do restless[line:match("^. (%S+)")] = true end
  lookAgain()
  till("the answers", function() return not answered() and "they are on their way" end) wait(3)
  local moved = changes(second, sees(), restless)
  scrollBack()
  if #moved > 0 then step(("MOVED before %d, %s: %s"):format(touches, what, table.concat(moved, " | ", 1, math.min(#moved, 6)))) end
end

-- Reads the marquee, until all notices that arrived at the login have run.
local function noticeRunsTwice()
  lookAgain()
  local last, haveRun = nil, {}
  for _ = 1, 200 do
    wait(1)
    local now = shown("Page_HorseLamp/Txt_Content") and text("Page_HorseLamp/Txt_Content") or nil
    if now ~= last and haveRun[now] then return step("MOVED at the end: this notice runs a second time: " .. now) end
    if now then haveRun[now] = true end
    last = now
  end
end

-- Lists the belongings that have decreased, such as money, items or generals.
local function losses(before, now)
  local all = {}
  local function countsOf(list)
    local counts = {}
    for thing, count in list:gmatch("([^\n]+): (%-?%d+)") do counts[thing] = tonumber(count) end
    return counts
  end
  now = countsOf(now)
  for thing, count in pairs(countsOf(before)) do
    if (now[thing] or 0) < count then all[#all + 1] = thing end
  end
  table.sort(all)
  return table.concat(all, ", ")
end
local function settles()
  wait(0.2)
  till("the answers", function() return not answered() and "they are on their way" end)
end
local function tapTwice(what)
  local before = belongings()
  play.tap(what) settles()
  local between = belongings()
  local cost = losses(before, between)
  if cost == "" then return end
  step("TRIED " .. touches)
  startTapAgain()
  repeat coroutine.yield() until idle()
  settles()
  local again = losses(between, belongings())
  if again ~= "" and again ~= cost then
    step(("MOVED at %d, tap %s: the first tap has cost %s, the second %s"):format(touches, what, cost, again))
  end
end

local function tapHastily(what)
  play.tap(what)
  for _ = 1, 4 do if not changing() then coroutine.yield() end end
  if not changing() or shown("Page_BattleUI") then return end  -- in a battle, Back asks whether to quit the game
  step(("TRIED %d %s"):format(touches, what))
  play.press("Back")
  if changing() then startTapAgain() repeat coroutine.yield() until idle() end
  settles()
end

local function touch(command, ...)
  if calm then return play[command](...) end
  if how == "hasty" then
    touches = touches + 1
    if command == "tap" and touches >= from and connected() and not busy() then return tapHastily(...) end
    return play[command](...)
  end
  if how == "again" then
    touches = touches + 1
    if command == "tap" and touches >= from and connected() and not busy() then return tapTwice(...) end
    return play[command](...)
  end
  if how == "repeat" then
    touches = touches + 1
    if touches >= from and connected() and not busy() then staysWhereHeIs(command .. " " .. tostring(...)) end
    return play[command](...)
  end
  local atHome = inCity()
  if command == "follow" or atHome and not wasAtHome then way = {} end
  wasAtHome = atHome
  touches = touches + 1
  local wasInGame = connected()
  fault("back") refusal()
  if touches >= from and wasInGame then fault(how .. " +" .. (os.getenv("LATER") or 0)) end
  insist(command, ...)
  way[#way + 1] = {command = command, ...}
  local what = ("%d, %s %s"):format(touches, command, way[#way][1])
  if how == "refuse" then trouble = nil end  -- a refusal affects only one touch; a lost answer also affects later touches
  wait(0.5)
  if wasInGame and not connected() then
    trouble = "a lost answer at " .. what
    till("the way back into the game", function() return not connected() and "it has no end" end, 60)
    wait(3)
  end
  local no = refusal()
  if not no then return end
  trouble = no .. " at " .. what
  wait(1)  -- the player reads the reason
  -- Some touches take effect although the server refuses one of their requests, so the player doesn't repeat them. For example,
  -- the army marches even if its new line-up is refused.
  local leaves = command == "press" or no:find("HELP_FAST") or what:find("Btn_Fighting") and no:find("ARMYCHANGE")
  if not leaves then calmly(repeatLastTouch) end
end

for _, command in ipairs{"tap", "drag", "open", "follow", "fight", "look", "type", "press"} do
  play[command] = _G[command]
  _G[command] = function(...) touch(command, ...) end
end
for _, command in ipairs{"waitFor", "waitForWords", "gone"} do
  play[command] = _G[command]
  _G[command] = function(...)
    if calm then return play[command](...) end
    if trouble and how == "drop" then return wait(1) end  -- doesn't check the screen, because an answer was lost
    insist(command, ...)
  end
end
for _, command in ipairs{"comeBack", "gm"} do
  local plain = _G[command]
  _G[command] = function(...)
    local ok, why = calmly(plain, ...)
    if not ok then error(why, 0) end
  end
end
screenshot, looksRight = function() end, function() end
local believe = assert
function assert(ok, why)
  return believe(ok, ("%s\n  after %s"):format(why or "it isn't as it should be", trouble))
end

local ok, why = pcall(dofile, script)
if not ok and not (how == "drop" and trouble) then error(("STOPPED at %d: %s"):format(touches, why), 0) end
if not ok then step(("ENDED at %d, after %s"):format(touches, trouble)) end
if how == "hasty" then return end
calm = true
fault("back")
goHome()
if how == "drop" then seesWhatIs() end
if how == "repeat" and from == 1 then noticeRunsTwice() end
