// The player himself: face, name, level, strength and stamina, and what he owns.
#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/next_price.h"
#include "data/number_texts.h"
#include "data/tables/lord.h"
#include "engine/engine.h"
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

constexpr int white = 1, red = 11;  // text colours

class LordPanel : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    screen.listen(DispatcherName::UI_CityUIResRefresh_Event, [this] { ShowUserResourseData(); });
    screen.listen<G2C_Info_ChangeName>([this] { ShowUserResourseData(); });
    screen.listen(DispatcherName::UI_RefreshCombatPower,
                  [this] { Txt_FightForce.show(UserDataManagerClient::GetCombatPower()); });

    Btn_chongzhi.setActive(false);
    onTap([] { MainManager::UI().open("Page_PersonInformation"); }, Btn_head);
    onTap([] { openShop(); }, Btn_2);
    screen.setOnClick([] { MainManager::UI().open("Page_BuyGold"); }, Btn_buy_gold);
    screen.setOnClick([] { ClickVip(); }, Img_VIP);
    screen.setOnClick([] { OnPowerBtnClick(); }, Btn_power);
    screen.setOnClick([this] { harvestAll(); }, screen.Btn_YiJian);
    for (const auto& [icon, effect] : std::initializer_list<std::pair<const ControlBase&, EUseEffect>>{
             {Img_yb, EUseEffect::银两}, {Img_mc, EUseEffect::木材}, {Img_ls, EUseEffect::粮草}, {Img_tk, EUseEffect::铁矿}})
      screen.setOnClick([effect] { GameMsgHandler::Send_Item_ResourcesList(effect); }, icon);
  }

  void refresh() override { ShowUserResourseData(); }

private:
  Button Btn_head{&screen, "LU_Head/head_bg/Image_head_mask/Btn_head"};
  Text Txt_name{&screen, "LU_Head/head_bg/Txt_name"};
  Image Img_VIP{&screen, "LU_Head/head_bg/Txt_name/Img_VIP"};
  Text Txt_address{&screen, "LU_Head/head_bg/Txt_address"};  // his clan
  Image Img_CountryIcon{&screen, "LU_Head/head_bg/Img_CountryIcon"};
  Text Txt_VipSysLevel{&screen, "LU_Head/head_bg/Btn_17/Txt_VipSysLevel"};  // his level
  Image Img_Exp{&screen, "LU_Head/head_bg/Tran_PlayerExpSld/Img_Exp"};
  Text Txt_FightForce{&screen, "LU_Head/head_bg/fightForce/Txt_FightForce"};
  Button Btn_power{&screen, "LU_Head/head_bg/Btn_power"};
  Text Txt_power{&screen, "LU_Head/head_bg/Btn_power/Txt_power"};

  Text Txt_yuanbao{&screen, "Dispaly/yb/Txt_yuanbao"};  // ingots
  Button Btn_chongzhi{&screen, "Dispaly/yb/Btn_chongzhi"};
  Text Txt_jinbi{&screen, "Dispaly/jb/Txt_jinbi"};  // gold
  Button Btn_buy_gold{&screen, "Dispaly/jb/Btn_buy_gold"};
  Image Img_yb{&screen, "Dispaly/Img_yb"}, Img_mc{&screen, "Dispaly/Img_mc"}, Img_ls{&screen, "Dispaly/Img_ls"},
      Img_tk{&screen, "Dispaly/Img_tk"};
  Text Txt_yinbi{&screen, "Dispaly/Img_yb/Txt_yinbi"}, Txt_mucai{&screen, "Dispaly/Img_mc/Txt_mucai"};  // silver, wood,
  Text Txt_liangshi{&screen, "Dispaly/Img_ls/Txt_liangshi"}, Txt_tiekuang{&screen, "Dispaly/Img_tk/Txt_tiekuang"};  // food, iron
  Button Btn_2{&screen, "Dispaly/Btn_2"};                                                                           // the shop

  double mYiJianWaitTime = 0;  // when everything was harvested last

  void ShowUserResourseData();
  static void showStock(const Text& text, std::int64_t amount, std::int64_t capacity);
  static float partOfLevel();
  void harvestAll();
  static void OnPowerBtnClick();
  static void openShop() {
    GameMsgHandler::send_C2G_SHOP_LIST();
    MainManager::UI().open("Page_Shop");
  }
  static void ClickVip() {
    if (!UserDataManagerClient::GetWhetherVIP()) MainManager::Goto().OnGoTo("Function_THFL_BuyVIP");
  }
};

