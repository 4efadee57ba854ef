-- Each row contains prices in gold for further attempts and for stamina.
-- Id: 1 for the first purchase of the day, 2 for the second, and so on.
-- SectionCost: stamina. SectionResetCost: attempts at a battle of the story.
-- ChallengeCost, ArenaCost, MapEnemyCost: attempts at a challenge, in the arena, and against bandits.
-- JzjbNormalCost: one attempt in the Jingzhou event.
-- MapResourceCost: one attempt at resource points. This price is in ingots.
ConfigBuyCost = {}
for purchase = 1, 20 do
  ConfigBuyCost[purchase .. ""] = {
    Id = purchase, SectionCost = 20 + 10 * purchase, SectionResetCost = 20 * purchase, ChallengeCost = 30 * purchase, ArenaCost = 20 * purchase, MapEnemyCost = 20 * purchase,
    MapResourceCost = 20 * purchase, JzjbNormalCost = 20 * purchase,
  }
end
