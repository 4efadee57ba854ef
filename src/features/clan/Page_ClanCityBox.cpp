// Screen where the player opens chests. He gets them from his clan's cities, and when clan members make purchases. Each opened
// chest gives points. With enough points, the player can open a large chest.
#include "layouts/Page_ClanCityBox.h"

#include <set>

#include "data/global_constants.h"
#include "data/server_clock.h"
#include "data/tables/clans.h"
#include "features/clan/clan_screens.h"
#include "handlers/GuildServices.h"
#include "net/current_request.h"
#include "ui/Com_Time.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/item_looks.h"

using namespace clan;
using LanguageManager::GetTextByKey;

namespace {
struct ChestLook {
  std::string name, icon, award;
};

// City chests and purchase chests have separate tables, so GuildBoxType decides in which one
// ConfigId is looked up. A city chest also gets its city in the name, joined with a hyphen. If the
// table has no such row, all three texts stay empty.
ChestLook lookOf(const CLS_GuildBox& chest) {
  if (chest.GuildBoxType == EGuildBoxType::势力宝箱城池) {
    const auto* row = ConfigUtil::mConfigGuildBoxData[chest.ConfigId];
    return row ? ChestLook{GetTextByKey(row->name) + "-" + cityName(chest.CityUid), row->Icon, row->Award} : ChestLook{};
  }
  const auto* row = ConfigUtil::mConfigRechargeBoxData[chest.ConfigId];
  return row ? ChestLook{GetTextByKey(row->Name), row->Icon, row->Award} : ChestLook{};
}

}  // namespace

class SolCityBoxItem : public layout::SolCityBoxItem<> {
public:
  // Fills the row for one chest. Uid and award_ are kept because the click handlers, which are set
  // once in OnLoadedUIObj, read them at the time of the click. They must therefore change together
  // with the icon and name.
  void InitData(const CLS_GuildBox& chest) {
    const auto look = lookOf(chest);
    Uid = chest.BoxUid;
    award_ = look.award;
    Img_CityBoxIcon.show(look.icon);
    Txt_CityBoxName.show(look.name);
    // A TicksExpire of 0 or less means that the chest has no end time. The caption then becomes
    // blank and the countdown is hidden, so the time set on it below is not seen.
    const bool expires = chest.TicksExpire > 0;
    Txt_SpanTime.show(expires ? Util::StringFormat("Boxtips1", "") : "");
    timetitle.setActive(expires);
    // The remaining seconds are counted from the server's clock, so a wrong clock on the player's
    // device does not change them.
    const auto left = (DateTime(chest.TicksExpire) - UIDataManager::ServerDateTime()).TotalSeconds();
    timetitle->SetTime(left, {.type = TimeState::DD_HH_MM_SS, .showZero = false});
  }

private:
  Widget<Com_Time> timetitle{this, "Txt_RunTime"};
  std::int64_t Uid = 0;
  std::string award_;

  void OnLoadedUIObj() override {
    setOnClick([this] { MainManager::OpenUI().OpenAwardBox(award_); }, Img_CityBoxIcon);
    setOnClick([this] { GameMsgHandler::Send_C2G_Guild_BoxGet(Uid); }, Btn_GotoGet);
  }
};

class Page_ClanCityBox : public layout::Page_ClanCityBox<> {
  ScrollList<SolCityBoxItem> CityBoxItem{*this, Tran_ItemPos, Sol_CityBoxItem};

  // True as well when both numbers are 0. Schedule() relies on this: it divides by BoxLuxuryExpGet
  // only when the bar is not full, so it does not divide by 0.
  static bool isLuxuryFull() { return data().BoxItem.BoxLuxuryExp >= data().BoxItem.BoxLuxuryExpGet; }

  void OnLoadedUIObj() override {
    ShowTitle(*Tran_BoxTitle, "LangGuildChests_01", {}, {}, closer());
    // The body stays hidden until ClanBoxRefresh() runs for the first time, so the player does not
    // see a layout without data.
    Tran_BoxBody.setActive(false);
    // All four answers lead to the same full redraw. ClanBoxRefresh() takes no message and reads
    // everything from data().
    listen<G2C_Guild_BoxInfo, G2C_Guild_BoxGet, G2C_Guild_BoxLuxuryGet, G2C_Guild_BoxGetAll>(&Page_ClanCityBox::ClanBoxRefresh);
    setOnClick([] { MainManager::Goto().OnGoTo("Function_guild_seizecity_main"); }, Txt_CityClanLie);
    setOnClick([] { GameMsgHandler::Send_C2G_Guild_BoxGetAll(); }, Btn_AllGoGet);
    setOnClick([this] { ClickGuirdAward(); }, Img_AwardIncon);
    GameMsgHandler::Send_C2G_Guild_BoxInfo();
  }

  void ClanBoxRefresh() {
    data().CheckCityBoxLength();
    Tran_BoxBody.setActive(true);
    BuildClanInfo();
    RefershBoxItem();
    Schedule();
  }

  void BuildClanInfo() {
    const LevelProgress progress(own());
    showState(Img_CityMap, own().StateId);
    showNamePlate(Img_CityMapName, own().StateId);
    Txt_ClanName->setPlain(own().Name);
    Txt_LevelClanCity.show(own().Level);
    Txt_ClanMoney.show(own().Fund);
    Img_Tiaojindu->setValue(progress.share());
    Txt_NeedJindu.show(progress.numbers());
  }

  void RefershBoxItem() {
    std::vector<CLS_GuildBox> chests;
    for (const auto& [id, chest] : data().DicBox()) chests.push_back(chest);
    CityBoxItem.show(std::move(chests), &SolCityBoxItem::InitData);
  }

  // Draws the points bar and the parts that depend on the number of chests. For example, 30 of 120
  // points gives a bar of 0.25 and the text 30/120. With 150 of 120 the bar stops at 1, but the
  // text still shows 150/120.
  void Schedule() {
    const auto& held = data().BoxItem;
    Img_TiaoGift->setValue(isLuxuryFull() ? 1 : float(held.BoxLuxuryExp) / float(held.BoxLuxuryExpGet));
    Txt_NeedGiftTiao.show(formatText("{0}/{1}", held.BoxLuxuryExp, held.BoxLuxuryExpGet));
    Tran_EffectPos.setActive(isLuxuryFull());
    const auto limit = UIDataManager::GetEGlobalData(EGlobalId::势力宝箱玩家拥有上限);
    Txt_GiftCount.say("Boxtips2", held.DictBox.size(), limit);
    // CanBox lives in the shared clan data, not in this page, so it must be set before the two
    // lines below read it.
    data().CanBox = !held.DictBox.empty();
    Txt_Empty.setActive(!data().CanBox);
    UIDataManager::SetButtonToGrey(*Btn_AllGoGet, ButtonType::green6, data().CanBox);
  }

  // The same picture has two uses: with enough points a click requests the large chest, otherwise
  // it only shows what the chest contains.
  void ClickGuirdAward() {
    if (isLuxuryFull()) GameMsgHandler::Send_C2G_Guild_BoxLuxuryGet();
    else MainManager::OpenUI().OpenAwardBox(UIDataManager::GetEGlobalData(EGlobalId::势力豪礼宝箱内容));
  }
};

static const Screen<Page_ClanCityBox> screen;
