-- The four periods of a season, each with its banner: resource2 while it is the present one.
ConfigSeason = {}
local periods = {"spring", "summer", "autumn", "winter"}
for id = 1, #periods do
  local name = periods[id]
  ConfigSeason[id .. ""] = {
    Id = id, SeasonPeriod = id, Name = "Season_" .. name, Desc = "Season_" .. name .. "_system",
    resource1 = "icon_" .. name, resource2 = "season_" .. name,
  }
end
