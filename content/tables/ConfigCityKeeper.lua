-- Who defends a county city where no player does.
ConfigCityKeeper = {
  ["1"] = {Id = 1, StageId = 9604},
}
