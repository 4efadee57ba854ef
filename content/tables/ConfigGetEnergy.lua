-- Each row is a meal, which gives stamina. Players can claim it for free at certain hours.
-- TimeOpenEnd: the hours. "06:00|11:00" = from 6 to 11 o'clock.
-- Cost: price of a missed meal, in ingots.
-- Award: the first award must be the stamina.
ConfigGetEnergy = {
  ["1"] = {Id = 1, EnergyName = "早膳", TimeOpenEnd = "06:00|11:00", Cost = 10, Award = "8_0_30|21_63002901_10", Resource = "offer_meal_1"},
  ["2"] = {Id = 2, EnergyName = "午膳", TimeOpenEnd = "12:00|17:00", Cost = 20, Award = "8_0_60|21_63002901_20", Resource = "offer_meal_2"},
  ["3"] = {Id = 3, EnergyName = "晚膳", TimeOpenEnd = "18:00|23:00", Cost = 20, Award = "8_0_60|21_63002901_20", Resource = "offer_meal_3"},
}
