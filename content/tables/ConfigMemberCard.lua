-- Each row is a card that players buy with real money: the member card and the monthly card.
-- Id: the same as the id of its product in ConfigRecharge.
-- Time: days. -1 = unlimited.
-- Price: price in Korean won. It only decides the order; the real price is in ConfigRecharge.
-- Reward: award at the purchase.
-- Not used: Name, Desc, PowerDesc.
ConfigMemberCard = {
  ["101"] = {Id = 101, Time = -1, Price = 33000, Name = "yueka_member", Desc = "yueka_member_desc", PowerDesc = "Card_privilege__1", Reward = "2_0_1900"},
  ["201"] = {Id = 201, Time = 30, Price = 5500, Name = "yueka_month", Desc = "yueka_month_desc", PowerDesc = "Card_privilege__2", Reward = "2_0_300"},
}
