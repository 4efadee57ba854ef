// Tab with gift bags that are sold for real money. Each can be bought a limited number of times; sold-out bags come last.
#include <algorithm>

#include "data/LanguageManager.h"
#include "data/tables/offers.h"
#include "features/offers/BoonsTab.h"
#include "handlers/Preference.h"
#include "sdk/SDKManager.h"
#include "ui/ScrollList.h"

namespace {

class SolMustBuyListItem : public UIBase {
public:
  void SetData(const ConfigGiftbagMustBuy& bag, int bought) {
    // Kept for the tap handler, which pays for the bag that the row shows at that time.
    data = &bag;
    Txt_MustBuyListTop.say(bag.Name);
    Tran_MustBuyItemPos.show(bag.Reward);
    // The price comes from the recharge table, under the bag's own id. A bag without a row there
    // counts as not on sale, just like a sold-out one. onSale therefore also guards the use of
    // product in the caption below.
    const auto* product = ConfigUtil::mConfigRechargeData[bag.Id];
    const bool onSale = product && bought < bag.Number;
    // Never shows a negative number: with a limit of 3 and 4 purchases, it shows 0.
    Txt_NowBuy.show(std::max(bag.Number - bought, 0));
    Txt_NowBuy->setColor(onSale ? Color::white : Color{255, 0, 0});
    Txt_MaxCanBuy.show(bag.Number);
    Btn_MustBuyToRece.offer(
        bag.Id, onSale,
        onSale ? LanguageManager::GetTextByKey("LangIns_286") + std::to_string(product->RmbCost) : "Chongbang_19");
  }

private:
  Text Txt_MustBuyListTop{this, "Txt_MustBuyListTop"};
  AwardIcons Tran_MustBuyItemPos{this, "Tran_MustBuyItemPos"};
  Text Txt_NowBuy{this, "Tran_RightMustBuyPos/Txt_NowBuy"}, Txt_MaxCanBuy{this, "Tran_RightMustBuyPos/Txt_MaxCanBuy"};
  StoreButton Btn_MustBuyToRece{this, "Tran_RightMustBuyPos/Btn_MustBuyToRece", "Txt_MustBuyToRece"};
  const ConfigGiftbagMustBuy* data = nullptr;

  void OnLoadedUIObj() override {
    // Reads data when tapped, not when the handler is set. The handler can therefore be set once,
    // before SetData() has filled the row.
    setOnClick([this] { SDKManager::Instance().Pay(data->Id); }, Btn_MustBuyToRece.button);
  }
};

class MustBuyTab : public BoonsTab {
  Tran Tran_MustBuyList{this, "Tran_MustBuyList"};
  RowTemplate<SolMustBuyListItem> Sol_MustBuyListItem{this, "Sol_MustBuyListItem"};
  ScrollList<SolMustBuyListItem> _comScroll{*this, Tran_MustBuyList, Sol_MustBuyListItem, {.childOnTouch = true}};

  void OnLoadedUIObj() override { listen(&MustBuyTab::CreatMustBuyInfo); }

  // The list is filled when the reply reaches CreatMustBuyInfo().
  void onSelected() override { GameMsgHandler::Send_C2G_MustBuy_Info(); }

  void CreatMustBuyInfo(const G2C_MustBuy_Info& info) {
    open();
    auto bags = ConfigUtil::mConfigGiftbagMustBuyData.rows();
    // Keeps the table's order within both groups. With a limit of 2 and counts of 2, 0 and 1, the
    // second and third bag move ahead of the first.
    std::ranges::stable_partition(bags, [&](const auto* bag) { return info.DictInfo.get(bag->Id) < bag->Number; });
    // Copies the counts into the callback, so that it can fill rows after this method has returned
    // and info is gone.
    _comScroll.show(bags, [bought = info.DictInfo](SolMustBuyListItem& row, const auto& entry) {
      const auto& bag = *entry;
      row.SetData(bag, bought.get(bag.Id));
    });
  }
};

const BoonsTab::Registration<MustBuyTab> registration{EPreferenceId::必买礼包, "Tran_MustBuy"};

}  // namespace
