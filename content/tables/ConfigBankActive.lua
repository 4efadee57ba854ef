-- Chang'an's bandits, and the bonuses that each victory over them brings.
ConfigBankActive = {}
for tier = 1, 5 do
  ConfigBankActive[tier .. ""] = {
    Id = tier, StageId = 800 + tier, Award = "1_0_" .. 5000 * tier, Atk = 10 * tier, Def = 10 * tier, Inte = 7.5 * tier, GoldenTake = 500 * tier,
  }
end
