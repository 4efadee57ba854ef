-- The phone sleeps for up to an hour. Afterwards the countdowns must show the right time.
comeBack()
gm(12) gm(14) gm(900)

local function left(what)  -- returns the time that a control shows, such as "06:06:08" or "10时51分33秒", in seconds
  local seconds = 0
  for part in text(what):gsub("<.->", ""):gsub("1天0时", "24时"):gmatch("%d+") do seconds = seconds * 60 + part end
  return seconds
end
local function sleepsFor(seconds, what, lookAgain)
  till("time shown", function() return left(what) == 0 and what .. " shows none" end)  -- it can be empty for a moment
  local before = left(what)
  sleep(seconds) wait(1)
  if lookAgain then lookAgain() end
  local passed = before - left(what)
  assert(math.abs(passed - seconds) < 20, ("after %d seconds %s has counted %d"):format(seconds, what, passed))
end

step("while his barracks grow")
follow("FieldBuild_camp_saber_levelup") tap("Btn_QuicklyBuild") waitFor("步兵营 1级")
for level = 2, 8 do tap("Btn_QuicklyBuild") tap("Btn_Sure") waitFor("步兵营 " .. level .. "级") end
press("Back") waitFor("Btn_WorldBig") follow("FieldBuild_camp_saber_levelup") tap("Btn_RightBtn") waitFor("Btn_WorldBig")
follow("FieldBuild_camp_saber_levelup") waitFor("正在升级") wait(1)
sleepsFor(3600, "Tran_TimeParent")
press("Back") tap("Btn_OpenAssistant") wait(1)
sleepsFor(100, "Tran_work/Txt_time")
tap("Btn_CloseAssistant") wait(1) look("build_infantry_PZ")
sleep(7286 - 3700 - 40) waitFor("Btn_buildforfree") screenshot("free")  -- in its last minute, an upgrade can be finished for free

step("in the shop")
follow("Function_shop_yb") waitFor("Txt_saletime") wait(0.5)
if left("Txt_saletime/Txt_time") < 700 then sleep(710) wait(2) end  -- the countdown starts again at midnight
sleepsFor(600, "Txt_saletime/Txt_time", function() tap("竞技商店") wait(0.5) tap("元宝商店") wait(0.5) end)

step("while he gets his breath back")
follow("FieldBuild_story_main") waitFor("Txt_remainTiliTime") wait(1)
local function stamina() return tonumber(text("Txt_tili"):match("%d+")) end
local before = stamina()
sleep(3600)
till("rest", function() return stamina() < before + 10 and "he still has " .. stamina() end)

step("while the wall of his clan's city burns")
follow("Function_map_city") waitFor("Tran_LD", 30) wait(1)
look("build_wall_PZ") tap("build_wall_PZ") waitFor("Img_BuildHeader")
tap("Tog_repair") waitFor("6000/7000") tap("南城墙") waitFor("Txt_repairTime") wait(0.5)
sleepsFor(100, "Txt_repairTime", function() tap("北城墙") wait(0.5) tap("南城墙") wait(0.5) end)
