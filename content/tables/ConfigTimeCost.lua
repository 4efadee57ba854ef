-- Each row is a price range for finishing a job at once, such as an upgrade. The time that is left decides which row applies.
-- Id: minutes at which the range begins. It ends at the next row.
-- QuickCount, Price: price in ingots: QuickCount, and Price for each further minute.
--   For example, 100 minutes belong to row 60 and cost 60 + 40 * 0.5 ingots.
--   If the job is recruiting, these columns contain gold.
-- GoldQuickCount, GoldPrice: price in gold for all other jobs.
ConfigTimeCost = {
  ["0"] = {Id = 0, Price = 1, QuickCount = 0, GoldPrice = 10, GoldQuickCount = 0},
  ["60"] = {Id = 60, Price = 0.5, QuickCount = 60, GoldPrice = 5, GoldQuickCount = 600},
  ["480"] = {Id = 480, Price = 0.3, QuickCount = 270, GoldPrice = 3, GoldQuickCount = 2700},
}
