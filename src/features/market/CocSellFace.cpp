/*
 * Fills two lists: the offers that CocInfoMgr holds for the player, and the goods he could still
 * offer. The toggles set tag_, which decides which goods are listed and which type the sale panel
 * receives. A tap on goods goes through offer(), a tap on an existing offer through
 * SellItemOnClick(); both show generals on one shared card and other goods in salePanel. The
 * refresh event closes details of offers that are gone and then fills both lists again.
 */
#include "features/market/CocSellFace.h"

#include <algorithm>
#include <tuple>

#include "app/DispatcherName.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/player_news.h"
#include "data/tables/items.h"
#include "data/warrior_lists.h"
#include "features/generals/Com_WarriorPack.h"
#include "handlers/Item.h"
#include "stores/CocInfoMgr.h"
#include "stores/WarriorData.h"
#include "ui/Com_WarriorAttributeShow.h"

void CocSellFace::OnLoadedUIObj() {
  for (const auto& [toggle, tag] :
       std::initializer_list<std::pair<const Toggle*, ECocGoodsType>>{{&Tog_Warrior, ECocGoodsType::Warrior},
                                                                      {&Tog_Item, ECocGoodsType::Item},
                                                                      {&Tog_Equip, ECocGoodsType::Equip},
                                                                      {&Tog_Soul, ECocGoodsType::WarriorSoul}})
    (*toggle)->changed.add(scope(), [this, tag](bool on) {
      // The toggle that goes off reports a change too, and that must not overwrite the tag_ of the
      // newly chosen one.
      if (!on) return;
      tag_ = tag;
      showGoods(true);
    });
  salePanel->onClose = [this] { mark(0); };
  listen(DispatcherName::UI_CocNewRefreshUpOrDown_Event, [this] { RefreshUpOrDownItem(); });
  onCarriedOut<G2C_Auction_SellItem, G2C_Auction_SellEquip>([this] { salePanel->close(); });
  listen<GeneralsChanged, BagChanged>([this] { showGoods(false); });
}

void CocSellFace::ShowSellFace() {
  Tog_Warrior->setOn(true);
  salePanel->close();
  RefreshUpOrDownItem();
  // This has to follow RefreshUpOrDownItem(), which shows the text whenever the list of offers is
  // empty.
  Txt_NoSale.setActive(false);  // the list can still arrive
}

void CocSellFace::RefreshUpOrDownItem() {
  const auto& sold = CocInfoMgr::Instance().sold();
  // An id of 0 means that no existing offer is shown, so it never counts as gone. With offers 7
  // and 9 in the list, 8 is gone but 0 isn't.
  const auto isGone = [&](std::int64_t id) {
    return id != 0 && std::ranges::none_of(sold, [id](const CocInfo& offer) { return offer.mAuctionInfo.Id == id; });
  };
  if (isGone(salePanel->offerId())) salePanel->close();
  // generalOffer_ keeps its value after the card is closed, so the card must also be visible
  // before back() is called.
  if (mWarriorDes && mWarriorDes->node().activeSelf() && isGone(generalOffer_)) mWarriorDes->back();
  Txt_NoSale.setActive(sold.empty());
  // The capture copies the offers, so the callback doesn't depend on CocInfoMgr's list, which can
  // change after this method returns.
  sold_.show(int(sold.size()), [this, sold](SolItemSmall& row, int index) {
    const auto& offer = sold[std::size_t(index)];
    row.show(offer, *this);
    row.SetSelecteState(offer.mAuctionInfo.Id == salePanel->offerId());
    row.onTap = [this, offer] { SellItemOnClick(offer); };
  });
  showGoods(false);
}

// --- goods that could be sold -------------------------------------------------------------------------------------------

std::vector<CocInfo> CocSellFace::goods() const {
  std::vector<CocInfo> all;
  if (tag_ == ECocGoodsType::Equip) {
    for (const auto& [id, piece] : UserDataManagerClient::GetWarriorEquipInfos())
      if (const auto* row = ConfigUtil::mConfigEquipData[piece->ConfigId]; row && row->CanTrade == 1)
        all.push_back({.mGoodsObj = *piece});
    // Sorts in descending order by level, then by type, then by quality: a piece of level 40 and
    // quality 2 comes before one of level 30 and quality 5. The row needs no null check here,
    // because the loop above adds only pieces that have one.
    std::ranges::stable_sort(all, std::greater(), [](const CocInfo& piece) {
      const auto& row = *ConfigUtil::mConfigEquipData[piece.configId()];
      return std::tuple(row.Level, row.EquipType, row.Quality);
    });
    return all;
  }
  for (const auto& item : UserDataManagerClient::GetBagInfo()) {
    const auto* row = ConfigUtil::mConfigItemData[item.Id];
    if (!row || row->CanTrade != 1 || item.Count <= 0) continue;
    const bool soul = row->GoodsType == int(EGoodsType::武将将魂);
    // Both sides must agree: the tab for souls takes only souls, and the tab for items takes
    // everything else that can be traded.
    if (soul == (tag_ == ECocGoodsType::WarriorSoul)) all.push_back({.mGoodsObj = item});
  }
  return all;
}

