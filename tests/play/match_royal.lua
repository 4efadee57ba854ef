-- Two players search for an opponent in the contest for a royal city. One loses the connection when the server names his
-- opponent, so the battle doesn't begin. Both search again and fight each other.
local here, there = os.getenv("OWN_DATA"), os.getenv("OTHER_DATA")
local function search(file)
  tap("Btn_Match", 30) tap("Btn_OneKeyArray")
  assert(io.open(here .. "/" .. file, "w")):close()
  local last = os.time() + 120
  while not io.open(there .. "/" .. file) do assert(os.time() < last, "the other client doesn't search") wait(0.1) end
  tap("Btn_Fighting")
end

comeBack()
gm(11) gm(os.getenv("LORD") == "first" and 900 or 902) gm(903)
tap("Btn_WorldBig") waitFor("Btn_Bandits", 30) gone("Page_LoadLayer")
look("city601_PZ") tap("city601_PZ") tap("btnItem0/Img_CityInfoBtn")
search("searches") search("searches again") waitFor("Page_BattleUI", 120) screenshot("royal field")
