/*
 * Defines the senders through which screens ask the trading house for offers, trades and logs.
 * Items, equipment and generals have separate messages for listing, buying, selling and returning,
 * while search and log serve all three. Auction.cpp handles the answers.
 */
#pragma once
// Requests for the trading house, where players sell items, equipment and generals to each other.
#include "net/Sender.h"
#include "protocol/economy/Auction.h"

namespace GameMsgHandler {

inline const Sender<C2G_Auction_ListItem> RequestAuctionItemList{"RequestAuctionItemList"};
inline const Sender<C2G_Auction_ListEquip> RequestAuctionEquipList{"RequestAuctionEquipList"};
inline const Sender<C2G_Auction_ListWarrior> RequestAuctionWarriorList{"RequestAuctionWarriorList"};
// The results of a background refresh are dropped if the search results are no longer shown.
inline const Sender<C2G_Auction_Search> RequestAuctionSearch{"RequestAuctionSearch"};
// For the three purchases, the request's Id must be that of the offer, because the answer's
// handler reads it from there to settle the offer.
inline const Sender<C2G_Auction_BuyItem> RequestAuctionBuyItem{"RequestAuctionBuyItem"};
inline const Sender<C2G_Auction_BuyEquip> RequestAuctionBuyEquip{"RequestAuctionBuyEquip"};
inline const Sender<C2G_Auction_BuyWarrior> RequestAuctionBuyWarrior{"RequestAuctionBuyWarrior"};

// --- what the player himself sells
inline const Sender<C2G_Auction_Onsale> RequestAuctionSellListOfSelf{"RequestAuctionSellListOfSelf"};
inline const Sender<C2G_Auction_SellItem> RequestAuctionSellItem{"RequestAuctionSellItem"};
inline const Sender<C2G_Auction_SellEquip> RequestAuctionSellEquip{"RequestAuctionSellEquip"};
inline const Sender<C2G_Auction_SellWarrior> RequestAuctionSellWarrior{"RequestAuctionSellWarrior"};
// As with purchases, the handler takes the returned offer's id from the request.
inline const Sender<C2G_Auction_ReturnItem> RequestAuctionReturnItem{"RequestAuctionReturnItem"};
inline const Sender<C2G_Auction_ReturnEquip> RequestAuctionReturnEquip{"RequestAuctionReturnEquip"};
inline const Sender<C2G_Auction_ReturnWarrior> RequestAuctionReturnWarrior{"RequestAuctionReturnWarrior"};

// Requests the player's past sales or purchases.
inline const Sender<C2G_Auction_GetLog> RequestAuctionSellRecord{"RequestAuctionSellRecord"};

}  // namespace GameMsgHandler
