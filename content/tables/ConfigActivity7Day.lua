-- The first week: a day's tasks in four tabs. The actions are those of ConfigSprogTask.
ConfigActivity7Day = {}
local tabs = {
  {"每日登录", 17, "Function_map_land", "1_0_10000|2_0_20"},          -- logging in
  {"通过剧情副本", 2, "FieldBuild_story", "21_64000101_10"},          -- stages
  {"招募武将", 3, "FieldBuild_draw_main", "21_63000101_1"},           -- drawing generals
  {"超值半价", 18, "Function_shop_main", "21_64000102_5|21_64000001_2"},  -- the half-price offer
}
for day = 1, 7 do
  for tab = 1, 4 do
    for step = 1, tab == 4 and 1 or 2 do
      local id = day * 100 + tab * 10 + step
      ConfigActivity7Day[id .. ""] = {
        Id = id, DayNum = day, Type = tab, Name = tabs[tab][1], TaskAction = tabs[tab][2], TaskTargets = {}, TaskArgs = step * day,
        Award = tabs[tab][4], Price = tab == 4 and 200 * day or 0, DiscountPrice = tab == 4 and 100 * day or 0, Jump = tabs[tab][3],
      }
    end
  end
end
