-- The only row is the bonus for the first payment with real money.
-- Price: price of the cheapest product, in Korean won. Only shown to players.
-- Warrior: general who is shown as the main award.
ConfigFirstRecharge = {
  ["1"] = {Id = 1, Price = 1200, Warrior = "22_3102_1", Reward = "22_3102_1|21_63000101_2|21_64000102_5|1_0_50000"},
}
