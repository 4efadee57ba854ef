/*
 * Explicitly instantiates Codec for the messages of the trading house, so their encoding and
 * decoding code is generated in this source file. Codec gets a message's layout from its header,
 * and there is nothing to run or to call in order here.
 */
#include "protocol/economy/Auction.h"

#include "protocol/codec.h"

// An explicit instantiation compiles the members of Codec even if nothing calls them. The language
// allows one such definition per type in the whole program, so don't repeat these lines in another
// source file.
template struct Codec<C2G_Auction_ListItem>;
template struct Codec<G2C_Auction_ListItem>;
template struct Codec<C2G_Auction_SellItem>;
template struct Codec<G2C_Auction_SellItem>;
template struct Codec<C2G_Auction_ReturnItem>;
template struct Codec<G2C_Auction_ReturnItem>;
template struct Codec<C2G_Auction_BuyItem>;
template struct Codec<G2C_Auction_BuyItem>;
template struct Codec<C2G_Auction_ListEquip>;
template struct Codec<G2C_Auction_ListEquip>;
template struct Codec<C2G_Auction_SellEquip>;
template struct Codec<G2C_Auction_SellEquip>;
template struct Codec<C2G_Auction_ReturnEquip>;
template struct Codec<G2C_Auction_ReturnEquip>;
template struct Codec<C2G_Auction_BuyEquip>;
template struct Codec<G2C_Auction_BuyEquip>;
template struct Codec<C2G_Auction_ListWarrior>;
template struct Codec<G2C_Auction_ListWarrior>;
template struct Codec<C2G_Auction_SellWarrior>;
template struct Codec<G2C_Auction_SellWarrior>;
template struct Codec<C2G_Auction_ReturnWarrior>;
template struct Codec<G2C_Auction_ReturnWarrior>;
template struct Codec<C2G_Auction_BuyWarrior>;
template struct Codec<G2C_Auction_BuyWarrior>;
template struct Codec<C2G_Auction_Onsale>;
template struct Codec<G2C_Auction_Onsale>;
template struct Codec<C2G_Auction_Search>;
template struct Codec<G2C_Auction_Search>;
template struct Codec<C2G_Auction_GetLog>;
template struct Codec<G2C_Auction_GetLog>;
