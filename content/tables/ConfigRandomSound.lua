ConfigRandomSound = {
  ["1"] = {Id = 1, RandomSound = "fengdi_muchang", Random = "fengdi_famuchang|fengdi_paimaihang", Weight = "3|1", SameCount = 2},
}
