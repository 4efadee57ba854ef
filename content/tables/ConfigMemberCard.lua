-- The member's card, and the month's. Time: days; Reward: at the purchase.
ConfigMemberCard = {
  ["101"] = {Id = 101, Time = -1, Price = 33000, Name = "yueka_member", Desc = "yueka_member_desc", PowerDesc = "Card_privilege__1", Reward = "2_0_1900"},
  ["201"] = {Id = 201, Time = 30, Price = 5500, Name = "yueka_month", Desc = "yueka_month_desc", PowerDesc = "Card_privilege__2", Reward = "2_0_300"},
}