const CityPanel::Joins<LordPanel> joins{CityPanel::Place::LordPanel};

void LordPanel::ShowUserResourseData() {
  const auto number = UIDataManager::GetformatNum_Wan;
  Txt_name->setPlain(lord().Name);
  Txt_yuanbao.show(number(lord().Gem));
  Txt_jinbi.show(number(lord().Gold));
  Txt_yinbi.show(number(lord().Silver));
  showStock(Txt_mucai, lord().Wood, lord().CapacityWood);
  showStock(Txt_liangshi, lord().Food, lord().CapacityFood);
  showStock(Txt_tiekuang, lord().Iron, lord().CapacityIron);
  Txt_FightForce.show(UserDataManagerClient::GetCombatPower());
  Txt_VipSysLevel.show(lord().Level);
  Txt_address->setPlain(lord().GuildName.empty() ? "暂未加入势力" : lord().GuildName);
  // Who was logged out on his way into the city has no level any more.
  if (const auto* level = ConfigUtil::mConfigRoleLevelData.find(lord().Level)) {
    Txt_power.show(fmt::format("{}/{}", lord().Spirit, level->CostLimit));
    Img_Exp->setFill(partOfLevel());
  }
  auto& sprites = MainManager::LoadSprite();
  Img_CountryIcon.show(UIDataManager::GetCountryIconName());
  sprites.setImageSprite(*Btn_head.node().get<ui::Image>(), lord().HeadIndex != 0 ? "ui_head_nvzhu" : "ui_head_nanzhu");
  UIBase::ChangeSpriteToGray(*Img_VIP, !UserDataManagerClient::GetWhetherVIP());
}

void LordPanel::showStock(const Text& text, std::int64_t amount, std::int64_t capacity) {
  text->setText(UIDataManager::GetformatNum_Wan(amount));
  text->setColor(TextColorManager::GetColorByIndex(amount > capacity ? red : white));
}

float LordPanel::partOfLevel() {
  const auto* level = ConfigUtil::mConfigRoleLevelData[lord().Level];
  const auto* before = ConfigUtil::mConfigRoleLevelData.find(lord().Level - 1);
  const float from = before ? float(before->Exp) : 0;
  return (float(lord().Exp) - from) / (float(level->Exp) - from);
}

void LordPanel::harvestAll() {
  if (!GameHelper::CheckIsSystemOpen(ENameSyOpen::一键收取, true)) return;
  constexpr int pause = 10;
  const double now = engine().time();
  if (mYiJianWaitTime == 0 || now - mYiJianWaitTime > pause) {
    mYiJianWaitTime = now;
    GameMsgHandler::SendFiefHarvestAll();
  } else {
    MainManager::UI().setHurryPrompt(Util::StringFormat("LangIns_295", int(mYiJianWaitTime) - int(now) + pause));
  }
}

void LordPanel::OnPowerBtnClick() {
  const auto price =
      nextPrice(lordMisc().SpiritInfo.SpiritBuyCount, &ConfigVipPrivilege::SectionBuyNumber, &ConfigBuyCost::SectionCost);
  if (!price) return MainManager::UI().setHurryPrompt("LangIns_20190628_045");
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(0, EAwardType::体力, UIDataManager::constant(EGlobalId::dungeon_Buy_OneCount))
      .LoadIngotInfo(*price)
      .SetSureBtnClickCallback([] { GameMsgHandler::Send_C2G_Station_BuySpirit(); });
}

}  // namespace
