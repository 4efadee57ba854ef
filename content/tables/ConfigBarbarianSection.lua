-- Each row is a people of the frontier. Players fight against these barbarians in autumn, the third part of a season.
-- StationID: battles against this people (ConfigBarbarianStation), joined by "|".
-- ScoreDay: days of the season on which victories give twice the points, joined by "|".
-- WJResource: sprite of a general.
ConfigBarbarianSection = {}
local function section(id, name, general, doubleDays)
  local first = 1601 + id * 10
  ConfigBarbarianSection[id .. ""] = {
    Id = id, Name = name, Desc = "Barbarian_section_" .. id, Resource = "section_card_" .. id, WJResource = "half_" .. general,
    StationID = first .. "|" .. first + 1 .. "|" .. first + 2, ScoreDay = doubleDays,
  }
end
section(1, "西羌", "machao", "14|17|20")  -- the Qiang people, in the west
section(2, "南蛮", "weiyan", "15|18|20")  -- the Man people, in the south
section(3, "山越", "ganning", "16|19|20")  -- the Yue people, in the hills
