-- A bag for every ten levels of the lord. Price: ingots.
ConfigGiftbagLevel = {}
for id = 1, 6 do
  ConfigGiftbagLevel[id .. ""] = {Id = id, Name = 10 * id .. "级礼包", Desc = "主公达到" .. 10 * id .. "级可购买",  -- from level ...
    Rank = 10 * id, Number = id < 3 and 1 or 2, Price = 60 * id,
    Reward = "21_63000101_" .. (id + 1) // 2 .. "|21_64000102_" .. 2 * id .. "|1_0_" .. 20000 * id}
end
