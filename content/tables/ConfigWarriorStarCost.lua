ConfigWarriorStarCost = {}
for stars = 1, 6 do
  ConfigWarriorStarCost[stars .. ""] = {Id = stars, Cost = 5000 * stars * stars, MaterialStar = stars, MaterialNum = stars, levelLimit = 10 + 10 * stars}
end
