-- Each row is a challenge. Each challenge has battles of five difficulties.
-- StationID: battles of the challenge (ConfigChallengeStation), joined by "|".
-- TimeOpenWeekay: weekdays on which the challenge is open, joined by "|". 0 = Sunday, 6 = Saturday.
-- WJResource: sprite of a general.
ConfigChallengeSection = {}
local function section(id, name, general, days)
  local stations = ""
  for difficulty = 1, 5 do stations = stations .. (difficulty > 1 and "|" or "") .. 1500 + id * 10 + difficulty end
  ConfigChallengeSection[id .. ""] = {
    Id = id, Name = name, Desc = "Challenge_section_" .. id, Resource = "section_card_" .. id, WJResource = "half_" .. general,
    StationID = stations, TimeOpenWeekay = days, SpecialNotice = "Challenge_notice",
  }
end
section(1, "夺取银库", "huaxiong", "0|1|2|3|4|5|6")  -- attack on the treasury, where players win silver
section(2, "兵书试炼", "simayi", "0|1|3|5")          -- test with books of war, where players win experience for generals
section(3, "矿山争夺", "xuchu", "0|2|4|6")           -- fight for the mines, where players win ore
