-- Two players fight for a county city. When the battle begins, one of them loses the connection to the fight server. He
-- reconnects and continues the battle.
local here, there = os.getenv("OWN_DATA"), os.getenv("OTHER_DATA")
local function tell(file, word) assert(io.open(here .. "/" .. file, "w")):write(word):close() end

comeBack()
gm(11) gm(os.getenv("LORD") == "first" and 900 or 902)
tap("Btn_WorldBig") waitFor("Btn_Bandits", 30) gone("Page_LoadLayer")
look("city701_PZ") tap("city701_PZ") tap("btnItem0/Img_CityInfoBtn") waitFor("Page_MetroPvpState", 30)
tap("Btn_Begin") tap("Btn_OneKeyArray")
tell("at the county", "")
local last = os.time() + 120
while not io.open(there .. "/at the county") do assert(os.time() < last, "the other client doesn't come") wait(0.1) end
tap("Btn_Fighting") waitFor("Page_BattleUI", 120)
waitFor("Page_BattleSettlement", 400) gone("Page_BattleUI") wait(1.5) screenshot("county 1 settled")
local outcome = shown("Img_victory") and "won" or "lost"
tap("Img_Recont") waitFor("Txt_ShanghaiMy") screenshot("county 2 harm")
local own, enemy = text("Sol_MyEndBattle(Clone)/Txt_ShanghaiMy"), text("Sol_DefEndBattle(Clone)/Txt_ShanghaiMy")
tell("outcome", table.concat({outcome, own, enemy}, " ")) tap("Img_BtnClose")
