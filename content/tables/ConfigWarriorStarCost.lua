-- Each row is the price of a further star for a general.
-- Id: present number of stars.
-- Cost: price in silver.
-- MaterialNum: number of generals that are used up.
-- levelLimit: highest level with this number of stars. The general must have reached it.
-- Not used: MaterialStar.
ConfigWarriorStarCost = {}
for stars = 1, 6 do
  ConfigWarriorStarCost[stars .. ""] = {Id = stars, Cost = 5000 * stars * stars, MaterialStar = stars, MaterialNum = stars, levelLimit = 10 + 10 * stars}
end
