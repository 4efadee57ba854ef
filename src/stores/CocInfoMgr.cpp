/*
 * Manages the trading house on the client: the offers of the open category, search results and the
 * player's own offers. Requests go out through GameMsgHandler; the methods that take the answers
 * update the lists and then send an event through MessageDispatcher. listed_ grows page by page,
 * while found_, when set, takes its place in the buying view and stops further paging.
 * mCocSellList holds the player's own offers separately.
 */
#include "stores/CocInfoMgr.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "engine/log.h"
#include "handlers/Auction.h"

namespace {

// These overloads turn the three message types into one, so that the templates and generic lambdas
// below can handle all goods alike.
CocInfo offer(const CLS_AuctionInfoItem& item) { return {item.AuctionInfoBase, item.ItemInfo}; }
CocInfo offer(const CLS_AuctionInfoEquip& piece) { return {piece.AuctionInfoBase, piece.EquipInfo}; }
CocInfo offer(const CLS_AuctionInfoWarrior& general) { return {general.AuctionInfoBase, general.WarriorInfo}; }

std::int64_t idOf(const CocInfo& info) { return info.mAuctionInfo.Id; }

void add(std::vector<CocInfo>& list, CocInfo info) {
  // Skips offers with id 0 and those already in the list, so an offer that arrives twice is shown
  // once. The first copy stays.
  if (idOf(info) != 0 && std::ranges::find(list, idOf(info), idOf) == list.end()) list.push_back(std::move(info));
}

// Returns a limit for the price of one unit. The price must be higher than this limit.
std::int64_t getMinTradePrice(ECocGoodsType type, std::int32_t configId) {
  const auto of = [configId](const auto& table) {
    const auto* row = table[configId];
    // Goods without a row have the limit 0, so any positive price is accepted.
    return row ? row->MinTradePrice : 0;
  };
  switch (type) {
    case ECocGoodsType::Warrior: return of(ConfigUtil::mConfigWarriorData);
    case ECocGoodsType::Equip: return of(ConfigUtil::mConfigEquipData);
    case ECocGoodsType::Item: return of(ConfigUtil::mConfigItemData);
    default: return 0;
  }
}

const ConfigAuction* categoryOf(EGoodsType type) {
  const auto& categories = ConfigUtil::mConfigAuctionData;
  const auto* row = std::ranges::find(categories, int(type), &ConfigAuction::GoodsType);
  return row == categories.end() ? nullptr : row;
}

}  // namespace

// --- the market ---------------------------------------------------------------------------------------------------------

void CocInfoMgr::IsRequestType(EGoodsType subType) {
  // The old offers are dropped only if the category changes. If the same one is opened again, they
  // stay until the new first page replaces them in storePage().
  if (std::exchange(mGoodsType, subType) != subType) ClearDic();
  RequestPageToServer(1);
}

void CocInfoMgr::IsRequestPage(int num) {
  // `num` is a number of offers, not a page. It is capped at the total, as more can't arrive: with
  // 40 of 45 offers loaded, a call with 60 requests the next page, but with all 45 loaded it just
  // sends the refresh event.
  if (found_ || int(listed_.size()) >= std::min(num, total_))
    MessageDispatcher::SendMessage(DispatcherName::UI_CocNewBuyRefresh_Event);
  else RequestPageToServer(mNowPage + 1);
}

bool CocInfoMgr::RequestMore() {
  // Returns false if search results are shown or the last page is loaded. If a page held 20
  // offers, two pages of 45 offers would leave a third to request, and after it 60 >= 45 ends the
  // paging. mNowPage advances when the answer is stored, so a second call before that requests the
  // same page again.
  if (found_ || mNowPage * offersPerPage >= total_) return false;
  RequestPageToServer(mNowPage + 1);
  return true;
}

void CocInfoMgr::RequestPageToServer(int page) const {
  // Sellers compare their price with the lowest ones, whatever order they have chosen for buying.
  const int order = mSortPrice || !mSellOrBuy ? 0 : 1, type = int(mGoodsType);
  switch (UIDataManager::GetCocGoodsTypeByEGoodsType(mGoodsType)) {
    case ECocGoodsType::Warrior: return GameMsgHandler::RequestAuctionWarriorList(order, type, page);
    case ECocGoodsType::Equip: return GameMsgHandler::RequestAuctionEquipList(order, type, page);
    default: return GameMsgHandler::RequestAuctionItemList(order, type, page);
  }
}

void CocInfoMgr::SortByType(bool cheapestFirst) {
  mSortPrice = cheapestFirst;
  // The server must sort again, because the loaded pages may be just a part of the category.
  // Search results need no request: GetCocInfoBySubType() sorts them by the new choice when it is
  // next called.
  if (mGoodsType != EGoodsType{} && !found_) RequestPageToServer(1);
}

