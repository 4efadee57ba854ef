// The clan's shop. Members buy items with contribution points, one item per purchase.
#include "layouts/ClanShop.h"

#include "data/global_constants.h"
#include "data/tables/clans.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"
#include "features/clan/ClanPanel.h"
#include "handlers/GuildServices.h"
#include "rules/prices.h"
#include "ui/Com_PropIcon.h"
#include "ui/RowAction.h"
#include "ui/award_tip.h"

namespace {
using namespace clan;

// Joins the server's stock entry with its two table rows. show() creates an offer only if both
// rows exist, so `goods` and `item` are never null. The stock is a copy, which lets the row
// actions keep an offer after the server's answer is gone.
struct Offer {
  CLS_ShopGoodsInfo stock;
  const ConfigBossStory* goods;
  const ConfigItem* item;

  int price() const { return rules::clanShopPrice(*goods); }
  // Compared with the clan's level at each call. With OpenLevel 5, the item is locked at level 4
  // and open at level 5.
  bool locked() const { return own().Level < goods->OpenLevel; }
};

}  // namespace

class SolClanShopItem : public layout::SolClanShopItem<> {
public:
  // ClickBuy belongs to the buy button. ShowTips has no button of its own; the icon's click
  // callback runs it.
  RowAction<> ClickBuy{this, Btn_Clan_Shop_Item_Buy}, ShowTips;

  void SetClanShopItem(const Offer& offer) {
    icon->SetIcon(offer.item->Id, EAwardType::道具, Com_PropIcon::ClickType::click, 0, [this](auto&&...) { ShowTips(); });
    icon->ShowDebris(offer.item->GoodsType == 301 || offer.item->GoodsType == 1001, offer.item->Icon2);
    Txt_Clan_Shop_Item_Name.say(offer.item->Name);
    Txt_Clan_Shop_Item_Price.show(offer.price());
    const auto& stock = offer.stock;
    // A locked item shows the level it needs, whatever its stock. Otherwise, AmoutCanBuy of -1
    // shows a fixed text instead of numbers, and Count 1 with AmoutCanBuy 3 shows "(1/3)".
    Txt_Clan_Shop_Item_Count.show(offer.locked()            ? Util::StringFormat("LangGuildStore_04", offer.goods->OpenLevel)
                                  : stock.AmoutCanBuy == -1 ? LanguageManager::GetTextByKey("LangIns_205")
                                                            : formatText("({0}/{1})", stock.Count, stock.AmoutCanBuy));
    Txt_Buy.setActive(!offer.locked() && stock.AmoutCanBuy != -1);
    // The grey look goes with the check in ClickChooseClanShopGoods(), which answers a tap on a
    // locked item with a prompt.
    ChangeSpriteToGray(*Btn_Clan_Shop_Item_Buy, offer.locked());
  }

private:
  Widget<Com_PropIcon> icon{this, "Com_PropIcon"};
};

// The answers for opening, buying and refreshing each carry the shop's state, and show() rebuilds
// the whole panel from it. A purchase takes two steps: the row's button opens the confirmation
// window, whose button sends the request.
class ClanShop : public layout::ClanShop<ClanPanel> {
  ScrollList<SolClanShopItem> clanShopGoods{*this, Tran_Clan_Shop_Area, Sol_Clan_Shop_Item, {.ConstraintCount = 4}};
  Widget<Com_PropIcon> confirmIcon{this, "Tran_Confirm/Com_PropIcon"};

  // Id of the goods in the confirmation window. ClickChooseClanShopGoods() must set it before the
  // window opens, because the confirm button sends this id.
  std::int32_t chooseShopGoods = 0;

