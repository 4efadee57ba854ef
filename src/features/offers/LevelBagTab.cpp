// Tab with gift bags that are sold for ingots. Each one requires a minimum level of the player.
#include <algorithm>

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/player_news.h"
#include "data/tables/offers.h"
#include "features/offers/BoonsTab.h"
#include "features/offers/Page_Boons.h"
#include "handlers/Preference.h"
#include "net/current_request.h"
#include "ui/OpenUIManager.h"
#include "ui/Rows.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

using UserDataManagerClient::GetUserGem, UserDataManagerClient::GetUserLevel;

namespace {

class SolGiftbagLevelItem : public UIBase {
public:
  OfferButton Btn_Buy{this, "Btn_Buy", "Txt_Price"};
  const ConfigGiftbagLevel* mCfgData = nullptr;

  void SetData(const ConfigGiftbagLevel& bag, int num) {
    // Must be set before colourPrice(), which reads the level and the price from it.
    mCfgData = &bag;
    Img_Gary.setActive(num >= bag.Number);
    Btn_Buy.show(ButtonType::green6, num < bag.Number, std::to_string(bag.Price));
    colourPrice();
    Txt_Title.say(bag.Name);
    Txt_Des.say(bag.Desc);
    Txt_Limit.say("GiftbagLevel_title_tips_2", bag.Number - num);
    Tran_Items.show(bag.Reward);
  }

  // Separate from SetData() so that a change of the player's level or ingots can recolour the
  // price without a new server message. Either shortage makes it red: for Rank 20 and Price 300, a
  // player at level 25 with 200 ingots sees red. This changes only the colour; OnBtnBuyClick()
  // makes the actual check.
  void colourPrice() {
    const bool lacking = GetUserLevel() < mCfgData->Rank || GetUserGem() < mCfgData->Price;
    Btn_Buy.caption->setColor(TextColorManager::GetColorByIndex(lacking ? textColor::red : textColor::cream));
  }

private:
  Text Txt_Title{this, "Txt_Title"}, Txt_Des{this, "Txt_Des"}, Txt_Limit{this, "Txt_Limit"};
  AwardIcons Tran_Items{this, "Tran_Items"};
  Tran Img_Gary{this, "Img_Gary"};
};

class LevelBagTab : public BoonsTab {
  RowTemplate<SolGiftbagLevelItem> Sol_GiftbagLevel_Item{this, "sv/Viewport/Tran_GiftbagLevel_Item_Parent/Sol_GiftbagLevel_Item"};
  Rows<SolGiftbagLevelItem> mGiftbagLevelList{Sol_GiftbagLevel_Item};

  void OnLoadedUIObj() override {
    listen(&LevelBagTab::RefreshGiftbagLevel);
    listen(&LevelBagTab::GetGiftbagLevel);
    listen<LordChanged>([this] { mGiftbagLevelList.each([](SolGiftbagLevelItem& card) { card.colourPrice(); }); });
  }

  // Opens without waiting for the reply. Until it arrives, the tab shows the cards from the
  // previous info message, or none the first time.
  void onSelected() override {
    GameMsgHandler::Send_LevelBag_Info();
    open();
  }

  void RefreshGiftbagLevel(const G2C_LevelBag_Info& info) {
    // Bags that the server doesn't list are left out.
    auto bags = ConfigUtil::mConfigGiftbagLevelData.rows([&](const auto& bag) { return info.DictInfo.contains(bag.Id); });
    // Puts sold-out bags last and keeps the table's order otherwise. With a limit of 1 and counts
    // of 1, 0 and 0, the second and third bag come before the first.
    std::ranges::stable_partition(bags, [&](const auto* bag) { return info.DictInfo.get(bag->Id) < bag->Number; });
    mGiftbagLevelList.show(bags, [&](SolGiftbagLevelItem& card, const auto& entry) {
      const auto& bag = *entry;
      card.SetData(bag, info.DictInfo.get(bag.Id));
      // Takes the bag from the card at the time of the tap, not from the message, which is gone by
      // then.
      setOnClick([this, &card] { OnBtnBuyClick(*card.mCfgData); }, card.Btn_Buy.button);
    });
  }

  // Reads level and ingots at the time of the tap. The level is checked first, so a player who
  // lacks both is told only about the level.
  void OnBtnBuyClick(const ConfigGiftbagLevel& bag) {
    auto& ui = MainManager::UI();
    if (GetUserLevel() < bag.Rank) return ui.ShowPopUp(Util::StringFormat("GiftbagLevel_title_tips_3", bag.Rank));
    if (GetUserGem() < bag.Price) return ui.ShowPopUp("GiftbagLevel_title_tips_4");
    // The request is sent from the popup's callback. It copies the bag's id, because the callback
    // runs after this method has returned.
    ui.ShowPopUp(Util::StringFormat("GiftbagLevel_title_tips_1", bag.Price, LanguageManager::GetTextByKey(bag.Name)),
                 ePopUpType::TypeCancelOK, [id = bag.Id] { GameMsgHandler::Send_LevelBag_GetAward(id); });
  }

  // The id of the bag comes from the request that this reply answers, not from the reply. Without
  // such a request, or if the id has no row, no award window opens.
  void GetGiftbagLevel(const G2C_LevelBag_GetAward&) {
    const auto bought = currentRequest<C2G_LevelBag_GetAward>();
    if (const auto* bag = bought ? ConfigUtil::mConfigGiftbagLevelData[bought->Id] : nullptr)
      MainManager::OpenUI().OpenGeneralAward(bag->Reward);
  }
};

const BoonsTab::Registration<LevelBagTab> registration{EPreferenceId::等级礼包, "Tran_GiftbagLevel"};

}  // namespace
