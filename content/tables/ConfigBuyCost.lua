-- Each row contains prices of a repeated purchase, in gold. The first purchase of the day costs what row 1 says, the second one
-- row 2.
-- SectionCost: stamina. SectionResetCost: more attempts at a battle of the story.
-- ChallengeCost, ArenaCost, MapEnemyCost: more attempts at a challenge, in the arena, against bandits.
-- JzjbNormalCost: price of each attempt in the Jingzhou event.
-- MapResourceCost: one more attempt at resource points. This price is in ingots.
ConfigBuyCost = {}
for purchase = 1, 20 do
  ConfigBuyCost[purchase .. ""] = {
    Id = purchase, SectionCost = 20 + 10 * purchase, SectionResetCost = 20 * purchase, ChallengeCost = 30 * purchase, ArenaCost = 20 * purchase, MapEnemyCost = 20 * purchase,
    MapResourceCost = 20 * purchase, JzjbNormalCost = 20 * purchase,
  }
end
