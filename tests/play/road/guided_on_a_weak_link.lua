-- The connection breaks many times during the newcomers' guide. The player can still finish the guide.
local frame = "Img_Click_GuideNeedCheckThroughUI"
local said = "Page_NewbieGuide/Txt_GuideContent"

waitFor("Tran_Protocol", 60) tap("Tog_3") tap("Btn_PrtOK") tap("Btn_BeginGame")
tap("Ipt_Account") type("machao") tap("Btn_StartGame_LoginServer")
tap("Btn_CloseServerList") tap("Btn_StartGame_LoginGame")
tap("Btn_CreateTheRole", 30) tap("Tran_Su") tap("Btn_SureShosen") tap("Tran_Confirm/Btn_OK") tap("Btn_Skip", 30)

step("loses the connection at each step")
local cut, cuts = {}, 0
local function breakOnce(place)
  if cut[place] then return end
  cut[place], cuts = true, cuts + 1
  fault("drop G2C_INFO_CHANGEFLAGCLIENT")
end
local function tip()
  for _, side in ipairs{"Up", "Down"} do
    local label = frame .. "/Txt_ClickName" .. side
    if shown(label) then return text(label) end
  end
  return "?"
end

local fast, last = false, os.time() + 400
while not shown("Page_chaptertask") do
  assert(os.time() < last, "the guide doesn't end")
  if shown("Page_RoleUpgrade") then wait(1) startTouch(0.5, 0.02, 0.5, 0.02)
  elseif shown("Page_General_Award") then
    wait(1)
    if not cover("Page_General_Award/Img_Mask_bg") then startTap("Page_General_Award/Img_Mask_bg") end  -- a new level can cover it
  elseif shown("Page_StoryLine") then tap("Page_StoryLine/Btn_Skip")
  elseif shown("Page_BattleSettlement") then wait(2) startTouch(0.5, 0.02, 0.5, 0.02)
  elseif shown(frame) then breakOnce(tip()) tap(frame)
  elseif shown(said) then breakOnce(text(said)) tap("Page_NewbieGuide/Img_BGone")
  elseif not fast and shown("Btn_Speedup") then fast = true tap("Btn_Speedup") end
  wait(0.5)
end
assert(cuts > 12, "only " .. cuts .. " steps")
screenshot("guided on a weak link")
