// Tab for the growth fund. A player who has bought the fund gets awards when he reaches certain levels. When enough players have
// bought it, all players can claim additional chests.
#include <algorithm>

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/offers.h"
#include "features/offers/BoonsTab.h"
#include "features/offers/OfferChests.h"
#include "handlers/Preference.h"
#include "sdk/SDKManager.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/ScrollList.h"
#include "ui/TextColorManager.h"

namespace {

class SolGrowFunListItem : public UIBase {
public:
  void SetData(const ConfigFund& step, int state, bool bought) {
    Num = step.Id;
    // Without the fund, the server's state is replaced by 0. The button and the tap handler both
    // use the stored value, so they can't disagree.
    state_ = bought ? state : 0;
    Txt_GrowListTop.say("Fund_title_1", step.Level);
    Tran_GrowItemPos.show(step.Reward);
    const auto level = UserDataManagerClient::GetUserLevel();
    Txt_Max.show(step.Level);
    Txt_NowPer.show(level);
    // Reaching the level exactly is enough: for a step at level 30, level 29 is red and level 30
    // is green.
    Txt_NowPer->setColor(TextColorManager::GetColorByIndex(level < step.Level ? textColor::red : textColor::green));
    switch (state_) {
      case NotReached: return Btn_GrowToRece.show(ButtonType::yellow5, true, "admin_mine_button_Next");
      case Claimable: return Btn_GrowToRece.show(ButtonType::green6, true, "major_section_btn_get");
      case Claimed: return Btn_GrowToRece.showClaimed();
      // Any other state gets the claim caption, and ActiveDicItemClick() has no branch for it, so
      // a tap does nothing.
      default: return Btn_GrowToRece.show(ButtonType::yellow5, false, "major_section_btn_get");
    }
  }

private:
  Text Txt_GrowListTop{this, "Txt_GrowListTop"};
  AwardIcons Tran_GrowItemPos{this, "Tran_GrowItemPos"};
  Text Txt_NowPer{this, "Tran_RightGrowPos/Txt_NowPer"}, Txt_Max{this, "Tran_RightGrowPos/Txt_Max"};
  OfferButton Btn_GrowToRece{this, "Tran_RightGrowPos/Btn_GrowToRece", "Txt_GrowToRece"};
  std::int32_t Num = 0;
  int state_ = 0;

  void OnLoadedUIObj() override {
    setOnClick([this] { ActiveDicItemClick(); }, Btn_GrowToRece.button);
  }
  void ActiveDicItemClick() {
    if (state_ == Claimable) GameMsgHandler::Send_C2G_LvFund_GetSelfAward(Num);
    if (state_ == NotReached) MainManager::Goto().OnGoTo("FieldBuild_story");
  }
};

class GrowthFundTab : public BoonsTab {
  OfferChests Tran_GrowFunBox{this, "Tran_GrowFunBox"};
  Text Txt_GrowHasBuy{this, "Tran_GrowFunBuy/Txt_GrowHasBuy"};
  StoreButton Btn_GrowToreceive{this, "Tran_GrowFunBuy/Btn_GrowToreceive", "Txt_GrowToreceive"};
  Tran Tran_GrowList{this, "Tran_GrowList"};
  RowTemplate<SolGrowFunListItem> Sol_GrowFunListItem{this, "Sol_GrowFunListItem"};
  ScrollList<SolGrowFunListItem> _mBoxScroll{*this, Tran_GrowList, Sol_GrowFunListItem, {.childOnTouch = true}};

  // Copy of the latest info message. Taps on chests and the callback that fills the rows need it
  // after the handler has returned.
  G2C_LvFund_Info localInfo;
  // Read once. Its order is also the order of the chests, so a chest's index is the index of its
  // gift here.
  std::vector<const ConfigFundGift*> gifts_ = ConfigUtil::mConfigFundGiftData.rows();

  void OnLoadedUIObj() override {
    listen(&GrowthFundTab::CreatGrowFundInfo);
    setOnClick([this] { BuyGrowFundClick(); }, Btn_GrowToreceive.button);
    // The index is in range because CreatGrowFundInfo() makes exactly one chest for each entry of
    // gifts_.
    Tran_GrowFunBox.tapped = [this](int index) { GetBoxAward(*gifts_[std::size_t(index)]); };
  }

  // The tab opens only when the reply reaches CreatGrowFundInfo().
  void onSelected() override { GameMsgHandler::Send_C2G_LvFund_Info(); }

  void CreatGrowFundInfo(const G2C_LvFund_Info& info) {
    // Has to come before the list is shown, because the callback for its rows reads localInfo.
    localInfo = info;
    open();
    Btn_GrowToreceive.offer(ERechargeType::充值获得基金, !info.bBuy);
    Txt_GrowHasBuy.say("Fund_dec_4", info.GlobalTotal);

    std::vector<OfferChests::Step> chests;
    std::vector<std::int32_t> buyers;
    // Fills both lists in one pass, so that each threshold of the bar belongs to the chest with
    // the same index.
    for (const auto* gift : gifts_) {
      chests.push_back({Util::StringFormat("Fund_dec_1", gift->Count), info.DictGlobalInfo.get(gift->Id)});
      buyers.push_back(gift->Count);
    }
    Tran_GrowFunBox.show(chests, OfferChests::progress(buyers, info.GlobalTotal));

    auto steps = ConfigUtil::mConfigFundData.rows();
    // Moves the steps that are ahead or can be claimed to the front and keeps the table's order
    // within both groups. If steps 1 and 2 of four are claimed, the list shows 3, 4, 1, 2. The
    // server's states are used as sent, so the order is the same with and without the fund.
    std::ranges::stable_partition(steps, [&](const auto* step) {
      const auto state = info.DictSelfInfo.get(step->Id);
      return state == NotReached || state == Claimable;
    });
    // Captures this and not info, since info is a reference that may be gone when a row is filled
    // later.
    _mBoxScroll.show(steps, [this](SolGrowFunListItem& row, const auto& entry) {
      const auto& step = *entry;
      row.SetData(step, localInfo.DictSelfInfo.get(step.Id), localInfo.bBuy);
    });
  }

  // The state comes from the global list and doesn't depend on bBuy. A chest that can't be claimed
  // opens a window with its reward and sends no request.
  void GetBoxAward(const ConfigFundGift& gift) {
    if (localInfo.DictGlobalInfo.get(gift.Id) == Claimable) GameMsgHandler::Send_C2G_LvFund_GetGlobalAward(gift.Id);
    else MainManager::OpenUI().OpenAwardBox(gift.Reward);
  }

  // The id to pay for comes from the config. If there is no entry for the fund, the tap does
  // nothing.
  void BuyGrowFundClick() {
    if (const auto* fund = GetEGlobalDataAll(ERechargeType::充值获得基金)) SDKManager::Instance().Pay(fund->Id);
  }
};

const BoonsTab::Registration<GrowthFundTab> registration{EPreferenceId::基金, "Tran_Growfund"};

}  // namespace
