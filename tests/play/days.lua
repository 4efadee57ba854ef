-- Plays one visit of a new player, who follows the guides, fights, does his tasks and claims gifts. The first visit creates the
-- player; later visits continue with the same data. The program tests/play/days uses this script to simulate several days.
local news, won, lost = {}, 0, 0

local function can(what) return shown(what) and not cover(what) end
local function hit(what) return can(what) and pcall(tap, what, 1) end
local function waitUntilTappable(what) for _ = 1, 15 do if can(what) then return true end wait(0.2) end end
local function plain(what) return shown(what) and text(what):gsub("<.->", "") or "" end
local function number(what) return tonumber((plain(what):gsub("%D", ""))) or 0 end
local function level() return number("Page_CityUI/Txt_VipSysLevel") end
local function note(...) step("    " .. string.format(...)) end
local function touch(x, y) startTouch(x / 1280, 1 - y / 720, 0.5, 0.5) repeat coroutine.yield() until idle() end
local function message() return plain("Txt_Hurry") .. plain("Page_popUp") end

-- Continues an open guide, or closes an award or another page that has opened by itself. Returns true if it has tapped something.
local function closePopup()
  for _, guide in ipairs{"Page_NewbieGuide", "Page_SystemGuide"} do
    if shown(guide) and (hit("Img_Click_GuideNeedCheckThroughUI") or hit(guide .. "/Img_BGone")) then return true end
  end
  if shown("Page_RoleUpgrade") then
    wait(0.7)
    news[#news + 1] = plain("Page_RoleUpgrade/Txt_Lv")
    touch(640, 705)
    return true
  end
  for _, way in ipairs{"Page_BattleGuide/Tran_talk", "Page_BattleGuide/Btn_click", "Page_General_Award/Img_Mask_bg",
                       "Page_StoryLine/Btn_Skip", "Page_DrawCard/Btn_pass", "Page_DrawCard/Btn_OK"} do
    if hit(way) then return true end
  end
end
local function settle(seconds)
  wait(seconds or 0.6)
  for _ = 1, 8 do if not closePopup() then break end wait(0.4) end
end
local function go(link) follow(link) settle(0.9) end

local function home()
  for _ = 1, 300 do
    if shown("Page_BattleSettlement") then wait(2) touch(640, 705)  -- closes the result of a practice battle in a guide
    elseif not closePopup() and not shown("Page_BattleUI") then
      local inCity = can("Page_CityUI/Btn_head")
      if inCity and can("Btn_YiJian") then
        wait(0.3)
        if can("Page_CityUI/Btn_head") and not shown("Page_NewbieGuide") and not shown("Page_SystemGuide") then return hit("Btn_buildforfree") end
      elseif not (inCity and (hit("Btn_FieldSmall") or hit("Btn_FieldBig"))) and not shown("Page_LoadLayer") then press("Back") end
    end
    wait(0.4)
  end
  error("can't return to the city")
end
local function claim()  -- taps buttons with the text "claim"
  for _ = 1, 20 do if not hit("领取") then break end settle() end
end

-- Fights a battle automatically. Returns whether the player has won, or nil if the battle couldn't begin.
local function fights(whom)
  settle()
  if not shown("Page_PreBattle") then return note("%s: no battle. %s", whom, message()) end
  gone("Page_NetWait") hit("Btn_OneKeyArray") wait(0.3)
  local power = number("Txt_ForcesFightingNum")
  for _ = 1, 30 do
    if can("Btn_Speedup") or shown("Page_BattleSettlement") then break end
    if not closePopup() then hit("Btn_Fighting") hit("Page_UpLvPrompt/Btn_OK") hit("Page_popUp/Btn_OK_2") end
    wait(0.7)
  end
  settle(1)
  if shown("Tran_Image1") then hit("Btn_Speedup") end
  till("the end of the battle", function() wait(2) closePopup() return not shown("Page_BattleSettlement") and "it goes on" end, 600)
  wait(2)
  local victory = not shown("Tran_Fail")
  won, lost = won + (victory and 1 or 0), lost + (victory and 0 or 1)
  note("%s: %s with %d", whom, victory and "won" or "lost", power)
  if victory then touch(640, 705) else tap("Btn_Exit") end
  settle(1.5)
  return victory
end

-- --- battles of the story

local function station(i, part) return ("Img_Map/%d/%s"):format(i, part) end
local function story(hard)
  for _ = 1, hard and 3 or 12 do
    if not shown("Page_StoryLevel") then go("FieldBuild_story") end
    while hard and shown("Img_Select_Nor") and hit("Btn_Left") do settle(0.8) end  -- later hard chapters need a higher level
    hit(hard and "Btn_Hard" or "Btn_Normal") settle()  -- the map may have opened with the other difficulty
    for chest = 0, 2 do if hit(("Tran_Chest_%d/Btn_Chest_%d"):format(chest, chest)) then settle() if shown("Page_BoxShow") then press("Back") end end end
    local next
    for _ = 1, 4 do  -- searches for the next fight in this chapter, then in the following ones
      for i = 0, 9 do if shown(station(i, "Tran_Effect")) then next = i end end
      if next or not hit("Btn_Right") then break end
      settle(0.8)
    end
    if not next or not hit(station(next, "Btn_Station")) then break end
    wait(0.6)
    local whom = ("%s (%d)"):format(plain(station(next, "Image/Txt_StationName")), number("Txt_RecommendPower"))
    if not hit("Page_StoryChapt/Btn_Go") or not fights(whom) then break end
  end
  home()
end

-- Opens the page of the chapter's last battle that allows raids (awards without a fight). Returns true if there is such a battle.
local function raidsHere()
  for i = 9, 0, -1 do
    if not shown(station(i, "Tran_Effect")) and not shown(station(i, "Img_Lock")) and hit(station(i, "Btn_Station")) then
      if waitUntilTappable("Btn_Raid") then hit("Btn_Raid") wait(0.5) end
      if shown("Btn_GoRaid") then return true end
      press("Back") wait(0.5)
    end
  end
end
local function raids()
  go("FieldBuild_story") hit("Btn_Normal") settle()
  while not raidsHere() do  -- continues with the previous chapter
    if not hit("Btn_Left") then return home() end
    wait(0.8)
  end
  local function tickets() local needed, owned = plain("Txt_Saodangquan"):match("(%d+)%D+(%d+)") return tonumber(needed), tonumber(owned) end
  local needed, owned = tickets()
  while needed < owned and hit("Page_StoryChapt/Btn_add") do if tickets() == needed then break end needed = tickets() end
  while needed > math.max(owned, 1) and hit("Page_StoryChapt/Btn_sub") do needed = tickets() end
  hit("Btn_GoRaid") wait(0.6)
  local went = shown("Page_RushAward")
  if went then note("%d raids", needed) hit("Btn_Mask") wait(1.5) hit("Page_RushAward/Btn_Go") end
  home()
  return went
end

-- --- buildings, new generals, and tasks

local function builds()  -- builds or upgrades the building whose menu or page is open
  settle(0.4)
  if shown("Tran_BtnArea") and (hit("免费完成") or hit("升级") or hit("建造")) then settle(0.8) end
  for _ = 1, 4 do if not (shown("Txt_QuicklyBuildIngotfree") and hit("Btn_QuicklyBuild")) then break end settle() end
  if hit("Btn_RightBtn") or hit("Btn_RightBtnOnly") then wait(0.4) end
  home()
end
local function draws()
  settle()
  local function banquet(button)
    if not hit(button) then return end
    wait(0.5) hit("Page_popUp/Btn_OK_2") wait(0.3)  -- agrees to buy the missing tokens
    if message():find("已满") then  -- the player has no room for more generals, so he buys more room
      go("Function_warrior_main") hit("Btn_AddWarNum") wait(0.4) hit("Page_popUp/Btn_OK_2") wait(0.4)
      return home()
    end
    till("the banquet's end", function() closePopup() wait(0.4) return not can("Btn_chouka") and "it goes on" end, 60)
    return true
  end
  while number("Txt_meijiucount") > 0 and banquet("Btn_chouka") do end
  while number("Txt_yuanbaocount") > 2500 and banquet("十连宴请") do end
  hit("Img_box") home()
end
local function tasks()
  if not hit("Img_newbieTaskClick") then return end
  settle(0.8) claim()
  if hit("Btn_examine") then for _ = 1, 20 do settle() if not hit("Tran_Action") then break end end end
  home()
  for row = 0, 4 do
    if not hit("Img_newbieTaskClick") then return end
    settle(0.8)
    if not can("前往") then break end
    touch(1170, 196 + 118 * row) settle(1.2)
    if shown("Page_chaptertask") then break end  -- the page is still open, so this row has no task to go to
    if shown("Page_TheBanquetHall") then draws() else builds() end
  end
  home()
end
local function develops()
  for _, link in ipairs{"Science", "camp_saber", "camp_rider", "camp_archer", "smithy", "depot"} do follow("FieldBuild_" .. link .. "_levelup") builds() end
  for _, barracks in ipairs{"saber", "rider", "archer"} do
    go("FieldBuild_camp_" .. barracks .. "_fuction") hit("Btn_zmwancheng") settle(0.3) hit("Btn_zhaomu") wait(0.3) home()
  end
  go("FieldBuild_Science_study")
  for _, tree in ipairs{"基础军事", "发展", "高级军事"} do
    if hit(tree) then wait(0.5) if hit("Btn_Science") then wait(0.4) hit("Btn_Learn") wait(0.3) press("Back") wait(0.3) end press("Back") wait(0.4) end
  end
  home()
end

-- --- generals

local function trains()
  go("Function_warrior_main")
  if not hit("Btn_Switch") then return home() end
  for _ = 1, 6 do
    settle(0.3)
    hit("Tog_Attribute") hit("Tog_base") wait(0.1)
    if shown("Img_AddLvTip") and hit("Btn_AddLv") then
      wait(0.4)
      for _ = 1, 40 do if not hit("Page_UpgradeMaterial/Btn_Icon") then break end wait(0.15) if message() ~= "" and not message():find("升级了") then break end end
      if shown("Page_UpgradeMaterial") then press("Back") wait(0.3) end
    end
    if hit("Tog_skill") then wait(0.2) for _ = 1, 4 do if not hit("Btn_levelUp") then break end wait(0.2) end end
    if hit("Tog_intensify") then wait(0.2) hit("Btn_UseTen") wait(0.2) end
    if hit("Tog_Equip") then wait(0.2) hit("Btn_FitOut") wait(0.2) end
    if hit("Tog_Cultivate") then
      settle(0.2)
      if hit("Tog_Martial") then wait(0.2) for _ = 1, 3 do if not hit("Btn_IntensifyWarrior") then break end wait(0.5) hit("Img_Shade") wait(0.2) end end
    end
    if not hit("Btn_RightExcHero") then break end
  end
  home()
end
local function forges()  -- makes equipment of each kind if the player has no spare equipment
  go("Function_warrior_main") hit("Btn_Switch") settle(0.4) hit("Tog_Equip") settle(0.4)
  if not shown("没有可用的装备，去工坊打造吧") then return home() end
  go("FieldBuild_smithy_warrior")
  for _, kind in ipairs{"武器", "头盔", "铠甲", "战靴"} do
    if hit(kind) then wait(0.4) for row = 0, 2 do touch(1077, 257 + 149 * row) wait(0.6) touch(640, 712) wait(0.3) end end
  end
  home()
end

-- --- gifts and awards

local function gifts()
  hit("Btn_YiJian") settle() hit("Btn_GiftOnline") settle() home()
  if hit("Btn_Mail") then settle() hit("Btn_OneKeyGet") settle() home() end
  local function open(button, entry) home() if hit(button) then wait(0.5) if hit(entry) then settle(0.8) return true end end end
  if open("Btn_DailyPlay", "签到") then
    local day = tonumber(plain("Txt_NumberOfTimes"):match("%d+")) or 0  -- number of days for which the player has signed in
    touch(285 + 136.5 * (day % 6), 200 + 171 * (day // 6)) settle()
  end
  if open("Btn_DailyPlay", "伤兵") then claim() end
  if open("Btn_ChargeWelfare", "体力") then hit("用膳") settle() end
  if open("Btn_ChargeWelfare", "特惠") then hit("免费领取") settle() end
  if open("Btn_OpenServer", "七日试炼") then for _, tab in ipairs{"每日福利", "征战四方", "招贤纳士"} do hit(tab) wait(0.4) claim() end end
  if open("Btn_OpenServer", "冲榜") then for _, tab in ipairs{"战力冲榜", "名将冲榜", "演武冲榜"} do hit(tab) wait(0.4) claim() end end
  home()
  go("Function_bag") if hit("武将碎片") then settle(0.4) for _ = 1, 5 do if not (can("合成") and hit("Btn_use")) then break end settle() end end home()
  if hit("Btn_TotalTask") then wait(0.4) hit("Btn_GrowingTask") settle() hit("Btn_GetAllMainTask") settle() home() end
end
local function day()
  go("Function_dailymission") claim()
  for chest = 0, 4 do hit("Btn_Chest_" .. chest) settle(0.4) end
  home()
end

-- --- other battles

local function lastRival() touch(1130, 427) return true end  -- taps the lowest-ranked of the four opponents in the arena
local function battles(link, card, button, whom)  -- fights up to five times, and stops after a defeat
  go(link)
  if card then hit(card) settle() end
  for _ = 1, 5 do
    local floor = plain("Txt_TowerNow") .. " " .. plain("Tran_TowerInfo/Txt_Power")
    if not (button and hit(button) or lastRival()) or not fights(whom .. floor) then break end
  end
  home()
end
local function bandits()  -- runs last, because generals who fight bandits are away for some minutes
  for row = 0, 3 do
    go("BigMap_banditslist")
    for _ = 1, 40 do if can("Page_BanditsList") then break end wait(0.5) end
    touch(934, 146 + 118 * row) settle(1.5)
    if shown("Page_BanditsList") then break end  -- the list stays open if the row is empty or its bandits are under attack
    touch(654, 352) settle(1)
    local needed = number("Page_BanditsInfo/Txt_Power")
    if not hit("Btn_GoBattle") then break end
    wait(1) hit("Btn_OneKeyArray") wait(0.3)
    local power = number("Txt_ForcesFightingNum")
    if power < needed then break end
    note("bandits (%d) with %d", needed, power)
    hit("Btn_Fighting") wait(0.5) hit("Page_popUp/Btn_OK_2") settle(1)
  end
  home()
end
local function clan()
  if not shown("暂未加入势力") then go("Function_guild_donate") hit("Btn_Clan_Donate_Primary") wait(0.4)
  else go("Function_guild_main") hit("Btn_ClanJoin") wait(0.8) end
  home()
end

waitFor("Page_LoginNew", 60) wait(1)
if shown("Tran_Protocol") then
  tap("Tog_3") tap("Btn_PrtOK") tap("Btn_BeginGame")
  tap("Ipt_Account") type("zhaoyun") tap("Btn_StartGame_LoginServer") tap("Btn_CloseServerList") tap("Btn_StartGame_LoginGame")
  tap("Btn_CreateTheRole", 30) tap("Tran_Su") tap("Btn_SureShosen") tap("Tran_Confirm/Btn_OK") tap("Btn_Skip", 30)
  till("the guide's end", function()  -- the newcomers' guide includes the first battle
    if shown("Page_BattleSettlement") then wait(2) touch(640, 705) end
    closePopup() wait(0.4)
    return not (shown("Page_chaptertask") and not shown("Page_NewbieGuide")) and "he still listens"
  end, 600)
else
  tap("Btn_BeginGame") tap("Btn_StartGame_LoginGame", 30) waitFor("Page_CityUI", 30) wait(1)
end
home()

gifts() tasks() develops()
if level() >= 3 then go("FieldBuild_draw_main") draws() end
if level() >= 7 then forges() end
trains() story()
if level() >= 10 then story(true) battles("FieldBuild_battle_tower", nil, "Btn_Enter", "tower ") end
if level() >= 18 then battles("FieldBuild_HuoDongFuBen", "Sol_MatchlessItem(Clone)", "Btn_Go", "matchless") end
if level() >= 12 then battles("FieldBuild_TiaoZhanFuBen", "Img_ActiveItembg", "Btn_Go", "challenge") end
if level() >= 8 then battles("FieldBuild_battle_arena", nil, nil, "arena") clan() end
for round = 1, 3 do
  if not raids() then break end
  tasks()
  if round == 1 then trains() end
  story()
end
if level() >= 6 then day() end
tasks()
if level() >= 7 then bandits() end
step(("%s | level %d | power %s | won %d, lost %d | new levels: %s"):format(os.date("%a %H:%M"), level(), plain("Page_CityUI/Txt_FightForce"), won, lost, table.concat(news, " ")))
