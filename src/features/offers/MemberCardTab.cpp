// Tab that sells two membership cards for real money. One is valid for a month, the other has no time limit.
#include <algorithm>

#include "app/Util.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "data/tables/offers.h"
#include "features/offers/BoonsTab.h"
#include "features/offers/Page_Boons.h"
#include "handlers/Preference.h"
#include "sdk/SDKManager.h"

namespace {

class MemberCardTab : public BoonsTab {
  // The layout's names are swapped: "Member" is the card for a month, "MouthCard" the card without a time limit.
  Button Btn_ThePowerShow{this, "Tran_MemberShowIn/Btn_ThePowerShow"};
  StoreButton Btn_BuyMember{this, "Tran_MemberShowIn/Btn_BuyMember", "Txt_BuyMembMoney"};
  Text Txt_MemeberDay{this, "Tran_MemberShowIn/Txt_MemeberDay"};
  Button Btn_TheMouthPowerShow{this, "Tran_MouthCardShowIn/Btn_TheMouthPowerShow"};
  StoreButton Btn_BuyMouthCard{this, "Tran_MouthCardShowIn/Btn_BuyMouthCard", "Txt_BuyNeedMoney"};
  Text Txt_MouthCardDay{this, "Tran_MouthCardShowIn/Txt_MouthCardDay"};

  std::vector<const ConfigMemberCard*> card;  // sorted by price

  void OnLoadedUIObj() override {
    // The cards depend on the player's data, so they are refreshed when it changes. An inactive
    // tab skips this, since onSelected() calls show() anyway.
    listen<LordChanged>([this] {
      if (node().activeSelf()) show();
    });
    setOnClick([this] { screen().explain("yueka_5", "Card_privilege__2"); }, Btn_ThePowerShow);
    setOnClick([this] { screen().explain("yueka_4", "Card_privilege__1"); }, Btn_TheMouthPowerShow);
    // 0 and 1 are places in card, which is sorted by price. This relies on the card for a month
    // being the cheaper of the two.
    setOnClick([this] { ToBuyMembClick(0); }, Btn_BuyMember.button);
    setOnClick([this] { ToBuyMembClick(1); }, Btn_BuyMouthCard.button);
  }

  // Needs no request: show() reads the config and the player's data that is already present.
  void onSelected() override {
    open();
    show();
  }

  void show() {
    card = ConfigUtil::mConfigMemberCardData.rows();
    std::ranges::stable_sort(card, {}, &ConfigMemberCard::Price);
    // From VipLevel 1 on, the player has the card without a time limit: it is no longer offered
    // and its note appears. The card for a month stays on offer, so it can be bought again while
    // it is still valid.
    const bool member = lord().VipLevel >= 1;
    Btn_BuyMember.offer(ERechargeType::充值获得月卡, true);
    Btn_BuyMouthCard.offer(ERechargeType::充值获得会员卡, !member, ButtonType::green6);
    Txt_MouthCardDay.setActive(member);
    // Time -1 marks a card without a time limit. The size is checked first because the table may
    // have fewer than two rows.
    if (card.size() > 1 && card[1]->Time == -1) Txt_MouthCardDay.say("yueka_3");

    // The remaining time is measured against the server's clock. The text is hidden at 0 days or
    // below, so an expired card shows no negative number.
    const int days = (DateTime(lordMisc().MonthlyCardTime) - UIDataManager::ServerDateTime()).Days();
    Txt_MemeberDay.setActive(days > 0);
    Txt_MemeberDay.show(Util::StringFormat("yueka_2", days) + LanguageManager::GetTextByKey("LangIns_190620_018"));
  }

  void ToBuyMembClick(int place) {
    // card is empty until show() has run, and a table with one row has no place 1. In both cases
    // the tap does nothing.
    if (place < int(card.size())) SDKManager::Instance().Pay(card[std::size_t(place)]->Id);
  }
};

const BoonsTab::Registration<MemberCardTab> registration{EPreferenceId::会员卡, "Tran_MembAndMounthCard"};

}  // namespace