template <class Page, class Offers>
void CocInfoMgr::storePage(const Page& page, const Offers& offers) {
  if (EGoodsType(page.SubType) != mGoodsType) return;  // the player has opened another category
  mNowPage = page.PageIndex;
  total_ = page.TotalCount;
  // The first page starts the list anew, and later pages are appended. Offers can move between
  // pages while others trade, and add() drops the repeated ones.
  if (page.PageIndex <= 1) listed_.clear();
  for (const auto& [id, one] : offers) add(listed_, offer(one));
  MessageDispatcher::SendMessage(mSellOrBuy ? DispatcherName::UI_CocNewBuyRefresh_Event
                                            : DispatcherName::UI_CocNewSellList_Event);
}

void CocInfoMgr::ListItemInfoByServer(const G2C_Auction_ListItem& page) { storePage(page, page.DictItem); }
void CocInfoMgr::ListEquipInfoByServer(const G2C_Auction_ListEquip& page) { storePage(page, page.DictEquip); }
void CocInfoMgr::ListWarriorInfoByServer(const G2C_Auction_ListWarrior& page) { storePage(page, page.DictWarrior); }

// Stores the search results that belong to the open category. If there are none, the event names another category with results:
// preferably one of items, otherwise one of equipment.
void CocInfoMgr::SearchInfo(const G2C_Auction_Search& found) {
  const ConfigAuction* elsewhere = nullptr;
  // From here on found_ is set, even if nothing matches, so the view shows an empty result rather
  // than the category's offers.
  auto& matches = found_.emplace();
  const auto fileAll = [&](const auto& offers) {
    for (const auto& [id, one] : offers) {
      auto info = offer(one);
      // The type must be read before `info` is moved into the list.
      const auto type = info.traits().goodsType;
      if (type == mGoodsType) add(matches, std::move(info));
      else if (const auto* category = categoryOf(type)) elsewhere = category;
    }
  };
  // The order matters: each hit in another category overwrites `elsewhere`, so items, which come
  // last, win over equipment, and equipment wins over generals.
  fileAll(found.DictWarrior);
  fileAll(found.DictEquip);
  fileAll(found.DictItem);
  // The event carries null if nothing was found that belongs to a category.
  MessageDispatcher::SendMessage(DispatcherName::UI_CocNewSearchInfo_Event, matches.empty() ? elsewhere : categoryOf(mGoodsType));
}

std::vector<CocInfo> CocInfoMgr::GetCocInfoBySubType(std::optional<int> subType, std::optional<int> quality) const {
  std::vector<CocInfo> view;
  std::ranges::copy_if(found_ ? *found_ : listed_, std::back_inserter(view), [&](const CocInfo& info) {
    const auto traits = info.traits();
    // A filter that isn't set is replaced by the offer's own value and so matches. With subtype 3
    // and no quality, all offers of subtype 3 pass.
    return traits.subType == subType.value_or(traits.subType) && traits.quality == quality.value_or(traits.quality);
  });
  // Sorts by the price of the whole offer, negated for the highest first. If the cheapest come
  // first, one unit at 90 precedes five units at 20, which cost 100.
  std::ranges::stable_sort(view, {}, [this](const CocInfo& info) { return mSortPrice ? info.price() : -info.price(); });
  return view;
}

std::vector<CocInfo> CocInfoMgr::GetCocInfoList() const {
  // Sorts a copy by the price of one unit, so that sellers can compare prices: here 20 precedes
  // 90, whatever the number of units. Search results and the chosen order have no effect.
  auto all = listed_;
  std::ranges::stable_sort(all, {}, [](const CocInfo& info) { return info.mAuctionInfo.Price; });
  return all;
}

void CocInfoMgr::BuyGoodsByListIdAndType(std::int64_t listId, ECocGoodsType type) {
  // Takes the id of the offer, not of the goods. The lists don't change here; remove() takes the
  // offer out.
  if (type == ECocGoodsType::Warrior) GameMsgHandler::RequestAuctionBuyWarrior(listId);
  else if (type == ECocGoodsType::Equip) GameMsgHandler::RequestAuctionBuyEquip(listId);
  else GameMsgHandler::RequestAuctionBuyItem(listId);
}

bool CocInfoMgr::remove(std::int64_t id) {
  const auto isIt = [id](const CocInfo& info) { return idOf(info) == id; };
  const auto listed = std::erase_if(listed_, isIt), found = found_ ? std::erase_if(*found_, isIt) : 0;
  if (listed + found == 0) return false;
  // total_ counts the offers of the category, so a copy deleted from the search results doesn't
  // lower it. An offer in both lists reduces 45 to 44, not to 43.
  total_ -= int(listed);
  MessageDispatcher::SendMessage(DispatcherName::UI_CocNewBuyRefresh_Event);
  return true;
}

void CocInfoMgr::removeBought(std::int64_t id) {
  // The refresh event from remove() comes first. If the offer was in neither list, no event is
  // sent.
  if (remove(id)) MessageDispatcher::SendMessage(DispatcherName::UI_CocNewBuySuccess_Event);
}

// --- the player's own offers --------------------------------------------------------------------------------------------

