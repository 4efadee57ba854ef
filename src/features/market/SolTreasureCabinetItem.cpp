/*
 * Shows goods with their price and either the remaining stock or the pavilion level they need. The
 * page passes in the level and handles the purchase through onBuy.
 */
#include "features/market/SolTreasureCabinetItem.h"

#include "app/Util.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "ui/Com_PropIcon.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/award_tip.h"
#include "ui/item_looks.h"

void SolTreasureCabinetItem::SetData(const CLS_ShopGoodsInfo& goods, const ConfigCityShop& row, const ConfigItem& item,
                                     int pavilionLevel, UIBase& screen) {
  // The icon is created on first use and kept, because SetData() runs again each time the cell is
  // refilled.
  if (!icon_) icon_ = MainManager::UI().createUI<Com_PropIcon>(screen, *Img_ShopGoodsFrame);
  // The tap handler runs later, so it copies the item's ID and holds the screen through a Ref.
  icon_->SetIcon(
      item.Id, EAwardType::道具, Com_PropIcon::ClickType::click, 0,
      [id = item.Id, owner = Ref(screen)](const auto&, Node& icon) { openAwardTip(*owner, icon, EAwardType::道具, id); });
  Txt_Name.say(item.Name);
  Txt_Pricetxt.show(row.Price);
  UIDataManager::SetIconByMoneyType(*Img_currency, EAwardType(row.MoneyType));
  const bool open = pavilionLevel >= row.OpenLevel;
  Txt_Count.show(open ? fmt::format("({}/{})", goods.Count, goods.AmoutCanBuy)
                      : Util::StringFormat("LangIns_0225_24", row.OpenLevel));
  // Being locked comes before being sold out. At pavilion level 3, goods that need level 5 show
  // that level in green, even with a count of 0. Unlocked goods turn red at 0.
  Txt_Count->setColor(TextColorManager::GetColorByIndex(!open              ? textColor::green
                                                        : goods.Count == 0 ? textColor::red
                                                                           : textColor::white));
  ChangeSpriteToGray(Btn_Buy.node(), !open);
}
