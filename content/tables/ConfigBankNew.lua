-- The strongholds on the road to Chang'an. The last is the treasury.
ConfigBankNew = {}

local names = {"潼关", "华阴", "郑县", "新丰", "鸿门", "骊山", "灞桥", "长乐坡", "霸城门", "未央宫", "长安宝库"}
for id = 1, #names do
  local life = id == #names and 300000 or 10000 + 10000 * id
  ConfigBankNew[id .. ""] = {
    Id = id, Name = names[id], Prepose = id - 1, TotalHp = life, HpLimit = life, TotalArmy = 5000 * id, StageId = 9610 + id, WallDefence = 20 * id,
  }
end
