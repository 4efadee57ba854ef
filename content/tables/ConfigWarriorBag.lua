-- Each row is a purchase that increases the maximum number of generals.
-- SugarCost: price in silver.
-- WarriorBag: maximum number of generals after the purchase.
ConfigWarriorBag = {}
for step = 1, 10 do
  ConfigWarriorBag[step .. ""] = {id = step, NextId = step < 10 and step + 1 or 0, SugarCost = 5000 * step, WarriorBag = 50 + 10 * step}
end