bool CocInfoMgr::CheckPrice(ECocGoodsType type, std::int32_t goodsConfigId, std::int64_t price) {
  // The price must exceed the limit: with a limit of 100, 100 is refused and 101 accepted. A price
  // of 0 gets its own message.
  const auto minimum = getMinTradePrice(type, goodsConfigId);
  if (price == 0) prompt("ShangHui_tips_18");
  else if (price <= minimum) prompt(Util::StringFormat("ShangHui_tips_19", minimum));
  return price > minimum;
}

void CocInfoMgr::SellGoodByGoodsInfoAndPrice(ECocGoodsType type, std::int64_t goodsId, std::int32_t goodsConfigId,
                                             std::int64_t price, std::int32_t count) {
  // CheckPrice() has already told the player why the price is refused. Below, `goodsId` is the id
  // of one general or one piece of equipment, but for items it is the id of the kind, and only
  // there does `count` matter.
  if (!CheckPrice(type, goodsConfigId, price)) return;
  if (type == ECocGoodsType::Warrior) GameMsgHandler::RequestAuctionSellWarrior(goodsId, price);
  else if (type == ECocGoodsType::Equip) GameMsgHandler::RequestAuctionSellEquip(goodsId, price);
  else GameMsgHandler::RequestAuctionSellItem(CLS_ItemInfo{.Id = std::int32_t(goodsId), .Count = count}, price);
}

void CocInfoMgr::ReturnGoodsByListIdAndType(std::int64_t listId, ECocGoodsType type) {
  // Just sends the request. removeReturned() deletes the offer from the player's list.
  if (type == ECocGoodsType::Warrior) GameMsgHandler::RequestAuctionReturnWarrior(listId);
  else if (type == ECocGoodsType::Equip) GameMsgHandler::RequestAuctionReturnEquip(listId);
  else GameMsgHandler::RequestAuctionReturnItem(listId);
}

void CocInfoMgr::ClearSellList() {
  mCocSellList.clear();
  ClearDic();
}

void CocInfoMgr::InitSell(const G2C_Auction_Onsale& all) {
  // The answer replaces the whole list, and one event follows after all three kinds are added.
  mCocSellList.clear();
  const auto addAll = [this](const auto& offers) {
    for (const auto& [id, one] : offers) add(mCocSellList, offer(one));
  };
  addAll(all.DictItem);
  addAll(all.DictEquip);
  addAll(all.DictWarrior);
  MessageDispatcher::SendMessage(DispatcherName::UI_CocNewRefreshUpOrDown_Event);
}

void CocInfoMgr::SellItemInfoByServer(const G2C_Auction_SellItem& offered) {
  add(mCocSellList, offer(offered.AuctionInfoItem));
  MessageDispatcher::SendMessage(DispatcherName::UI_CocNewRefreshUpOrDown_Event);
}

void CocInfoMgr::SellEquipInfoByServer(const G2C_Auction_SellEquip& offered) {
  add(mCocSellList, offer(offered.AuctionInfoEquip));
  MessageDispatcher::SendMessage(DispatcherName::UI_CocNewRefreshUpOrDown_Event);
}

void CocInfoMgr::SellWarriorInfoByServer(const G2C_Auction_SellWarrior& offered) {
  add(mCocSellList, offer(offered.AuctionInfoWarrior));
  // A general on offer is also entered in this list, from which removeReturned() deletes him
  // again.
  UIDataManager::AddNoShowWarData(std::make_shared<CLS_WarriorInfo>(offered.AuctionInfoWarrior.WarriorInfo));
  MessageDispatcher::SendMessage(DispatcherName::UI_CocNewRefreshUpOrDown_Event);
}

void CocInfoMgr::removeReturned(std::int64_t id) {
  const auto listed = std::ranges::find(mCocSellList, id, idOf);
  if (listed == mCocSellList.end()) return logs::error("下架错误，单子ID = {}", id);
  // Must come before erase(), because `general` points into the entry that is deleted.
  if (const auto* general = std::get_if<CLS_WarriorInfo>(&listed->mGoodsObj)) UIDataManager::DeleteNoShowWarData(general->Id);
  mCocSellList.erase(listed);
  MessageDispatcher::SendMessage(DispatcherName::UI_CocNewRefreshUpOrDown_Event);
}

// --- past trades --------------------------------------------------------------------------------------------------------

// The server sends the price of one unit, but the events contain the price of the whole trade.
static std::vector<CLS_AuctionLog> withTotalPrices(std::vector<CLS_AuctionLog> trades) {
  // Changes a copy, so the caller's list keeps the unit prices. Three units at 20 become 60.
  for (auto& trade : trades) trade.Price *= trade.Count;
  return trades;
}

void CocInfoMgr::AuctionBuyLog(const std::vector<CLS_AuctionLog>& purchases) {
  // The trades aren't stored here; they travel with the event.
  MessageDispatcher::SendMessage(DispatcherName::UI_CocNewBuyDes_Event, withTotalPrices(purchases));
}

void CocInfoMgr::AuctionSellLog(const std::vector<CLS_AuctionLog>& sales) {
  MessageDispatcher::SendMessage(DispatcherName::UI_CocNewSellDes_Event, withTotalPrices(sales));
}
