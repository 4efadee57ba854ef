#pragma once
// The trading house: what others sell, as far as it was listed, and what the player sells himself.
#include "data/account.h"
#include "protocol/economy/Auction.h"

class CocInfoMgr {
public:
  static CocInfoMgr& Instance() { return account<CocInfoMgr>(); }

  // --- what the server answered. Each tells the screens what has changed.
  void ListItemInfoByServer(const G2C_Auction_ListItem& page);
  void ListEquipInfoByServer(const G2C_Auction_ListEquip& page);
  void ListWarriorInfoByServer(const G2C_Auction_ListWarrior& page);
  void SearchInfo(const G2C_Auction_Search& found);
  void BuyItemInfoByServer(const G2C_Auction_BuyItem& bought);
  void BuyEquipInfoByServer(const G2C_Auction_BuyEquip& bought);
  void BuyWarriorInfoByServer(const G2C_Auction_BuyWarrior& bought);

  void InitSell(const G2C_Auction_Onsale& all);  // of the player
  void SellItemInfoByServer(const G2C_Auction_SellItem& offered);
  void SellEquipInfoByServer(const G2C_Auction_SellEquip& offered);
  void SellWarriorInfoByServer(const G2C_Auction_SellWarrior& offered);
  void ReturnItemInfoByServer(const G2C_Auction_ReturnItem& takenBack);
  void ReturnEquipInfoByServer(const G2C_Auction_ReturnEquip& takenBack);
  void ReturnWarriorInfoByServer(const G2C_Auction_ReturnWarrior& takenBack);

  void AuctionBuyLog(const std::vector<CLS_AuctionLog>& purchases);
  void AuctionSellLog(const std::vector<CLS_AuctionLog>& sales);
};
