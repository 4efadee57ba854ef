-- The first player wants to defend a city of his clan, but leaves before the server finds an opponent. The second player attacks
-- the city and fights its computer-controlled guards.
local here, there, defends = os.getenv("OWN_DATA"), os.getenv("OTHER_DATA"), os.getenv("LORD") == "first"
local function tell(file) assert(io.open(here .. "/" .. file, "w")):close() end
local function await(file)
  local last = os.time() + 120
  while not io.open(there .. "/" .. file) do assert(os.time() < last, "the other client didn't write the file " .. file) wait(0.1) end
end

comeBack()
if defends then gm(900) gm(904, "802") tell("holds it") else gm(902) await("holds it") end
gm(11)
tap("Btn_WorldBig") waitFor("Btn_Bandits", 30) gone("Page_LoadLayer")
look("city802_PZ") tap("city802_PZ") tap("btnItem0/Img_CityInfoBtn") waitFor("洛阳-西城墙")

if not defends then await("left") end
tap("Btn_AtkOrDef") tap("Btn_OneKeyArray") tap("Btn_Fighting") gone("Page_PreBattle")
if defends then
  waitFor("Btn_matchingCancle") screenshot("siege 1 waits") tap("Btn_closeMatching") press("Back") gone("Page_BigMapPvp")
  wait(1) tell("left")
  wait(20) assert(not shown("Page_BattleUI"))
else
  waitFor("Page_BattleUI", 120) screenshot("siege 2 meets the guard")
end
