#pragma once
// The trading house: trade offers that the client has received from the server so far, and the player's own offers.
#include <optional>
#include <vector>

#include "data/account.h"
#include "stores/CocInfo.h"

struct ConfigAuction;

class CocInfoMgr {
public:
  static CocInfoMgr& Instance() { return account<CocInfoMgr>(); }

  // --- trade offers by category. The server sends them in pages of 100. An event tells the screens when a page has arrived.
  void IsRequestType(EGoodsType subType);  // requests the first page of a category
  void IsRequestPage(int num);             // requests the next page if the screen needs it to show the first `num` offers
  bool RequestMore();                      // requests the next page; returns false if there is nothing more to load
  void SortByType(bool cheapestFirst);
  bool cheapestFirst() const { return mSortPrice; }
  bool showsSearchResults() const { return found_.has_value(); }
  void endSearch() { found_.reset(); }  // deletes the search results, so that the category is shown again
  void ClearDic() {
    listed_.clear();
    total_ = 0;
    endSearch();
  }
  // Returns the search results, or the offers in the category if there was no search, sorted by total price. `subType` and
  // `quality` can be nullopt, which means all sub-categories or all qualities.
  std::vector<CocInfo> GetCocInfoBySubType(std::optional<int> subType, std::optional<int> quality) const;
  std::vector<CocInfo> GetCocInfoList() const;  // the loaded offers of the category, sorted by the price of one unit

  bool mSellOrBuy = true;  // true on the tab for buying, false on the tab for selling

  void BuyGoodsByListIdAndType(std::int64_t listId, ECocGoodsType type);
  bool remove(std::int64_t offer);  // removes an offer that is no longer for sale; returns false if it isn't listed

  // --- the player's own offers
  const std::vector<CocInfo>& sold() const { return mCocSellList; }
  // Returns false and shows the reason if the price is too low.
  static bool CheckPrice(ECocGoodsType type, std::int32_t goodsConfigId, std::int64_t price);
  void SellGoodByGoodsInfoAndPrice(ECocGoodsType type, std::int64_t goodsId, std::int32_t goodsConfigId, std::int64_t price,
                                   std::int32_t count);
  void ReturnGoodsByListIdAndType(std::int64_t listId, ECocGoodsType type);
  void ClearSellList();  // deletes the client's copy of all offers; called when the screen closes

  // --- handlers of the server's answers. Events tell the screens about the changes.
  void ListItemInfoByServer(const G2C_Auction_ListItem& page);
  void ListEquipInfoByServer(const G2C_Auction_ListEquip& page);
  void ListWarriorInfoByServer(const G2C_Auction_ListWarrior& page);
  void SearchInfo(const G2C_Auction_Search& found);
  void BuyItemInfoByServer(std::int64_t offer) { removeBought(offer); }
  void BuyEquipInfoByServer(std::int64_t offer) { removeBought(offer); }
  void BuyWarriorInfoByServer(std::int64_t offer) { removeBought(offer); }

  void InitSell(const G2C_Auction_Onsale& all);  // stores all offers of the player
  void SellItemInfoByServer(const G2C_Auction_SellItem& offered);
  void SellEquipInfoByServer(const G2C_Auction_SellEquip& offered);
  void SellWarriorInfoByServer(const G2C_Auction_SellWarrior& offered);
  void ReturnItemInfoByServer(std::int64_t offer) { removeReturned(offer); }
  void ReturnEquipInfoByServer(std::int64_t offer) { removeReturned(offer); }
  void ReturnWarriorInfoByServer(std::int64_t offer) { removeReturned(offer); }

  void AuctionBuyLog(const std::vector<CLS_AuctionLog>& purchases);
  void AuctionSellLog(const std::vector<CLS_AuctionLog>& sales);

private:
  std::vector<CocInfo> listed_;                // offers in the open category
  std::optional<std::vector<CocInfo>> found_;  // results of a search, shown instead of the category
  EGoodsType mGoodsType{};
  std::vector<CocInfo> mCocSellList;
  int mNowPage = 0;  // number of the most recently received page
  int total_ = 0;    // number of offers in the category on the server
  bool mSortPrice = true;

  void RequestPageToServer(int page) const;
  template <class Page, class Offers>
  void storePage(const Page& page, const Offers& offers);
  void removeBought(std::int64_t offer);
  void removeReturned(std::int64_t offer);
};
