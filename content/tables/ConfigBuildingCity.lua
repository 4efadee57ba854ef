-- The places of a clan's city. `Model` is the building's object in the scene city_fucheng.
ConfigBuildingCity = {}
local places = {{2101, "office"}, {2102, "vault"}, {2103, "supply"}, {2104, "school"}, {2105, "affairs"}, {2106, "military"}, {2201, "war"}, {2202, "wall"},
  {2203, "watch"}, {2204, "arrows"}, {2205, "garrison"}, {2206, "statue"}, {2207, "treasure"}}
for id = 1, #places do ConfigBuildingCity[id .. ""] = {Id = id, BuildingType = places[id][1], LevelDefault = 1, Model = "build_" .. places[id][2]} end
