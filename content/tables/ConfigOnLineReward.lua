-- Each row is a free gift. Players claim the gifts one after the other.
-- OnLineTime: seconds that the player must wait after the previous gift.
ConfigOnLineReward = {}
local rewards = {{60, "1_0_5000"}, {300, "21_64000101_5"}, {600, "21_63000101_1"}, {1200, "2_0_30"}, {1800, "21_64000001_2"}, {3600, "22_3009_1"}}
for id = 1, #rewards do ConfigOnLineReward[id .. ""] = {Id = id, OnLineTime = rewards[id][1], Award = rewards[id][2]} end
