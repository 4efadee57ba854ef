-- Silver for each general who serves as material, by his stars.
ConfigWarriorLvupCost = {}
for stars = 1, 6 do
  ConfigWarriorLvupCost[stars .. ""] = {Id = stars, Cost = 100 * stars .. "|" .. 200 * stars .. "|" .. 400 * stars .. "|" .. 800 * stars .. "|" .. 1600 * stars .. "|" .. 3200 * stars}
end
