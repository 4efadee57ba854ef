-- Each row is the price of giving experience to a general by using up others.
-- Id: stars of the general who gets the experience.
-- Cost: silver for each general that is used up, by his stars. "100|200" = 100 if he has one star, 200 if he has two.
ConfigWarriorLvupCost = {}
for stars = 1, 6 do
  ConfigWarriorLvupCost[stars .. ""] = {Id = stars, Cost = 100 * stars .. "|" .. 200 * stars .. "|" .. 400 * stars .. "|" .. 800 * stars .. "|" .. 1600 * stars .. "|" .. 3200 * stars}
end
