-- Each row is a gift bag that players can buy from a certain level on.
-- Rank: lord's level.
-- Number: how often a player can buy it.
-- Price: price in ingots.
ConfigGiftbagLevel = {}
for id = 1, 6 do
  ConfigGiftbagLevel[id .. ""] = {Id = id, Name = 10 * id .. "级礼包", Desc = "主公达到" .. 10 * id .. "级可购买",  -- "available from level ..."
    Rank = 10 * id, Number = id < 3 and 1 or 2, Price = 60 * id,
    Reward = "21_63000101_" .. (id + 1) // 2 .. "|21_64000102_" .. 2 * id .. "|1_0_" .. 20000 * id}
end
