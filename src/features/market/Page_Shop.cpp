/*
 * Shows the shop's pages and sells the selected goods. Loading the screen registers the handlers
 * and then asks the server for the goods. The list, a purchase and a refresh of the limits all end
 * in showPages(), which stores the new pages and either opens a page or redraws the current one.
 * From there control runs from openPage() to select(), showLimit() and refreshCost(). These steps
 * share currentPageType and currentID, which must be set before the lists are drawn, because the
 * cells compare themselves with them.
 */
#include "features/market/Page_Shop.h"

#include <algorithm>
#include <array>
#include <cmath>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/ShopData.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/market.h"
#include "engine/real_time.h"
#include "handlers/Shop.h"
#include "ui/TextColorManager.h"
#include "ui/chosen_tab.h"
#include "ui/item_looks.h"

static const Screen<Page_Shop> screen;

namespace {

constexpr std::int32_t unlimited = -1, most = 99;               // `most`: maximum number of units in one purchase
constexpr std::array pageLinks{"yb", "jjc", "jw", "ws", "jb"};  // names of the tabs in navigation links, in the order of the tabs

}  // namespace

void Page_Shop::OnLoadedUIObj() {
  ShowTitle(Tran_TopBg.node(), "main_ui_btn_shop");
  setOnClick([this] { buyClick(); }, Btn_buy);
  amount_.onChange = [this] { refreshCost(); };
  amount_.bind();

  // A link with a known tab name replaces the remembered tab: "jw" gives index 2. With an unknown
  // name the remembered index stays.
  const auto linked = std::ranges::find(pageLinks, UIDataManager::takeLink().tab);
  auto& chosen = chosenTab<std::size_t>(*this);
  if (linked != pageLinks.end()) chosen = std::size_t(linked - pageLinks.begin());
  currentPageIndex = chosen;

  for (const auto* half : {&Tran_ui_l, &Tran_ui_r}) half->setActive(false);  // hidden until the server has sent the goods
  listen([this](const G2C_Shop_List& list) { refresh(list); });
  listen(&Page_Shop::refreshGoodsRet);
  listen(DispatcherName::Shop_BuyGoodsReceive, [this](const Pages& pages) { buyGoodsRet(pages); });
  onCarriedOut<G2C_Shop_Buy>([this] {
    amount_.set(1);
    refreshCost();
  });
  listen<LordChanged>([this] { refreshCost(); });
  GameMsgHandler::send_C2G_SHOP_LIST();
}

// Shows the shop's pages. Keeps the selected page and goods if the shop still has them.
void Page_Shop::showPages(const Pages& pages) {
  storePages(pages);
  for (const auto* half : {&Tran_ui_l, &Tran_ui_r}) half->setActive(!dictPage.empty());
  if (dictPage.empty()) return;
  const auto* page = dictPage.find(currentPageType);
  // currentPageType starts at -1, so the first list leads to the preset page. Later this branch is
  // taken when the server no longer sends the selected page.
  if (!page) return openPage(presetPage());
  // refreshGoodsRet() sets currentID to -1 to get here, so the page opens again with its first
  // goods selected.
  if (!page->DictGoods.contains(currentID)) return openPage(currentPageType);
  // The selection is still valid, so the lists are redrawn without going back to their start. The
  // limit is read again because a purchase may have lowered it.
  showPage(false);
  showLimit();
}

// Needs at least one page. An index past the end falls back to the first page: with 3 pages, index
// 4 opens page 0.
std::int32_t Page_Shop::presetPage() const {
  return (dictPage.begin() + std::ptrdiff_t(currentPageIndex < dictPage.size() ? currentPageIndex : 0))->first;
}

// Files the goods under their own ID instead of the key the server used, because currentID is
// looked up by goods ID. Goods without display data are left out, so a page can end up empty.
void Page_Shop::storePages(Pages pages) {
  dictPage = std::move(pages);
  // Cooldown counts from the arrival of the list, so showTime() needs this moment to work out what
  // is left.
  listedAt_ = realTime();
  for (auto& [id, page] : dictPage) {
    Pages::mapped_type shown{.Id = page.Id, .Cooldown = page.Cooldown};
    for (const auto& [key, goods] : page.DictGoods)
      if (ShopData::GetItemDisplayByShopID(goods.Id)) shown.DictGoods[goods.Id] = goods;
    page = std::move(shown);
  }
}

void Page_Shop::openPage(std::int32_t page) {
  currentPageType = page;
  showPage(true);
  const auto& goods = dictPage[page].DictGoods;
  Tran_itemInfo.setActive(!goods.empty());
  if (!goods.empty()) select(goods.begin()->first);
}

void Page_Shop::showPage(bool fromStart) {
  tabs_.show(dictPage, [this](SolshopPageListItem& tab, const auto& entry, int index) {
    // The index is remembered for the next visit, while the page is opened by its ID.
    tab.onTap = [this, index, id = entry.first] {
      chosenTab<std::size_t>(*this) = std::size_t(index);
      openPage(id);
    };
    tab.RefreshItem(entry.second);
    tab.SetSelect(entry.first == currentPageType);
  });
  if (fromStart) tabs_->reveal(int(std::ranges::find(dictPage, currentPageType, &Pages::value_type::first) - dictPage.begin()));
  goods_.show(
      dictPage[currentPageType].DictGoods,
      [this](Solitem& cell, const auto& entry) {
        // A tap on the goods already selected is ignored, because select() would set the chosen
        // amount back to 1.
        cell.onTap = [this, id = entry.first] {
          if (id != currentID) select(id);
        };
        cell.RefreshItemGoods(entry.second, *this);
        cell.SetSelect(entry.first == currentID);
      },
      fromStart);
  showTime();
}

