-- Each row is a general who can't fight, and is used up to give another general experience.
-- Id: the general (ConfigWarrior).
-- exp: experience that he gives at level 1, level 2 and so on, joined by "|".
ConfigMaterialExp = {
  ["1001"] = {Id = 1001, exp = "200|260|320|380|440"},
  ["1002"] = {Id = 1002, exp = "800|960|1120|1280|1440"},
  ["1003"] = {Id = 1003, exp = "3000|3500|4000|4500|5000"},
}
