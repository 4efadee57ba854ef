-- Each row is a chest for all members of a clan when one of them buys ingots.
-- Id: RechargeBox in ConfigRecharge. 1 belongs to the cheapest pack of ingots.
ConfigRechargeBox = {}
local names = {"木", "青铜", "白银", "黄金", "翡翠", "至尊"}  -- wood, bronze, silver, gold, jade, supreme
for id = 1, #names do
  ConfigRechargeBox[id .. ""] = {Id = id, Name = names[id] .. "势力宝箱", Icon = "icon_clan_chest",
    Award = "2_0_" .. 5 * id * id .. "|1_0_" .. 5000 * id .. "|21_66000001_" .. id}
end
