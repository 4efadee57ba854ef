-- Each row is an attribute of generals that players can increase with pills.
-- Id: 1 = attack, 2 = defence, 3 = strategy, 4 = siege power.
-- Limit: maximum increase.
ConfigWarriorStrengthen = {
  ["1"] = {Id = 1, Limit = 100}, ["2"] = {Id = 2, Limit = 100}, ["3"] = {Id = 3, Limit = 100}, ["4"] = {Id = 4, Limit = 100},
}
