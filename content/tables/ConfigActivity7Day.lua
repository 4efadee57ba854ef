-- Each row is a task or an offer for one of a new lord's first seven days.
-- Id: day * 100 + tab * 10 + number. 321 is the first task on tab 2 of day 3.
-- Type: tab on the day's page. Tab 4 shows an offer instead of tasks.
-- Price, DiscountPrice: usual and reduced price of the offer, in ingots.
-- Jump, TaskAction, TaskTargets, TaskArgs: see ConfigTask. TaskAction 18 = no task, but an offer.
ConfigActivity7Day = {}

local function task(name, action, jump, times, target)
  return {Name = name, TaskAction = action, Jump = jump, TaskArgs = times, TaskTargets = {target}}
end
local function station(section, number)
  return task("通过剧情副本" .. section .. "-" .. number, 2, "FieldBuild_story_10" .. section, 1, section * 100 + number)
end
local function floor(number) return task("挑战武神塔第" .. number .. "层", 15, "FieldBuild_battle_tower", 1, number) end
local function bandits(times) return task("清剿" .. times .. "支匪寇", 11, "BigMap_banditslist", times) end
local function arena(times) return task("挑战竞技场" .. times .. "次", 13, "FieldBuild_battle_arena", times) end

local battles = {
  {station(1, 5), station(1, 10)}, {station(2, 5), station(2, 10)}, {bandits(20), arena(10)}, {station(3, 1), floor(12)},
  {bandits(40), arena(20)}, {station(3, 4), floor(16)}, {station(3, 6), floor(18)},
}
local draws, levels = {1, 8, 12, 16, 20, 25, 30}, {10, 20, 25, 28, 30, 33, 36}

local function add(day, tab, number, row, award, price)
  row.Id, row.DayNum, row.Type, row.Award = day * 100 + tab * 10 + number, day, tab, award
  row.Price, row.DiscountPrice = 2 * (price or 0), price or 0
  ConfigActivity7Day[row.Id .. ""] = row
end
for day = 1, 7 do
  add(day, 1, 1, task("累计登录" .. day .. "天", 17, "Function_map_land", day), "1_0_10000|2_0_20")
  for number = 1, 2 do add(day, 2, number, battles[day][number], "21_64000101_10") end
  add(day, 3, 1, task("招募" .. draws[day] .. "名武将", 3, "FieldBuild_draw_main", draws[day]), "21_63000101_1")
  add(day, 3, 2, task("任意武将升到" .. levels[day] .. "级", 4, "Function_warrior_main", levels[day]), "21_63000101_1")
  add(day, 4, 1, task("超值半价", 18, "Function_shop_main", day), "21_64000102_" .. 5 * day .. "|21_64000001_" .. 2 * day, 100 * day)
end
