-- Each row is an award for inviting friends.
-- Condition: number of invited friends.
ConfigFriendAward = {
  ["1"] = {Id = 1, Condition = 3, Desc = "Friend_InviteCondition", Award = "1_0_20000"},
  ["2"] = {Id = 2, Condition = 10, Desc = "Friend_InviteCondition", Award = "2_0_100|21_65000001_5"},
  ["3"] = {Id = 3, Condition = 30, Desc = "Friend_InviteCondition", Award = "2_0_300|21_64000001_3"},
}