  void OnLoadedUIObj() override {
    makeWindow(*this, *Tran_Confirm);
    node().add<ui::TapContext>();  // ignores a quick second tap after a refresh, because it would hit other goods
    setOnClick([this] { GameMsgHandler::SendRequestClanShopBuy(chooseShopGoods, 1); }, Btn_Clan_Shop_Confirm_Buy_Buy);
    setOnClick([] { GameMsgHandler::SendRequestClanShopRefresh(); }, Btn_ClanShopRefreshBut);
    listen(&ClanShop::ClanShopInfoRet);
    listen(&ClanShop::YesBuyClanShopGoodsRet);
    listen(&ClanShop::RefreshClanShopGoodsRet);
    // The confirmation window stays open until the purchase has been carried out.
    onCarriedOut<G2C_Guild_ShopBuy>([this] { Tran_Confirm.setActive(false); });
  }

  void ClanShopInfoRet(const G2C_Guild_ShopInfo& answer) {
    screen().OpenUi(node(), "Info_ShiliShop");
    show(answer.ShopInfo);
  }

  void YesBuyClanShopGoodsRet(const G2C_Guild_ShopBuy& answer) {
    show(answer.ShopInfo);
    prompt("Buy_succeed");
  }

  void RefreshClanShopGoodsRet(const G2C_Guild_ShopRefresh& answer) { show(answer.ShopInfo); }

  void show(const CLS_GuildShopInfo& shop) {
    Txt_ClanShopMoney.show(shop.Contribution);
    // Without VIP data, the two refresh texts keep what they showed before.
    if (const auto* vip = UIDataManager::GetVipPrivilege()) {
      const auto free = vip->ForceRefreshFree;
      // With 3 free refreshes of which 1 is used, the text gets 2 and 3. The line below counts all
      // refreshes in the same way against ForceRefreshNumber.
      Txt_ClanShopFreeRefreshNum.say("Info_ShiliFresh1", free - shop.RefreshFreeTotal, free);
      Txt_ClanShopRefreshNum.say("Info_ShiliFresh2", vip->ForceRefreshNumber - shop.RefreshTotal);
    }
    if (const auto* ticket = ConfigUtil::mConfigItemData[UIDataManager::GetEGlobalData(EGlobalId::势力商店刷新道具)])
      Txt_ClanShopRefreshGoods.show(formatText("{0}: {1}", LanguageManager::GetTextByKey(ticket->Name), shop.RefreshItemCount));

    std::vector<Offer> offers;
    // The stock's id leads to the goods row, and its ConfigId to the item row. Stock for which
    // either is missing isn't shown.
    for (const auto& stock : shop.GoodsInfo)
      if (const auto* goods = ConfigUtil::mConfigBossStoryData[stock.Id])
        if (const auto* item = ConfigUtil::mConfigItemData[goods->ConfigId]) offers.push_back({stock, goods, item});
    clanShopGoods.show(offers, [this](SolClanShopItem& row, const Offer& offer) {
      row.SetClanShopItem(offer);
      // The actions run after this method has returned, so they capture the offer by value;
      // `offers` is gone by then.
      row.ClickBuy = [this, offer] { ClickChooseClanShopGoods(offer); };
      row.ShowTips = [this, &row, offer] { openAwardTip(screen(), row.node(), EAwardType::道具, offer.item->Id); };
    });
  }

  void ClickChooseClanShopGoods(const Offer& offer) {
    // Returns before anything is stored, so the window never opens for a locked item.
    if (offer.locked()) return prompt("LangIns_20190628_021");
    chooseShopGoods = offer.stock.Id;
    confirmIcon->SetIcon(offer.item->Id, EAwardType::道具, Com_PropIcon::ClickType::None);
    Txt_Clan_Shop_Confirm_Buy_Name.say(offer.item->Name);
    Txt_Clan_Shop_Confirm_Buy_Des.say(offer.item->Desc);
    Txt_Clan_Shop_Confirm_Buy_Cost.show(offer.price());
    Tran_Confirm.setActive(true);
  }
};

const ClanPanel::Registration<ClanShop> registration{"Tran_Clan_Shop"};
