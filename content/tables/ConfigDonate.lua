-- Each row is a donation that members can make to their clan.
-- The screen has room for three rows.
-- Name: don't change it, because the donation screen finds its sprites by these names.
-- MoneyType, Price: price of a donation. 1 = silver, 2 = ingots.
-- Exp, Fund: experience and funds for the clan.
-- Contribution: contribution points for the member.
-- DonateCount: donations per day.
ConfigDonate = {
  ["1"] = {Id = 1, Name = "小捐献", MoneyType = 1, Price = 2000, Exp = 20, Contribution = 50, Fund = 200, DonateCount = 5},
  ["2"] = {Id = 2, Name = "中捐献", MoneyType = 2, Price = 20, Exp = 100, Contribution = 200, Fund = 1000, DonateCount = 3},
  ["3"] = {Id = 3, Name = "大捐献", MoneyType = 2, Price = 100, Exp = 600, Contribution = 1200, Fund = 6000, DonateCount = 1},
}
