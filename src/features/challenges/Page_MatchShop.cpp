/*
 * Sells the goods of ConfigShopUnmatched, arranged by page and then by tab. ToSubTitle selects a
 * page and collects its tabs in strKey, and TopFlagClick fills the list with the goods of one tab.
 * A purchase goes from ToBuyStoreClick, which checks level and limit, through the amount panel to
 * TubuyCLick, which checks the balance and sends the request. The replies bring new remaining
 * amounts, which RefreshShop stores in CanBuyCount before it refills the visible rows.
 */
#include "features/challenges/Page_MatchShop.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/tables/market.h"
#include "handlers/Challenge.h"
#include "ui/GameGotoManager.h"
#include "ui/TextColorManager.h"

static const Screen<Page_MatchShop> screen;

namespace {

// Value of BuyLimit for goods without a limit. Such goods show no counter, and their entry in
// CanBuyCount is ignored when the player buys.
constexpr int noLimit = -1;

// The order here is the order of the rows on the left.
constexpr std::pair<ProfessionFlag, const char*> pages[]{{ProfessionFlag::Infantry, "mall_wushuang_004"},
                                                         {ProfessionFlag::Sowar, "mall_wushuang_003"},
                                                         {ProfessionFlag::Archer, "mall_wushuang_002"},
                                                         {ProfessionFlag::Stage, "mall_wushuang_005"}};
// The map is sorted by enum value, which sets the order of the tabs: Weapon (101) comes first and
// All (201) last.
const std::map<ProfessionSubTitle, const char*> tabs{{ProfessionSubTitle::Weapon, "mall_wushuang_006"},
                                                     {ProfessionSubTitle::Armour, "mall_wushuang_008"},
                                                     {ProfessionSubTitle::Helmet, "mall_wushuang_007"},
                                                     {ProfessionSubTitle::Caliga, "mall_wushuang_009"},
                                                     {ProfessionSubTitle::All, "mall_wushuang_010"}};

std::vector<const ConfigShopUnmatched*> goodsOn(ProfessionFlag page, ProfessionSubTitle tab) {
  auto goods = ConfigUtil::mConfigShopUnmatchedData.rows(
      [=](const auto& row) { return row.ShopTitle == int(page) && row.SubTitle == int(tab) && !isRemoved(row.Goods); });
  // Goods with the same Location keep their order from the table because the sort is stable.
  std::ranges::stable_sort(goods, {}, &ConfigShopUnmatched::Location);
  return goods;
}

}  // namespace

void SolMatchStoreItem::InitData(const ConfigShopUnmatched& shopitem, int value) {
  const auto goods = parseAwards(shopitem.Goods);
  Img_Item.setActive(!goods.empty() && Img_Item->setItem(goods.front()));
  Txt_Name.show(ItemConfigHelper::GetName(shopitem.Goods));
  Img_Currency.show(UIDataManager::GetIconNameByAwardType(EAwardType(shopitem.MoneyType)));
  Txt_Price.show(shopitem.Price);
  Txt_LevelName.show(shopitem.Level);
  // The remaining amount turns red at 0: with a limit of 5 and nothing left, the row shows "(0/5)"
  // with a red 0.
  const auto left =
      TextColorManager::GetHtmlColorStringByIndex(value < 1 ? textColor::red : textColor::white, std::to_string(value));
  Txt_State.show(shopitem.BuyLimit == noLimit ? "" : fmt::format("({}/{})", left, shopitem.BuyLimit));
  ChangeSpriteToGray(*Btn_Buy, lord().Level < shopitem.Level);
}

void Page_MatchShop::OnLoadedUIObj() {
  GameMsgHandler::Send_C2G_Unmatched_ShopInfo();
  ShowTitle(*Tran_Title_Top, "mall_wushuang_001", [this] {
    MainManager::UI().CloseUI(*this);
    MainManager::Goto().OnGoTo("FieldBuild_HuoDongFuBen_001");
  });
  Img_newToken.show(UIDataManager::GetIconNameByAwardType(EAwardType::新无双令));
  Img_oldToken.show(UIDataManager::GetIconNameByAwardType(EAwardType::老无双令));
  // Draws the shop before the reply to the request above is handled. Until then CanBuyCount has no
  // entries, so each row falls back to its full BuyLimit.
  ToSubTitle(ProfessionFlag::Infantry);
  listen([this](const G2C_Unmatched_ShopInfo& answer) { RefreshShop(answer.ShopInfo); });
  listen([this](const G2C_Unmatched_ShopBuy& answer) {
    prompt("Buy_succeed");
    RefreshShop(answer.ShopInfo);
  });
  listen<BelongingsChanged>([this] { showMoney(); });
  showMoney();
}

