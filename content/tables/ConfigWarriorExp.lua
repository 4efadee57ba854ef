-- The experience of generals, by stars and level. More stars lead to higher levels: 20 for the first, 10 for each further one.
ConfigWarriorExp = {}
for stars = 1, 6 do
  local last = 10 + 10 * stars
  for level = 1, last do
    local total = 20 * stars * level * (level + 1)
    ConfigWarriorExp[stars * 100 + level .. ""] = {Id = stars * 100 + level, Star = stars, Level = level, EatExp = 50 * stars + total // 2, TotalExp = level < last and total or 0}
  end
end
