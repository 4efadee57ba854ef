#pragma once
// The trading house: what others sell, as far as it was listed, and what the player sells himself.
#include <optional>
#include <vector>

#include "data/account.h"
#include "stores/CocInfo.h"

struct ConfigAuction;

class CocInfoMgr {
public:
  static CocInfoMgr& Instance() { return account<CocInfoMgr>(); }

  // --- the market. Its offers come in pages, by the hundred; screens hear of each.
  void IsRequestType(EGoodsType subType);  // this category, from the start
  void IsRequestPage(int num);             // at least so many offers of it
  bool RequestMore();                      // the server's next page of it; false: all of them have come
  void SortByType(bool cheapestFirst);
  bool cheapestFirst() const { return mSortPrice; }
  bool showsFound() const { return found_.has_value(); }
  void endSearch() { found_.reset(); }  // the category shows again
  void ClearDic() {
    listed_.clear();
    total_ = 0;
    endSearch();
  }
  // In order of price. Without a sub-category, or quality, all of them.
  std::vector<CocInfo> GetCocInfoBySubType(std::optional<int> subType, std::optional<int> quality) const;
  std::vector<CocInfo> GetCocInfoList() const;  // by unit price

  bool mSellOrBuy = true;  // the buying side reads the market, and is told of its pages

  void BuyGoodsByListIdAndType(std::int64_t listId, ECocGoodsType type);

  // --- the player's own offers
  const std::vector<CocInfo>& sold() const { return mCocSellList; }
  static bool CheckPrice(ECocGoodsType type, std::int32_t goodsConfigId, std::int64_t price);  // the player is told what is wrong
  void SellGoodByGoodsInfoAndPrice(ECocGoodsType type, std::int64_t goodsId, std::int32_t goodsConfigId, std::int64_t price,
                                   std::int32_t count);
  void ReturnGoodsByListIdAndType(std::int64_t listId, ECocGoodsType type);
  void ClearSellList();  // the screen is closed

  // --- what the server answered. Each tells the screens what has changed.
  void ListItemInfoByServer(const G2C_Auction_ListItem& page);
  void ListEquipInfoByServer(const G2C_Auction_ListEquip& page);
  void ListWarriorInfoByServer(const G2C_Auction_ListWarrior& page);
  void SearchInfo(const G2C_Auction_Search& found);
  void BuyItemInfoByServer(std::int64_t offer) { bought(offer); }
  void BuyEquipInfoByServer(std::int64_t offer) { bought(offer); }
  void BuyWarriorInfoByServer(std::int64_t offer) { bought(offer); }

  void InitSell(const G2C_Auction_Onsale& all);  // of the player
  void SellItemInfoByServer(const G2C_Auction_SellItem& offered);
  void SellEquipInfoByServer(const G2C_Auction_SellEquip& offered);
  void SellWarriorInfoByServer(const G2C_Auction_SellWarrior& offered);
  void ReturnItemInfoByServer(std::int64_t offer) { takenBack(offer); }
  void ReturnEquipInfoByServer(std::int64_t offer) { takenBack(offer); }
  void ReturnWarriorInfoByServer(std::int64_t offer) { takenBack(offer); }

  void AuctionBuyLog(const std::vector<CLS_AuctionLog>& purchases);
  void AuctionSellLog(const std::vector<CLS_AuctionLog>& sales);

private:
  std::vector<CocInfo> listed_;                // of the category that was asked for last
  std::optional<std::vector<CocInfo>> found_;  // by a search: shown instead, and never mixed with the category's pages
  EGoodsType mGoodsType{};
  std::vector<CocInfo> mCocSellList;
  int mNowPage = 0;  // of the server, that came last
  int total_ = 0;    // offers that the server has of the category
  bool mSortPrice = true;

  void RequestPageToServer(int page) const;
  template <class Page, class Offers>
  void file(const Page& page, const Offers& offers);
  void bought(std::int64_t offer);
  void takenBack(std::int64_t offer);
};
