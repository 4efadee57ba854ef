/*
 * Lets the player shorten a march with items that he owns or buys. refresh() stores the army's id
 * and direction and requests the shop's list; the answer updates the rows through RefreshList.
 * Meanwhile onUpdate reads the march from ExileArmyData every frame and closes the screen when it
 * is over. Buying and using are two requests: the item is used when the answer to the purchase
 * arrives.
 */
#include "features/exile/Page_ExileArmySpeedup.h"

#include <algorithm>

#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "handlers/Exile.h"
#include "handlers/Item.h"
#include "net/current_request.h"
#include "stores/ExileArmyData.h"
#include "stores/ExileMarch.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_ExileArmySpeedup> screen{EUIOderType::SupUI};

namespace {

// Constants that contain the item ids, one for each row.
constexpr std::array tiers{EGlobalId::流亡军初级行军令, EGlobalId::流亡军中级行军令, EGlobalId::流亡军高级行军令};

// Returns null for states without a title; RefreshArmyInfo then keeps the text shown before.
const char* titleOf(EExileArmyState state) {
  using enum EExileArmyState;
  switch (state) {
    case 进攻途中:
    case 进攻战斗中:
    case 支援途中:
    case 支援撤回途中: return "LiuWangJun_60";
    case 进攻撤回途中:
    case 侦查撤回途中: return "LiuWangJun_70";
    case 侦查途中: return "LiuWangJun_59";
    default: return nullptr;
  }
}

}  // namespace

void SolExileArmySpeedup::InitData(std::int32_t item) {
  itemId = item;
  const auto& offers = ConfigUtil::mConfigShopSpeedUpData;
  if (const auto* offer = std::ranges::find(offers, item, &ConfigShopSpeedUp::ItemId); offer != offers.end()) {
    // Points into the config table. It is set only if the shop has an offer for this item, and
    // RefreshInfo checks it before it shows the button to buy.
    mConfigShopSpeedUp = offer;
    Txt_time2.say(offer->Desc);
    Txt_Showyuanbao1.show(offer->Price);
  }
  if (const auto* config = ConfigUtil::mConfigItemData[item]) {
    Img_Icon1.show(config->Icon);
    Txt_Itemname.say(config->Name);
    Txt_onekeydes.say(config->Desc);
  }
  // Shows the owned amount and the right button before the shop's list has arrived.
  RefreshInfo(nullptr);
}

// At most one of the two buttons is visible: with 2 items owned it is the one to use them; with 0
// it is the one to buy, provided there is an offer. Null goods mean that the remaining purchases
// are unknown.
void SolExileArmySpeedup::RefreshInfo(const CLS_ShopGoodsInfo* goods) {
  const int owned = UserDataManagerClient::GetItemNumer(itemId);
  Txt_Itemcount.show(LanguageManager::GetTextByKey("LangResourceUse_04") + std::to_string(owned));
  Btn_use.setActive(owned > 0);
  const bool offered = owned == 0 && mConfigShopSpeedUp;
  Img_jingbi.setActive(offered);
  Txt_GeneralSpeedResLimit.setActive(offered);
  Btn_buyAndUse.setActive(offered);
  if (!goods || !offered) return;
  Txt_GeneralSpeedResLimit.show(LanguageManager::GetProgressString(3, goods->AmoutCanBuy, mConfigShopSpeedUp->DayBuyLimit, true));
  UIDataManager::setButtonEnable(*Btn_buyAndUse, goods->AmoutCanBuy > 0);
}

