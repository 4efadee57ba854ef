/*
 * Receives the trading house's answers: listed pages, search results, purchases, sales, returns
 * and the two logs. Each handler passes its own name to notBuilt() and does nothing else: it reads
 * no argument, changes no member and calls no other handler, so the order of calls doesn't matter
 * here. The name is plain text, so it has to be changed by hand if a method is renamed.
 */
#include "features/market/CocInfoMgr.h"

#include "engine/log.h"

void CocInfoMgr::ListItemInfoByServer(const G2C_Auction_ListItem&) { notBuilt("CocInfoMgr.ListItemInfoByServer"); }
void CocInfoMgr::ListEquipInfoByServer(const G2C_Auction_ListEquip&) { notBuilt("CocInfoMgr.ListEquipInfoByServer"); }
void CocInfoMgr::ListWarriorInfoByServer(const G2C_Auction_ListWarrior&) { notBuilt("CocInfoMgr.ListWarriorInfoByServer"); }
void CocInfoMgr::SearchInfo(const G2C_Auction_Search&) { notBuilt("CocInfoMgr.SearchInfo"); }
void CocInfoMgr::BuyItemInfoByServer(const G2C_Auction_BuyItem&) { notBuilt("CocInfoMgr.BuyItemInfoByServer"); }
void CocInfoMgr::BuyEquipInfoByServer(const G2C_Auction_BuyEquip&) { notBuilt("CocInfoMgr.BuyEquipInfoByServer"); }
void CocInfoMgr::BuyWarriorInfoByServer(const G2C_Auction_BuyWarrior&) { notBuilt("CocInfoMgr.BuyWarriorInfoByServer"); }
void CocInfoMgr::InitSell(const G2C_Auction_Onsale&) { notBuilt("CocInfoMgr.InitSell"); }
void CocInfoMgr::SellItemInfoByServer(const G2C_Auction_SellItem&) { notBuilt("CocInfoMgr.SellItemInfoByServer"); }
void CocInfoMgr::SellEquipInfoByServer(const G2C_Auction_SellEquip&) { notBuilt("CocInfoMgr.SellEquipInfoByServer"); }
void CocInfoMgr::SellWarriorInfoByServer(const G2C_Auction_SellWarrior&) { notBuilt("CocInfoMgr.SellWarriorInfoByServer"); }
void CocInfoMgr::ReturnItemInfoByServer(const G2C_Auction_ReturnItem&) { notBuilt("CocInfoMgr.ReturnItemInfoByServer"); }
void CocInfoMgr::ReturnEquipInfoByServer(const G2C_Auction_ReturnEquip&) { notBuilt("CocInfoMgr.ReturnEquipInfoByServer"); }
void CocInfoMgr::ReturnWarriorInfoByServer(const G2C_Auction_ReturnWarrior&) { notBuilt("CocInfoMgr.ReturnWarriorInfoByServer"); }
// Both logs have the same element type, so the compiler can't notice if a caller confuses
// purchases with sales.
void CocInfoMgr::AuctionBuyLog(const std::vector<CLS_AuctionLog>&) { notBuilt("CocInfoMgr.AuctionBuyLog"); }
void CocInfoMgr::AuctionSellLog(const std::vector<CLS_AuctionLog>&) { notBuilt("CocInfoMgr.AuctionSellLog"); }