void Page_MatchShop::ToSubTitle(ProfessionFlag Firstkey) {
  _firstFlag = Firstkey;
  _leftList.show(int(std::size(pages)), [this](SolMatchLeftTitle& row, int index) {
    row.SetData(pages[index].second);
    row.SetImgState(pages[index].first == _firstFlag);
    setOnClick([this, index] { ToSubTitle(pages[index].first); }, row.Img_Tag);
  });
  // Tabs without goods are left out. If a page has goods just for SubTitle 201, strKey contains
  // All alone, and index 0 stands for it.
  strKey.clear();
  for (const auto& [tab, name] : tabs)
    if (!goodsOn(_firstFlag, tab).empty()) strKey.push_back(tab);
  TopFlagClick(0);
}

void Page_MatchShop::TopFlagClick(std::size_t tab) {
  _topList.show(int(strKey.size()), [&](SolMatchTopTitle& row, std::size_t index) {
    row.SetData(tabs.at(strKey[index]));
    row.SetImgState(index == tab);
    setOnClick([this, index] { TopFlagClick(index); }, row.Img_Tag);
  });
  // `tab` is an index into strKey, not an enum value. The check covers a page without goods, where
  // strKey is empty and ToSubTitle still passes 0.
  const auto shoplist = tab < strKey.size() ? goodsOn(_firstFlag, strKey[tab]) : std::vector<const ConfigShopUnmatched*>();
  // The filler reads CanBuyCount when a row is filled, so RefreshShop can update the amounts with
  // refill() and keep the current tab. `goods` refers to the row in the config table, so it
  // doesn't depend on this list staying alive.
  MiddleMainScroll.show(
      int(shoplist.size()),
      [this, shoplist](SolMatchStoreItem& row, int index) {
        const auto& goods = *shoplist[std::size_t(index)];
        row.InitData(goods, CanBuyCount.get(goods.Id, goods.BuyLimit));
        row.buy = [this, &goods] { ToBuyStoreClick(goods); };
      },
      true);
}

void Page_MatchShop::RefreshShop(const CLS_UnmatchedShopInfo& shop) {
  CanBuyCount = shop.DictCanBuy;
  MiddleMainScroll.refill();
}

void Page_MatchShop::showMoney() {
  Txt_micon1.show(UIDataManager::GetformatNum_Wan(lord().UnmatchedGold2));
  Txt_micon2.show(UIDataManager::GetformatNum_Wan(lord().UnmatchedGold1));
}

void Page_MatchShop::ToBuyStoreClick(const ConfigShopUnmatched& goods) {
  if (lord().Level < goods.Level) return prompt(Util::StringFormat("mall_wushuang_011", goods.Level));
  // Goods without a limit can be bought up to 99 at a time.
  const int most = goods.BuyLimit == noLimit ? 99 : CanBuyCount.get(goods.Id, goods.BuyLimit);
  if (most < 1) return prompt("LangIns_0306_67");
  const auto one = parseAwards(goods.Goods);
  // The panel needs one award to show, and front() on an empty list would be undefined.
  if (one.empty()) return;
  Tran_Use_Item->open(
      {one.front(), EAwardType(goods.MoneyType), goods.Price, most, [this, &goods](int amount) { TubuyCLick(goods, amount); }});
}

void Page_MatchShop::TubuyCLick(const ConfigShopUnmatched& goods, int amount) {
  Tran_Use_Item->close();
  // UnmatchedGold1 is the balance of 老无双令. Goods with a different MoneyType are paid from
  // UnmatchedGold2.
  const auto balance = EAwardType(goods.MoneyType) == EAwardType::老无双令 ? lord().UnmatchedGold1 : lord().UnmatchedGold2;
  // The product is computed in 64 bits so that a large amount can't overflow. An exact balance is
  // enough: 3 pieces at 50 pass with 150.
  if (std::int64_t(amount) * goods.Price > balance) return prompt("LangIns_0306_43");
  GameMsgHandler::Send_C2G_Unmatched_ShopBuy(goods.Id, amount);
}
