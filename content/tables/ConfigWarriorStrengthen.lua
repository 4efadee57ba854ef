-- How far pills raise a general's growth: attack, defence, strategy, siege.
ConfigWarriorStrengthen = {
  ["1"] = {Id = 1, Limit = 100}, ["2"] = {Id = 2, Limit = 100}, ["3"] = {Id = 3, Limit = 100}, ["4"] = {Id = 4, Limit = 100},
}
