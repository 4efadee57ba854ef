-- Each row is a chest that each member of a clan gets daily for the clan's cities. ConfigBuilding contains the number of chests.
-- Id: kind of city (CityType in ConfigCity).
ConfigGuildBox = {}
local names = {"皇城宝箱", "王城宝箱", "郡城宝箱", "县城宝箱", "小县城宝箱"}
for kind = 1, #names do
  ConfigGuildBox[kind .. ""] = {
    Id = kind, name = names[kind], Icon = kind < 3 and "icon_clan_chest" or "icon_chest_bronze",
    Award = "1_0_" .. 1000 * (6 - kind) .. "|31_0_" .. 10 * (6 - kind),
  }
end
