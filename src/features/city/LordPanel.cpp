// The player's portrait, name, level, strength, stamina and resources.
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/level_row.h"
#include "data/lord.h"
#include "data/next_price.h"
#include "data/number_texts.h"
#include "data/tables/lord.h"
#include "engine/real_time.h"
#include "features/city/Page_CityUI.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Item.h"
#include "handlers/Profile.h"
#include "handlers/Shop.h"
#include "handlers/Station.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameGotoManager.h"
#include "ui/GameHelper.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

namespace {

// Copies the player's data into the top bar and handles the taps on it. load() sets the tap
// actions once, while refresh() writes all values again from lord() and the config tables, so no
// copy of them is kept here. The taps open pages or send requests; they don't change the displayed
// amounts themselves. The only state of the panel is the time of the last joint harvest, which
// limits how often harvestAll() sends its request.
class LordPanel : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    screen.Btn_chongzhi.setActive(false);
    for (const auto* portrait : {&screen.Btn_head, &screen.Btn_17})  // Btn_17: the badge with the lord's level
      onTap([] { MainManager::UI().open("Page_PersonInformation"); }, *portrait);
    onTap([] { openShop(); }, screen.Btn_2);
    screen.setOnClick([] { MainManager::UI().open("Page_BuyGold"); }, screen.Btn_buy_gold);
    screen.setOnClick([] { ClickVip(); }, screen.Img_VIP);
    screen.setOnClick([] { OnPowerBtnClick(); }, screen.Btn_power);
    screen.setOnClick([this] { harvestAll(); }, screen.Btn_YiJian);
    // The lambda copies `effect` because the temporary list no longer exists when the player taps
    // an icon.
    for (const auto& [icon, effect] :
         std::initializer_list<std::pair<const ControlBase&, EUseEffect>>{{screen.Img_yb, EUseEffect::银两},
                                                                          {screen.Img_mc, EUseEffect::木材},
                                                                          {screen.Img_ls, EUseEffect::粮草},
                                                                          {screen.Img_tk, EUseEffect::铁矿}})
      screen.setOnClick([effect] { GameMsgHandler::Send_Item_ResourcesList(effect); }, icon);
  }

  void refresh() override {
    ShowUserResourseData();
    GameHelper::DoCreateLockLevelTipsCheck(screen, screen.Btn_YiJian.node(), ENameSyOpen::一键收取, {.ignoreShowCheck = true});
  }

private:
  // 0 means that there was no such harvest since the panel was created, so the first one needs no
  // wait.
  double mYiJianWaitTime = 0;  // time when the player last harvested all buildings at once

  void ShowUserResourseData();
  static void showStock(const Text& text, std::int64_t amount, std::int64_t capacity);
  static float levelProgress();
  void harvestAll();
  static void OnPowerBtnClick();
  static void openShop() {
    GameMsgHandler::send_C2G_SHOP_LIST();
    MainManager::UI().open("Page_Shop");
  }
  static void ClickVip() {
    // For a player who already has VIP, the tap does nothing.
    if (!UserDataManagerClient::GetWhetherVIP()) MainManager::Goto().OnGoTo("Function_THFL_BuyVIP");
  }
};

const CityPanel::Registration<LordPanel> registration{CityPanel::Place::LordPanel};

void LordPanel::ShowUserResourseData() {
  const auto number = UIDataManager::GetformatNum_Wan;
  screen.Txt_name->setPlain(lord().Name);
  screen.Txt_yuanbao.show(number(lord().Gem));
  screen.Txt_jinbi.show(number(lord().Gold));
  screen.Txt_yinbi.show(number(lord().Silver));
  showStock(screen.Txt_mucai, lord().Wood, lord().CapacityWood);
  showStock(screen.Txt_liangshi, lord().Food, lord().CapacityFood);
  showStock(screen.Txt_tiekuang, lord().Iron, lord().CapacityIron);
  screen.Txt_FightForce.show(UserDataManagerClient::GetCombatPower());
  screen.Txt_VipSysLevel.show(lord().Level);
  screen.Txt_address->setPlain(lord().GuildName.empty() ? LanguageManager::GetTextByKey("Clan_none") : lord().GuildName);
  // If the table has no row for the level, the stamina text and the experience bar keep their
  // previous content.
  if (const auto* level = levelRow(ConfigUtil::mConfigRoleLevelData, lord().Level)) {
    screen.Txt_power.show(fmt::format("{}/{}", lord().Spirit, level->CostLimit));
    screen.Img_Exp->setFill(levelProgress());
  }
  auto& sprites = MainManager::LoadSprite();
  screen.Img_CountryIcon.show(UIDataManager::GetCountryIconName());
  sprites.setImageSprite(*screen.Btn_head.node().get<ui::Image>(), lord().HeadIndex != 0 ? "ui_head_nvzhu" : "ui_head_nanzhu");
  UIBase::ChangeSpriteToGray(*screen.Img_VIP, !UserDataManagerClient::GetWhetherVIP());
}

void LordPanel::showStock(const Text& text, std::int64_t amount, std::int64_t capacity) {
  // The number turns red only above the capacity: 1000 of 1000 is still white, 1001 is red.
  text->setText(UIDataManager::GetformatNum_Wan(amount));
  text->setColor(TextColorManager::GetColorByIndex(amount > capacity ? textColor::red : textColor::white));
}

float LordPanel::levelProgress() {
  const auto* level = ConfigUtil::mConfigRoleLevelData.find(lord().Level);
  const auto* before = ConfigUtil::mConfigRoleLevelData.find(lord().Level - 1);
  // Exp in the table is a running total, so the total of the level before is subtracted. With 300
  // for the previous level, 500 for this one and 350 collected, the bar shows (350 - 300) / (500 -
  // 300) = 0.25. If there is no previous row, it counts from 0; if there is no row for the current
  // level, the bar is full.
  const float from = before ? float(before->Exp) : 0;
  return level ? (float(lord().Exp) - from) / (float(level->Exp) - from) : 1;
}

void LordPanel::harvestAll() {
  if (!GameHelper::CheckIsSystemOpen(ENameSyOpen::一键收取, true)) return;
  constexpr int pause = 10;
  const double now = realTime();
  if (mYiJianWaitTime == 0 || now - mYiJianWaitTime > pause) {
    // The pause counts from the tap, not from the server's reply.
    mYiJianWaitTime = now;
    GameMsgHandler::SendFiefHarvestAll();
  } else {
    // Shows the seconds left. After a harvest at 100.6, a tap at 104.2 gives 100 - 104 + 10 = 6.
    prompt(Util::StringFormat("LangIns_295", int(mYiJianWaitTime) - int(now) + pause));
  }
}

void LordPanel::OnPowerBtnClick() {
  const auto price =
      nextPrice(lordMisc().SpiritInfo.SpiritBuyCount, &ConfigVipPrivilege::SectionBuyNumber, &ConfigBuyCost::SectionCost);
  // Without a price for the next purchase, a message appears and the purchase window stays closed.
  if (!price) return prompt("LangIns_20190628_045");
  // The window only displays the offer. The request to buy stamina is sent from the callback of
  // its confirm button.
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(0, EAwardType::体力, UIDataManager::constant(EGlobalId::dungeon_Buy_OneCount))
      .LoadIngotInfo(*price)
      .SetSureBtnClickCallback([] { GameMsgHandler::Send_C2G_Station_BuySpirit(); });
}

}  // namespace
