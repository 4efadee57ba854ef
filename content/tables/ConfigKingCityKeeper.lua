ConfigKingCityKeeper = {}
for id = 1, 3 do
  ConfigKingCityKeeper[id .. ""] = {Id = id, Difficulty = id, StageId = 9600 + id, WinScore = 20 * id, LoseScore = 2 * id}
end
