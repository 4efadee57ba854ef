/*
 * Lists the goods that the country's shop sells for merit and sends the player's purchases to the
 * server. RefreshCountryStore() filters and sorts the config rows, and each SolCountryStoreItem
 * shows one of them. The drawing and the click both use isLocked(), so they agree on which goods
 * the player's rank allows. The merit balance is updated separately, through LordChanged.
 */
#include "features/country/CountryStore.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/level_row.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "handlers/Country.h"
#include "net/current_request.h"
#include "stores/CountryManager.h"
#include "ui/TextColorManager.h"

using LanguageManager::GetTextByKey;

namespace {

// Returns the official rank that the player needs. If designers have removed it, this is the highest lower rank that is left.
const ConfigCountryOfficial* officeFor(const ConfigCountryShop& goods) {
  return levelRow(ConfigUtil::mConfigCountryOfficialData, goods.OfficialLevel);
}

// Compares the player's rank with the one that officeFor() finds. If goods need rank 7 but the
// table now ends at 6, rank 6 is enough. If no row is found, the goods' own number counts.
bool isLocked(const ConfigCountryShop& goods) {
  const auto* office = officeFor(goods);
  return CountryManager::Instance().PalyerofficalID < (office ? office->Id : goods.OfficialLevel);
}

// For locked goods, returns a text with the official rank that the player needs. For other goods, returns how many he can still
// buy.
std::string stateOf(const ConfigCountryShop& goods) {
  if (isLocked(goods)) {
    const auto* office = officeFor(goods);
    const auto needs = formatText(GetTextByKey("CountryShop_2"), GetTextByKey(office ? office->Name : ""));
    return TextColorManager::GetHtmlColorStringByIndex(textColor::green, needs);
  }
  // No entry means that the player hasn't bought any yet, so a limit of 5 shows as (5/5). With 3
  // bought it shows (2/5), and with 5 bought a red 0.
  const auto* bought = CountryManager::Instance().DictBuyCount.find(goods.Id);
  if (!bought) return fmt::format("({0}/{0})", goods.BuyLimit);
  const int left = goods.BuyLimit - *bought;
  return fmt::format(
      "({}/{})", TextColorManager::GetHtmlColorStringByIndex(left < 1 ? textColor::red : textColor::white, std::to_string(left)),
      goods.BuyLimit);
}

}  // namespace

void SolCountryStoreItem::OnLoadedUIObj() {
  setOnClick([this] { BuyCountryStoreItem(); }, Btn_Buy);
}

void SolCountryStoreItem::InitData(const ConfigCountryShop& shopitem) {
  // Kept for the click handler, which needs the id and the price.
  goods_ = &shopitem;
  const auto awards = parseAwards(shopitem.ListListGoods);
  // Goods without a readable award get an empty item here, and the next line hides their picture.
  const auto award = awards.empty() ? CLS_AwardItem{} : awards.front();
  Img_Item.setActive(!awards.empty() && Img_Item->setItem(award));
  Txt_Name.show(CountryManager::Instance().GetShowShopname(award.ConfigId, int(award.Type)));
  Txt_Price.show(shopitem.Price);
  Txt_State.show(stateOf(shopitem));
  ChangeSpriteToGray(Btn_Buy.node(), isLocked(shopitem));
}

void SolCountryStoreItem::BuyCountryStoreItem() {
  // Rank and merit are checked at the time of the click, because both can change after the row is
  // drawn. Either failure gives the same message.
  if (!isLocked(*goods_) && CountryManager::ownMerit().Merit >= goods_->Price)
    GameMsgHandler::Send_C2G_Country_ShopBuy(goods_->Id);
  else dialog().tell("CountryShop_3");
}

void CountryStore::OnLoadedUIObj() {
  const auto showMerit = [this] { Txt_OwnCurrency.show(CountryManager::ownMerit().Merit); };
  listen<LordChanged>(showMerit);
  showMerit();
}

void CountryStore::RefreshCountryStore() {
  // Counts to the next midnight of the server's date. At 21:30 server time, 02:30:00 is left.
  Txt_StoreResetTime.countTo(UIDataManager::ServerDateTime().Date().AddDays(1),
                             {.prefix = "LangIns20190521_74", .type = TimeState::HH_MM_SS, .words = false});

  auto goods = ConfigUtil::mConfigCountryShopData.rows([](const auto& row) { return !isRemoved(row.ListListGoods); });
  // Goods for low ranks come first. The sort is stable, so goods for the same rank keep their
  // table order.
  std::ranges::stable_sort(goods, {}, &ConfigCountryShop::OfficialLevel);
  list_.show(goods, [](SolCountryStoreItem& row, const auto& entry) { row.InitData(*entry); });
}
