-- Two clients run this script at the same time. Their players fight a practice battle. Each client stores the result in a file.
local here, there = os.getenv("OWN_DATA"), os.getenv("OTHER_DATA")
local function tell(file, word) assert(io.open(here .. "/" .. file, "w")):write(word):close() end

-- Stores how many soldiers each general has left. Both clients must store the same.
hotfix("BattleManager.EndBattle", function(self)
  local left = {}
  for camp = 0, 1 do
    for _, group in ipairs(self:GetArmyData(camp).mAllSoldierMap) do
      left[#left + 1] = group.ID .. "=" .. (group.formation and group.formation:SoldiersNum() or "waits")
    end
  end
  if not self.mBattleEnd then tell("armies", table.concat(left, "\n")) end
  return original()
end)

comeBack()
gm(11)
follow("FieldBuild_battle_activity") tap("Btn_PipeiLianxi") gone("Page_DrillBattle")
waitFor("上阵武将 0/6") gone("Page_NetWait") tap("Btn_OneKeyArray") waitFor("上阵武将 3/6")

step("waits for the other: a search doesn't last")
tell("ready", "")
local last = os.time() + 120
while not io.open(there .. "/ready") do assert(os.time() < last, "the other client doesn't come") wait(0.1) end
tap("Btn_Fighting")

step("fights")
waitFor("Page_BattleUI", 240)
pcall(function()  -- on a slow machine the other client may have ended the battle already
  tap("Btn_Automatic", 30) wait(2) tap("Btn_skill") wait(8) screenshot("duel 1 fight")
end)
waitFor("Page_BattleSettlement", 400) gone("Page_BattleUI") wait(1.5) screenshot("duel 2 settled") assert(not shown("Txt_ScoreUP"), "practice brings no score")
local outcome = shown("Img_victory") and "won" or "lost"
tap("Img_Recont") waitFor("Txt_ShanghaiMy") screenshot("duel 3 harm")
local own, enemy = text("Sol_MyEndBattle(Clone)/Txt_ShanghaiMy"), text("Sol_DefEndBattle(Clone)/Txt_ShanghaiMy")
tell("outcome", table.concat({outcome, own, enemy}, " ")) tap("Img_BtnClose")

step("goes home")
startTouch(0.5, 0.02, 0.5, 0.02) gone("Page_BattleSettlement") waitFor("Page_DrillBattle", 60) screenshot("duel 4 back")
local problem = logged()
assert(not problem, problem)
