-- Each row is a fight against bandits before the Chang'an event. A victory gives the player bonuses for the event.
-- Id: number of the fight. After his second victory, the player has the bonuses of row 2 instead of those of row 1.
-- Atk, Def, Inte: bonus to attack, defence and strategy of the player's generals.
-- GoldenTake: additional gold from the event's battles, in 1/10000. 500 = 5 % more.
ConfigBankActive = {}
for tier = 1, 5 do
  ConfigBankActive[tier .. ""] = {
    Id = tier, StageId = 800 + tier, Award = "1_0_" .. 5000 * tier, Atk = 10 * tier, Def = 10 * tier, Inte = 7.5 * tier, GoldenTake = 500 * tier,
  }
end
