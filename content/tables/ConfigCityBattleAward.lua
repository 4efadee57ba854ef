-- Each row contains awards for the members of a clan, by the clan's rank in the contest for a county city.
-- Id: the rank.
ConfigCityBattleAward = {}
for rank = 1, 10 do
  ConfigCityBattleAward[rank .. ""] = {
    Id = rank, icon = "icon_chest_bronze", Quality = rank < 4 and 6 - rank or 2, Award = "2_0_" .. 220 - 20 * rank .. "|1_0_" .. 55000 - 5000 * rank,
  }
end
