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