void CocSellFace::showGoods(bool fromStart) {
  const bool generals = tag_ == ECocGoodsType::Warrior;
  Tran_WarriorView.setActive(generals);
  Tran_ScrollView.setActive(!generals);
  // Generals must leave here, because goods() has no case for them and would return the items of
  // the bag.
  if (generals) return WarriorBag();
  const auto all = goods();
  Txt_NoGoods.setActive(all.empty());
  goods_.show(
      int(all.size()),
      [this, all](Cell& cell, int index) {
        const auto& goods = all[std::size_t(index)];
        cell.icon.show(goods, *this, cell.node(), false);
        cell.tapped = [this, goods] { offer(goods); };
      },
      fromStart);
}

// Shows the list of the player's generals. The list is created at the first call and then updates itself.
void CocSellFace::WarriorBag() {
  if (!mWarriorPack) {
    WarriorData::Instance().filter = {};  // resets the filter, because this list has no buttons to change it
    mWarriorPack = MainManager::UI().createUI<Com_WarriorPack>(*this, *Tran_WarriorView);
    mWarriorPack->SetInitialWarriorPack(WarriorPackType::Market, true, [this](std::int64_t id) {
      // The general is looked up at the time of the tap. If he is no longer found, the tap does
      // nothing.
      if (const auto general = UIDataManager::GetAWarriorData(id)) offer({.mGoodsObj = *general});
    });
  }
  Txt_NoGoods.setActive(WarriorData::Instance().WarPackShowWarriorData.empty());
}

// --- offers -------------------------------------------------------------------------------------------------------------

Com_WarriorAttributeShow& CocSellFace::card() {
  // Created at the first use and then shared by offer() and SellItemOnClick(), which each set
  // generalOffer_ before they fill it.
  if (!mWarriorDes) mWarriorDes = MainManager::UI().createUI<Com_WarriorAttributeShow>(*this);
  return *mWarriorDes;
}

void CocSellFace::offer(const CocInfo& goods) {
  const auto* general = std::get_if<CLS_WarriorInfo>(&goods.mGoodsObj);
  if (!general) return salePanel->sell(goods, tag_);
  // This general isn't on sale yet. An id left from an earlier offer could make
  // RefreshUpOrDownItem() close his card.
  generalOffer_ = 0;
  card().SetWarriorInUi(*general, *node().parent(), Com_WarriorAttributeShow::ComWarriorUiType::SellWarrior,
                        {.sellMoneyMax = UIDataManager::constant<std::int64_t>(EGlobalId::资源上架单价上限),
                         .clickShelves = [id = general->Id, configId = general->ConfigId](std::int64_t price) {
                           CocInfoMgr::Instance().SellGoodByGoodsInfoAndPrice(ECocGoodsType::Warrior, id, configId, price, 1);
                         }});
}

void CocSellFace::mark(std::int64_t offerId) {
  const auto& sold = CocInfoMgr::Instance().sold();
  sold_.eachShown([&](SolItemSmall& row, int index) {
    // The rows can be older than the current list, so the index is checked first. A row with index
    // 4 is shown as not selected if only three offers remain.
    row.SetSelecteState(std::size_t(index) < sold.size() && sold[std::size_t(index)].mAuctionInfo.Id == offerId);
  });
}

void CocSellFace::SellItemOnClick(const CocInfo& offer) {
  const auto* general = std::get_if<CLS_WarriorInfo>(&offer.mGoodsObj);
  // The mark belongs to the offer in salePanel, so a tap on a general removes it.
  mark(general ? 0 : offer.mAuctionInfo.Id);
  if (!general) return salePanel->takeBack(offer);
  generalOffer_ = offer.mAuctionInfo.Id;
  card().SetWarriorInUi(*general, *node().parent(), Com_WarriorAttributeShow::ComWarriorUiType::CancelSell,
                        {.sellMoney = offer.price(), .clickShelves = [id = offer.mAuctionInfo.Id](std::int64_t) {
                           // The price that the callback receives is ignored, because the offer's
                           // id is enough to take the general back.
                           CocInfoMgr::Instance().ReturnGoodsByListIdAndType(id, ECocGoodsType::Warrior);
                         }});
}
