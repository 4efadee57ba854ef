-- Each row is a building site in a clan's city.
-- BuildingType: kind of building (ConfigBuilding).
-- LevelDefault: level of the building in a new city.
-- Model: name of the building in content/scenes/city_fucheng.xml.
ConfigBuildingCity = {}
local sites = {{2101, "office"}, {2102, "vault"}, {2103, "supply"}, {2104, "school"}, {2105, "affairs"}, {2106, "military"}, {2201, "war"}, {2202, "wall"},
  {2203, "watch"}, {2204, "arrows"}, {2205, "garrison"}, {2206, "statue"}, {2207, "treasure"}}
for id = 1, #sites do ConfigBuildingCity[id .. ""] = {Id = id, BuildingType = sites[id][1], LevelDefault = 1, Model = "build_" .. sites[id][2]} end
