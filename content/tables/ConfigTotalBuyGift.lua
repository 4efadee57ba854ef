-- Each row is a gift bag that players buy with ingots. They can buy them only one after the other.
-- Price, OriginalPrice: price, and a higher price that is shown as the usual one.
ConfigTotalBuyGift = {}
for id = 1, 5 do
  ConfigTotalBuyGift[id .. ""] = {Id = id, Price = 50 * id * id, OriginalPrice = 200 * id * id,
    Reward = "21_63000101_" .. id .. "|21_6500010" .. id .. "_8|21_64000301_" .. 2 * id .. "|1_0_" .. 30000 * id}
end
