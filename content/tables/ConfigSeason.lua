-- Each row is a period of a season: spring, summer, autumn and winter.
-- resource1, resource2: sprite of the period; resource2 is shown during the period.
ConfigSeason = {}
local periods = {"spring", "summer", "autumn", "winter"}
for id = 1, #periods do
  local name = periods[id]
  ConfigSeason[id .. ""] = {
    Id = id, SeasonPeriod = id, Name = "Season_" .. name, Desc = "Season_" .. name .. "_system",
    resource1 = "icon_" .. name, resource2 = "season_" .. name,
  }
end