void Page_ExileArmySpeedup::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_Erji, "public_SpeedUp");
  setOnClick(closer(), Btn_CloseBtn);
  mSolList.show(tiers, [this](SolExileArmySpeedup& row, const auto& entry) {
    row.InitData(UIDataManager::constant(entry));
    setOnClick([this, &row] { OnUseClick(row.itemId); }, row.Btn_use);
    // The pointer can be dereferenced because RefreshInfo shows this button only for rows with an
    // offer.
    setOnClick([this, &row] { OnBuyAndUseClick(*row.mConfigShopSpeedUp); }, row.Btn_buyAndUse);
  });
  listen(DispatcherName::Page_ExileArmySpeedup_ResourcesList,
         [this](const G2C_Item_ResourcesList& answer) { RefreshList(answer.ListItem); });
  listen([this](const G2C_Item_ResourcesBuy& answer) { RefreshList(answer.ListItem); });
  // Only the owned amounts have changed, so the last known list is drawn again. RefreshList then
  // assigns goods_ to itself, which leaves a vector unchanged.
  listen<BelongingsChanged>([this] { RefreshList(goods_); });
  listen<G2C_Item_ResourcesBuy>([this] {  // uses the bought item immediately
    // The request tells which offer was bought. Its type is checked too, because purchases of
    // other kinds of items get the same type of answer.
    const auto bought = currentRequest<C2G_Item_ResourcesBuy>();
    const auto* offer = bought ? ConfigUtil::mConfigShopSpeedUpData[bought->ID] : nullptr;
    if (offer && EUseEffect(bought->Type) == EUseEffect::行军加速道具) OnUseClick(offer->ItemId);
  });
}

void Page_ExileArmySpeedup::refresh(const std::int64_t& armyUid) {
  mArmyUid = armyUid;
  const auto* army = ExileArmyData::Instance().GetExileInfoArmyAttData(armyUid);
  // Remembers the direction at the time of opening, so that RefreshArmyInfo can notice when the
  // army turns back.
  isReturning_ = army && isReturning(army->ArmyState);
  RefreshArmyInfo();
  GameMsgHandler::Send_Item_ResourcesList(EUseEffect::行军加速道具);
}

void Page_ExileArmySpeedup::onUpdate() {
  // The id is 0 until refresh() has run; without this check the screen would look for an army too
  // early.
  if (mArmyUid != 0) RefreshArmyInfo();
}

void Page_ExileArmySpeedup::RefreshList(const std::vector<CLS_ShopGoodsInfo>& goods) {
  goods_ = goods;
  mSolList.each([&](SolExileArmySpeedup& row) {
    const auto entry = std::ranges::find(goods_, row.itemId, &CLS_ShopGoodsInfo::Id);
    // A row whose item is missing from the list gets null and keeps its previous limit text.
    row.RefreshInfo(entry == goods_.end() ? nullptr : &*entry);
  });
}

// Shows the progress of the march. Closes the screen when the march ends, so that the player can't buy more items for it.
void Page_ExileArmySpeedup::RefreshArmyInfo() {
  const auto* army = ExileArmyData::Instance().GetExileInfoArmyAttData(mArmyUid);
  // An army that turns back has begun another march, so the screen closes although the army still
  // moves.
  const bool marches = army && isMarching(army->ArmyState) && isReturning(army->ArmyState) == isReturning_;
  // The order matters: army may be null, and it is dereferenced only if marches is true.
  if (!marches || secondsUntil(army->DtEnd) <= 0) return MainManager::UI().CloseUI(*this);
  if (const auto* title = titleOf(army->ArmyState)) Txt_Speedupname.say(title);
  Sld_Time->setValue(float(shareDone(army->DtStart, army->DtEnd)));
  Txt_Time.show(UIDataManager::GetTimeStringBySeconds(secondsUntil(army->DtEnd)));
}

void Page_ExileArmySpeedup::OnUseClick(std::int32_t itemId) { GameMsgHandler::SendExile_Speedup(mArmyUid, itemId); }

void Page_ExileArmySpeedup::OnBuyAndUseClick(const ConfigShopSpeedUp& offer) {
  // Captures a reference to the offer in the config table, not to the row, so the window doesn't
  // depend on the row. The callback only buys; the listener in OnLoadedUIObj uses the item.
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(offer.ItemId, EAwardType::道具, 1)
      .LoadIngotInfo(offer.Price)
      .SetSureBtnClickCallback([&offer] { GameMsgHandler::Send_Item_ResourcesBuy(offer.Id, 1, EUseEffect::行军加速道具); });
}
