-- Each row is a group of matchless generals, who are strong enemies.
-- StationID: the generals (ConfigUnmatchedWarriors), joined by "|".
ConfigActiveCopy = {
  ["1"] = {Id = 1, Name = "五虎上将", Desc = "Matchless_section_1", Resource = "section_card_2", StationID = "1711|1712|1713|1714"},  -- the five tiger generals of Shu
  ["2"] = {Id = 2, Name = "曹魏猛将", Desc = "Matchless_section_2", Resource = "section_card_3", StationID = "1721|1722|1723"},       -- the great generals of Wei
  ["3"] = {Id = 3, Name = "天下无双", Desc = "Matchless_section_3", Resource = "section_card_1", StationID = "1731"},                 -- Lü Bu
}
