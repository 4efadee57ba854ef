-- Each row lists the advantages of a VIP level. Columns whose names end in Num or Number are daily limits, except for those
-- below.
-- Id: the VIP level.
-- FreeBiuld, FreeConscription: upgrades and recruitments are finished for free if at most this many milliseconds are left.
-- WorkerNum, ScienceNum, ArmyAtkNum: upgrades, sciences, and marching armies on the exile maps at the same time.
-- MapResourceCorpsNum: resource points that the player can hold at the same time.
-- QuickConscription: 1 = the player can recruit missing soldiers on the line-up screen.
-- AutoBattle: 1 = the button for automatic battles has its colours; 0 = it is grey, but works.
-- ForceRefreshFree, ForceRefreshNumber: how often the player can replace the goods in the clan's shop per day, for free and for
--   tickets.
-- ExchangeBuyCost, ExchangeSellCost: fee for an order at the exchange, in gold.
-- CocSellTax: tax on sales in the trading house, in 1/10000. CocSellCost: fee for each offer there, in gold.
ConfigVipPrivilege = {}
for vip = 0, 12 do
  ConfigVipPrivilege[vip .. ""] = {
    Id = vip, FreeBiuld = 60000 * (vip + 1), FreeConscription = 60000 * (vip + 1), WorkerNum = vip < 1 and 2 or 3,
    ScienceNum = vip < 4 and 1 or 2, ArmyAtkNum = vip < 1 and 1 or vip < 5 and 2 or 3, QuickConscription = vip > 0 and 1 or 0, AutoBattle = vip > 1 and 1 or 0,
    SectionBuyNumber = 2 + vip, SectionResetNumber = 1 + vip, ChallengeNum = 3, ChallengeBuyNum = vip, ArenaBuyNumber = 2 + vip,
    MapEnemyAttackNum = 10 + vip, MapEnemyBuyNum = 2 + vip, MapResourceAttackNum = 5, MapResourceCorpsNum = vip < 5 and 2 or 3,
    MapResourceBuyNum = 1 + vip, ForceRefreshFree = 1, ForceRefreshNumber = 5 + vip, TreasureHuntNum = 3 + vip // 3, JzjbNormalNumber = 1 + vip,
    ExchangeBuyCost = 100, ExchangeSellCost = 100, CocSellTax = 1000 - 50 * vip, CocSellCost = 100 - 5 * vip,
  }
end
