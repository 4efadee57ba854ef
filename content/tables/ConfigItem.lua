ConfigItem = {
  ["1001"] = {Id = 1001},
}
