-- Each row is an official rank in a country. The first row is the lowest rank.
-- PlayerLevel, MeritTotal: lord's level and merit points that the rank requires.
-- Award: daily salary.
ConfigCountryOfficial = {}

local offices = {  -- Name, PlayerLevel, MeritTotal
  {"伍长", 15, 0}, {"都尉", 20, 500}, {"校尉", 25, 2000},                 -- corporal, captain, colonel
  {"中郎将", 30, 6000}, {"偏将军", 40, 15000}, {"大将军", 50, 40000},     -- three ranks of generals
}
for id = 1, #offices do
  ConfigCountryOfficial[id .. ""] = {
    Id = id, Name = offices[id][1], PlayerLevel = offices[id][2], MeritTotal = offices[id][3],
    Award = "1_0_" .. 10000 * id .. "|2_0_" .. 10 * id .. (id > 2 and "|21_63000101_" .. id - 2 or ""),
  }
end
