-- Each row is a price range for finishing a job at once, such as an upgrade. The time that is left decides which row applies.
-- Id: minutes at which the range begins. It ends at the next row.
-- QuickCount, Price: ingots for the first `Id` minutes together, and for each further minute.
--   For example, row 60 applies to 100 minutes. They cost 60 + 40 * 0.5 ingots.
--   For recruiting soldiers, these numbers are gold instead of ingots.
-- GoldQuickCount, GoldPrice: the same in gold, for all other jobs.
ConfigTimeCost = {
  ["0"] = {Id = 0, Price = 1, QuickCount = 0, GoldPrice = 10, GoldQuickCount = 0},
  ["60"] = {Id = 60, Price = 0.5, QuickCount = 60, GoldPrice = 5, GoldQuickCount = 600},
  ["480"] = {Id = 480, Price = 0.3, QuickCount = 270, GoldPrice = 3, GoldQuickCount = 2700},
}