void Page_Shop::showTime() {
  // A Cooldown of 3600 in a list that came 600.5 seconds ago leaves 2999.5 seconds. The countdown
  // starts at 3000, rounded up so that it does not end before the cooldown does. At its end a new
  // list is requested.
  const double left = dictPage[currentPageType].Cooldown - (realTime() - listedAt_);
  Txt_saletime.setActive(left > 0);
  if (left <= 0) return;
  const auto ended = [this] {
    time.say("已结束");
    GameMsgHandler::send_C2G_SHOP_LIST();
  };
  time.start(std::int64_t(std::ceil(left)), {.rFunc = ended, .type = TimeState::DD_HH_MM_SS, .showZero = false, .Fromt = true});
}

// The goods must have a row in mConfigShopGoodsData, which is read here without a check.
void Page_Shop::select(std::int32_t goods) {
  currentID = goods;
  Tran_itemInfo.setActive(true);
  const auto& row = *ConfigUtil::mConfigShopGoodsData[goods];
  Txt_infoName.show(ShopData::getItemNameByShopID(goods));
  Txt_infoDec.show(ShopData::getItemDescByShopID(goods));
  if (EAwardType(row.Type) == EAwardType::道具) UIDataManager::setNameColorByItemID(*Txt_infoName, row.ConfigId);
  currentPropIcon->SetIcon(row.ConfigId, EAwardType(row.Type), Com_PropIcon::ClickType::None, row.Count);

  for (const auto* icon : {&Img_oldMoneyType, &Img_nowMoneyType, &Img_costnowMoneyType, &Img_OwnMoneyType})
    UIDataManager::SetIconByMoneyType(**icon, EAwardType(row.MoneyType));
  Tran_sale.setActive(row.Discount != 100);
  Txt_oldPrice.show(row.Price);
  Txt_nowPrice.show(numberText(ShopData::getItemSalePriceByShopID(goods)));

  // The range is widened first because sold-out goods leave it at 0 to 0, which has no room for 1.
  // showLimit() then narrows it to what the player can buy.
  amount_.setRange(0, most);
  amount_.set(1);
  // Redraws the cells so that the selection mark moves to the new currentID.
  goods_.refill();
  showLimit();
}

// Shows how many units of the selected goods the player can still buy today or this week.
void Page_Shop::showLimit() {
  // The page that holds the goods is searched for, because its configuration decides whether the
  // limit is per day or per week.
  for (const auto& [id, page] : dictPage) {
    const auto* goods = page.DictGoods.find(currentID);
    if (!goods) continue;
    const auto canBuy = goods->AmoutCanBuy;
    const auto* row = ConfigUtil::mConfigShopPageData[id];
    const bool daily = row && row->ShopResetMode == 1;
    for (const auto* text : {&Txt_canBuyTxt, &Txt_canBuyNumer}) text->setActive(canBuy != unlimited);
    Txt_canBuyTxt.say(daily ? "LangIns_0226_05" : "LangIns_0226_04");
    Txt_canBuyNumer.say("LangStore_07", canBuy);
    // An unlimited -1 becomes 99, and 150 is also cut to 99. A limit of 7 gives the range 1 to 7;
    // a limit of 0 gives 0 to 0 and disables the buy button.
    const auto limit = canBuy == unlimited ? most : std::clamp(canBuy, 0, most);
    amount_.setRange(std::min(limit, 1), limit);
    UIDataManager::setButtonEnable(*Btn_buy, limit > 0);
    break;
  }
  refreshCost();
}

void Page_Shop::refreshCost() {
  const auto* row = ConfigUtil::mConfigShopGoodsData.find(currentID);
  // Money can change while nothing is selected, so a currentID without a row is accepted.
  if (!row) return;
  // Sale prices can have decimals, so the sum is done in whole hundredths. A price of 2.5 times 3
  // units is 750, shown as 7. A player who owns 7 has 700 hundredths, so the cost turns red.
  const auto hundredths =
      std::llround(double(ShopData::getItemSalePriceByShopID(currentID)) * 100) * std::int64_t(amount_.value());
  const auto own = ShopData::GetOwnMoney(EAwardType(row->MoneyType));
  Txt_totelCost.show(hundredths / 100);
  Txt_totelCost->setColor(TextColorManager::GetColorByIndex(own && hundredths > *own * 100 ? textColor::red : textColor::white));
  // Some kinds of money have no known balance. Then the cost stays white and the player's balance
  // is hidden.
  Tran_own.setActive(own.has_value());
  Txt_OwnMoneyTypeNum.show(own.value_or(0));
}

void Page_Shop::buyClick() {
  const auto& row = *ConfigUtil::mConfigShopGoodsData[currentID];
  const auto price = Txt_totelCost->text() + ShopData::GetMoneyNameByEType(EAwardType(row.MoneyType));
  // The ID and amount are copied when the popup opens, so a list that arrives meanwhile cannot
  // change what the player confirms.
  MainManager::UI().ShowPopUpShop(
      {.Text = LanguageManager::GetTextByKey("shop_basic_BuySureFront") +
               Util::StringFormat("shop_basic_BuySure", price, amount_.value(), ShopData::getItemNameByShopID(currentID)),
       .TextTitle = "shop_title",
       .commonIcon = row.MoneyType,
       .PopType = ePopUpType::TypeCancelOK,
       .OKButtonClick = [id = currentID, amount = std::int32_t(amount_.value())] {
         GameMsgHandler::send_C2G_SHOP_BUY(id, amount);
       }});
}
