-- Each row is a stronghold in the Chang'an event. Players conquer them one after the other. The last one contains the treasure.
-- The map has room for eleven rows.
-- Prepose: stronghold that must be conquered first. 0 = none.
-- TotalHp: hit points of the wall. All players of a war zone fight against the same wall.
-- TotalArmy: soldiers of the defenders.
-- WallDefence: defence of the wall. It reduces the damage.
-- Not used: HpLimit.
ConfigBankNew = {}

local names = {"潼关", "华阴", "郑县", "新丰", "鸿门", "骊山", "灞桥", "长乐坡", "霸城门", "未央宫", "长安宝库"}
for id = 1, #names do
  local life = id == #names and 300000 or 10000 + 10000 * id
  ConfigBankNew[id .. ""] = {
    Id = id, Name = names[id], Prepose = id - 1, TotalHp = life, HpLimit = life, TotalArmy = 5000 * id, StageId = 9610 + id, WallDefence = 20 * id,
  }
end
