// Tab with daily offers: gift bags that are sold for real money, and a free box.
#include "app/UTLog.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/tables/offers.h"
#include "features/offers/BoonsTab.h"
#include "features/offers/Page_Boons.h"
#include "handlers/Preference.h"
#include "net/Refused.h"
#include "net/ScreenRequests.h"
#include "sdk/SDKManager.h"
#include "ui/OpenUIManager.h"
#include "ui/Rows.h"
#include "ui/UIManager.h"

namespace {

class SolDailyGift : public UIBase {
public:
  StoreButton Btn_Buy{this, "Btn_Buy", "Txt_Price"};
  const ConfigGiftbagDaily* _config = nullptr;

  void LoadInfo(const ConfigGiftbagDaily& bag, int purchasedTimes) {
    // Keeps a pointer to the config row, so that the tap handler can read from the card which bag
    // it shows.
    _config = &bag;
    Txt_Title.say(bag.Name);
    Txt_Des.say(bag.Desc);
    Tran_Items.show(bag.Reward);
    // With a limit of 3 and 1 purchase, 2 are left. At 0 or below, the bag is no longer offered.
    const int left = bag.Number - purchasedTimes;
    Txt_Limit.say("GiftActivity_desc_001", left);
    Btn_Buy.offer(bag.Id, left > 0, LanguageManager::GetTextByKey("LangIns_286") + std::to_string(bag.Price));
  }

private:
  Text Txt_Title{this, "Txt_Title"}, Txt_Des{this, "Txt_Des"}, Txt_Limit{this, "Txt_Limit"};
  AwardIcons Tran_Items{this, "Tran_Items"};
};

class DailyGiftTab : public BoonsTab {
  Button Btn_DailyGiftBox{this, "upleft/Btn_DailyGiftBox"};
  Tran Img_treasureBox_5Effect{this, "upleft/Btn_DailyGiftBox/Img_treasureBox_5"};
  Tran Img_FreeGet{this, "upleft/Btn_DailyGiftBox/Img_FreeGet"}, Img_AlreadyGot{this, "upleft/Btn_DailyGiftBox/Img_AlreadyGot"};
  RowTemplate<SolDailyGift> Sol_DailyGift{this, "Bags/Tran_Item_DailyGift/Sol_DailyGift"};
  Rows<SolDailyGift> _dailyGiftItemList{Sol_DailyGift};

  // Number of purchases by bag id, from the latest info message. A tap on the free box also
  // changes its entry here, ahead of the server.
  OrderedMap<std::int32_t, std::int32_t> bought_;
  const ConfigGiftbagDaily* box_ = nullptr;  // the free box: the last row of ConfigGiftbagDaily

  void OnLoadedUIObj() override {
    listen(&DailyGiftTab::ReceiveDailyGiftInfo);
    // After an award, the counts are requested again, but only for the selected tab. Otherwise
    // onSelected() requests them when the player comes back.
    listen([this](const G2C_DailyBag_PushAward&) {
      if (selected()) GameMsgHandler::RequestDailyGift();
    });
    // A tap marks the free box as claimed before the server answers. If the server refuses, requests the box's real state.
    listen([this](const Refused& refused) {
      if (refused.of<G2C_DailyBag_PushAward>() && selected()) GameMsgHandler::RequestDailyGift();
    });
    setOnClick([this] { OnDailyGiftBoxClick(); }, Btn_DailyGiftBox);
  }

  void onSelected() override { GameMsgHandler::RequestDailyGift(); }

  void ReceiveDailyGiftInfo(const G2C_DailyBag_Info& info) {
    open();
    // Has to be stored before the next call, which reads the counts from bought_ and not from the
    // message.
    bought_ = info.DictInfo;
    LoadDailyGiftInfo();
  }

  void LoadDailyGiftInfo() {
    auto bags = ConfigUtil::mConfigGiftbagDailyData.rows();
    if (bags.empty()) return;
    // The last row is taken out of the list so that the free box doesn't appear among the bags for
    // sale. box_ must be set before LoadGiftBoxInfo() uses it.
    box_ = bags.back();
    bags.pop_back();
    LoadGiftBoxInfo();
    // A bag without an entry from the server isn't treated as one with no purchases: it is logged
    // and left out.
    std::erase_if(bags, [this](const auto* bag) {
      if (!bought_.contains(bag->Id)) UTLog::Warn("加载每日礼包条目信息错误，服务器未发送第条目信息，礼包id:{}", bag->Id);
      return !bought_.contains(bag->Id);
    });
    _dailyGiftItemList.show(bags, [&](SolDailyGift& row, const auto& entry) {
      const auto& bag = *entry;
      row.LoadInfo(bag, bought_.get(bag.Id));
      // Reads _config at the time of the tap, so a card that has been filled again acts on the bag
      // it shows by then.
      setOnClick([this, &row] { OnPurchaseDailyGiftBtnClick(*row._config); }, row.Btn_Buy.button);
    });
  }

  // False before the first info message, while box_ is still null, and when the server sent no
  // entry for the box. Callers must check it before they use box_.
  bool hasBoxData() const {
    const bool known = box_ && bought_.contains(box_->Id);
    if (!known) UTLog::Warn("加载宝箱信息错误，服务器未发送第4个宝箱信息");
    return known;
  }

  void LoadGiftBoxInfo() {
    const bool known = hasBoxData();
    Btn_DailyGiftBox.setActive(known);
    if (!known) return;
    // With a limit of 1, a count of 0 leaves the box free and a count of 1 shows it as claimed.
    // Img_AlreadyGot also serves as the claimed test in OnDailyGiftBoxClick().
    const bool free = bought_.get(box_->Id) < box_->Number;
    Img_FreeGet.setActive(free);
    Img_treasureBox_5Effect.setActive(free);
    Img_AlreadyGot.setActive(!free);
  }

  void OnDailyGiftBoxClick() {
    if (!hasBoxData()) return;
    if (Img_AlreadyGot->activeSelf()) return prompt("宝箱已领取!");
    // Marks the box as claimed before the server answers, so that a second tap sends no request.
    if (std::exchange(bought_[box_->Id], 1) != 0) return;
    GameMsgHandler::RequestPurchaseDailyGift(box_->Id);
    ScreenRequests::Instance().refreshSoon(*this);  // shows the box as claimed, even if the server doesn't answer
  }

  // Checks the limit against the latest counts. The count isn't raised here; it changes when the
  // next info message arrives.
  void OnPurchaseDailyGiftBtnClick(const ConfigGiftbagDaily& bag) {
    if (bought_.get(bag.Id) >= bag.Number) return prompt("购买次数不足!");
    UTLog::Log("发送每日礼包购买请求,configId = {}", bag.Id);
    SDKManager::Instance().Pay(bag.Id);
  }
};

const BoonsTab::Registration<DailyGiftTab> registration{EPreferenceId::每日礼包, "Tran_DailyGift"};

}  // namespace
