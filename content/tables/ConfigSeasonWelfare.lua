-- What each season favours: two values (kind_share), and generals.
ConfigSeasonWelfare = {
  ["1"] = {Id = 1, SeasonInDes = "Season_bonus_attack|Season_bonus_defence", SeasonInSen = "1_500|2_500", SeasonWu = "3002|3102|3104|3202|3204"},
}
