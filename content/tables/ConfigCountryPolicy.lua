-- Each row is a policy that a king can choose for all players of his country.
-- OutBuff: the bonuses, in the format of ConfigCityBuff. "101_2000" = 20 % more of bonus 101.
ConfigCountryPolicy = {
  ["1"] = {Id = 1, Name = "屯田积谷", Des = "全国诸侯粮草产量提升20%", Resource = "science_farming", OutBuff = "101_2000"},                        -- more grain
  ["2"] = {Id = 2, Name = "通商惠工", Des = "全国诸侯银币产量提升20%", Resource = "science_minting", OutBuff = "104_2000"},                        -- more silver
  ["3"] = {Id = 3, Name = "大兴土木", Des = "全国诸侯建造速度提升10%", Resource = "science_building", OutBuff = "301_1000"},                       -- faster building
  ["4"] = {Id = 4, Name = "厉兵秣马", Des = "全国诸侯部队攻击提升5%", Resource = "science_weapons", OutBuff = "501_500|502_500|503_500|504_500"},  -- more attack
  ["5"] = {Id = 5, Name = "深沟高垒", Des = "全国诸侯部队防御提升5%", Resource = "science_armour", OutBuff = "505_500"},                           -- more defence
}
