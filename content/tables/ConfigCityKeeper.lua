-- The only row is the computer opponent in the contest for a county city. Players fight against it if no other player is found.
ConfigCityKeeper = {
  ["1"] = {Id = 1, StageId = 9604},
}
