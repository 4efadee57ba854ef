/*
 * Lists the pavilion's goods and buys one unit at a time after a confirmation. Server replies
 * about the shop rebuild the list from TreasureCabinetDataPro. A tap on a cell goes through
 * itemBtnClick(), which stores the goods' ID in Itemconfigid and opens the confirmation panel,
 * whose button sends that ID.
 */
#include "features/market/Page_TreasureCabinet.h"

#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "features/buildings/city_buildings.h"
#include "handlers/Shop.h"
#include "stores/TreasureCabinetDataPro.h"
#include "ui/item_looks.h"

static const Screen<Page_TreasureCabinet> screen;

namespace {

// Without the building the level is 0, so goods that need level 1 or more stay locked.
int pavilionLevel() {
  const auto* pavilion = cityBuilding(EBuildingType::珍宝阁);
  return pavilion ? pavilion->Level : 0;
}

// From this position on (ConfigCityShop::Location), the shop sells the city's special goods. The server chooses these items.
constexpr int firstSpeciality = 8;

// Goods at position 7 use the item in their own row; from position 8 on, the item is looked up by
// goods ID in the server's data. Returns null if there is no item ID.
const ConfigItem* itemOf(const ConfigCityShop& goods) {
  const auto& specialities = TreasureCabinetDataPro::Instance().SpecialtyGoodsInfo;
  const auto id = goods.Location < firstSpeciality ? goods.ConfigId : specialities.get(goods.Id);
  return id ? ConfigUtil::mConfigItemData[id] : nullptr;
}

}  // namespace

void Page_TreasureCabinet::OnLoadedUIObj() {
  CityBuildingPage::OnLoadedUIObj();
  Tran_PurchaseConfirmation.setActive(false);
  setOnClick([this] { Tran_PurchaseConfirmation.setActive(false); }, Btn_buyclose);
  setOnClick([this] { GameMsgHandler::Send_City_ShopBuy(city(), Itemconfigid, 1); }, Btn_buysure);
  listen<G2C_City_ShopInfo, G2C_City_ShopBuy>([this] { CreateScroll(); });
  // The panel stays open until the server has carried out the purchase, so the player can try
  // again after a refusal.
  onCarriedOut<G2C_City_ShopBuy>([this] { Tran_PurchaseConfirmation.setActive(false); });
  GameMsgHandler::Send_City_ShopInfo(city());
}

void Page_TreasureCabinet::open(std::string_view tab) {
  Tran_sell.setActive(tab == "sell");
  goods_.refill();  // an upgrade of the building may have unlocked more goods
}

void Page_TreasureCabinet::CreateScroll() {
  const auto& cabinet = TreasureCabinetDataPro::Instance();
  Txt_num.show(cabinet.Contribution);

  struct Goods {
    CLS_ShopGoodsInfo info;
    const ConfigCityShop* row;
    const ConfigItem* item;
  };
  std::vector<Goods> shown;
  for (const auto& info : cabinet.GoodsInfo) {
    const auto* row = ConfigUtil::mConfigCityShopData[info.Id];
    // Goods without a row or an item are skipped, so the cells can use both without a check.
    if (const auto* item = row ? itemOf(*row) : nullptr) shown.push_back({info, row, item});
  }
  // The list calls this again whenever it refills, so it keeps its own copy of `shown`. The
  // pavilion level is read at each call and is therefore up to date after an upgrade.
  goods_.show(int(shown.size()), [this, shown](SolTreasureCabinetItem& cell, int index) {
    const auto& [info, row, item] = shown[std::size_t(index)];
    cell.SetData(info, *row, *item, pavilionLevel(), *this);
    cell.onBuy = [this, row, item, isSoldOut = info.Count < 1] {
      // Sold-out goods get their own message only if they are unlocked. Locked goods go to
      // itemBtnClick(), which tells the player that the level is too low.
      if (isSoldOut && pavilionLevel() >= row->OpenLevel) prompt("LangIns_0306_67");
      else itemBtnClick(*row, *item);
    };
  });
}

void Page_TreasureCabinet::itemBtnClick(const ConfigCityShop& goods, const ConfigItem& item) {
  if (pavilionLevel() < goods.OpenLevel) return prompt("LangIns190527_003");
  Itemconfigid = goods.Id;
  buyIcon->SetIcon(item.Id, EAwardType::道具, Com_PropIcon::ClickType::None);
  Txt_buyitemname.say(item.Name);
  Txt_buyitemdes.say(item.Desc);
  Txt_buynum.show(goods.Price);
  UIDataManager::SetIconByMoneyType(*Img_CurrencyType, EAwardType(goods.MoneyType));
  Tran_PurchaseConfirmation.setActive(true);
}
