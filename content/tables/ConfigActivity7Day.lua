-- The first week: a day's tasks in four tabs. The actions are those of ConfigSprogTask.
ConfigActivity7Day = {}
local tabs = {
  {"累计登录", "天", 17, "Function_map_land", "1_0_10000|2_0_20"},           -- days of logging in
  {"通过剧情副本", "次", 2, "FieldBuild_story", "21_64000101_10"},           -- stages
  {"招募", "名武将", 3, "FieldBuild_draw_main", "21_63000101_1"},            -- drawing generals
  {"超值半价", "", 18, "Function_shop_main", "21_64000102_5|21_64000001_2"},  -- the half-price offer
}
for day = 1, 7 do
  for tab = 1, 4 do
    local before, after, action, jump, award = tabs[tab][1], tabs[tab][2], tabs[tab][3], tabs[tab][4], tabs[tab][5]
    for step = 1, (tab == 1 or tab == 4) and 1 or 2 do  -- nobody logs in on more days than have passed
      local id, times = day * 100 + tab * 10 + step, step * day
      ConfigActivity7Day[id .. ""] = {
        Id = id, DayNum = day, Type = tab, Name = tab == 4 and before or before .. times .. after, TaskAction = action, TaskTargets = {},
        TaskArgs = times, Award = award, Price = tab == 4 and 200 * day or 0, DiscountPrice = tab == 4 and 100 * day or 0, Jump = jump,
      }
    end
  end
end
