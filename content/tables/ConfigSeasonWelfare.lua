-- Each row lists the bonuses and recommended generals of a season.
-- Id: number of the season.
-- SeasonInDes: two texts about bonuses, joined by "|".
-- SeasonInSen: the bonuses in 1/10000, first for attack, then for defence. "1_500|2_700" = 5 % in the first text, 7 % in the second.
-- SeasonWu: recommended generals (ConfigWarrior), joined by "|"; at most five.
ConfigSeasonWelfare = {
  ["1"] = {Id = 1, SeasonInDes = "Season_bonus_attack|Season_bonus_defence", SeasonInSen = "1_500|2_500", SeasonWu = "3002|3102|3104|3202|3204"},
}
