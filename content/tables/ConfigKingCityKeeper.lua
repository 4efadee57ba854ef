-- Each row is a computer opponent in the preliminary round of the royal city contest.
-- Difficulty: number of stars that players see, 1 to 3.
-- WinScore, LoseScore: points for the player's clan after a victory and after a defeat.
ConfigKingCityKeeper = {}
for id = 1, 3 do
  ConfigKingCityKeeper[id .. ""] = {Id = id, Difficulty = id, StageId = 9600 + id, WinScore = 20 * id, LoseScore = 2 * id}
end
