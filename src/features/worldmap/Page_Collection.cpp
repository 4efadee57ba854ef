/*
 * Shows the resource points of one state and one kind, page by page, and sells further attacks.
 * The filter and the player's own points are shared through TrivaldCollectPro, while the pages and
 * the number of purchases belong to the screen. Server answers drive the display: a list replaces
 * the pages and the attempts, and a purchase updates only the attempts.
 */
#include "features/worldmap/Page_Collection.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/next_price.h"
#include "data/payments.h"
#include "data/tables/countries.h"
#include "data/tables/world.h"
#include "data/unlocks.h"
#include "features/worldmap/resource_points.h"
#include "handlers/Grab.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

static const Screen<Page_Collection> screen;

static TrivaldCollectPro& chosen() { return TrivaldCollectPro::Instance(); }

void Page_Collection::OnLoadedUIObj() {
  // The title's button closes the map of the points first, if it is open. Only the next tap closes
  // this screen.
  ShowTitle(*Tran_TopBg, "LangIns_258", [this] {
    auto& screens = MainManager::UI();
    if (screens.checkTargetUIActive("Page_CollectionMap")) screens.CloseUI("Page_CollectionMap");
    else screens.CloseUI(*this);
  });
  for (std::int32_t type = 1; const auto& button : kinds_) setOnClick([this, kind = type++] { chooseKind(kind); }, button);
  setOnClick([this] { turnPage(-1); }, Btn_Left);
  setOnClick([this] { turnPage(1); }, Btn_Right);
  setOnClick([] { MainManager::OpenUI().OpenWith("Page_CollectionList", true); }, Btn_Info);
  setOnClick([] { MainManager::UI().open("Page_CollectionMap"); }, Btn_Check);
  setOnClick([this] { ClickBuy(); }, Btn_Buy);
  setOnClick([this] { send(C2G_Grab_Buy{}), Tran_Buy.setActive(false); }, Btn_Sure);
  setOnClick([this] { Tran_Buy.setActive(false); }, Btn_Cancle);
  Tran_Buy.setActive(false);

  listen<G2C_Grab_Mine>([this] { ReciveGrabMine(); });
  listen([this](const G2C_Grab_Buy& answer) { showAttempts(answer.Buy, answer.Total); });
  listen([this](const G2C_Grab_List& answer) {
    showAttempts(answer.Buy, answer.Total);
    mList = TrivaldCollectPro::pagesOf(answer.ListItem);
    // The new list may have fewer pages. If page index 3 was open and two pages remain, min(3, 1)
    // selects the last one. This needs at least one page, because an empty list would give -1.
    ChoosePage = std::min(ChoosePage, int(mList.size()) - 1);
    CreatCollect();
  });
  resource_points::refreshWhenPointIsLost(*this);
  CreatCollect();
  GameMsgHandler::GetMyCollect();
  GameMsgHandler::GetCollectList();
}

// Only sends the request. The marker moves in CreatCollect(), when the new list arrives. A tap on
// the current kind does nothing.
void Page_Collection::chooseKind(std::int32_t type) {
  if (chosen().ChooseType != type) send(C2G_Grab_List{.StateId = chosen().ChooseState, .Type = type});
}

void Page_Collection::turnPage(int by) {
  // Adding the size keeps the sum from going negative, so the pages wrap around: with three pages,
  // a step back from page 0 gives (0 - 1 + 3) % 3 = 2.
  ChoosePage = (ChoosePage + by + int(mList.size())) % int(mList.size());
  CreatCollect();
}

void Page_Collection::CreatCollect() {
  if (const auto* state = ConfigUtil::mConfigStateData.find(chosen().ChooseState)) Txt_City.say(state->Name);
  Txt_Page.show(formatText("{0}/{1}", ChoosePage + 1, mList.size()));
  // Kinds count from 1 and the buttons from 0, so ChooseType must be a valid kind here.
  Img_wofangchoose.node().setPosition(kinds_.at(std::size_t(chosen().ChooseType - 1)).node().position());

  const auto& page = mList[std::size_t(ChoosePage)];
  // Icons beyond the end of the page are cleared, so that they don't keep points from the page
  // before.
  for (std::size_t i = 0; i < mCollectList.size(); ++i)
    i < page.size() ? mCollectList[i]->SetData(page[i]) : mCollectList[i]->ClearData();
  mCollectList[0].node().setPosition({0, page.size() < 4 ? 100 : 0, 0});  // moves the middle icon up if the upper icons are empty
}

void Page_Collection::ReciveGrabMine() {
  const struct {
    const Text& line;
    const char* key;
    std::int32_t level;
  } sizes[]{{Txt_1, "LangIns20190521_87", 3}, {Txt_2, "LangIns20190521_88", 2}, {Txt_3, "LangIns20190521_89", 1}};
  for (const auto& [line, key, level] : sizes) {
    const auto held = std::ranges::count(chosen().myCollectList, level, [](const CLS_Grab_ArmyInfo& point) {
      // A point without a table row counts as level 0, which matches none of the three lines.
      const auto* row = ConfigUtil::mConfigMapResourceData[point.Id];
      return row ? row->Level : 0;
    });
    line->setText(formatText("{0}:{1}", LanguageManager::GetTextByKey(key), held));
  }
}

// --- attempts

void Page_Collection::showAttempts(std::int32_t bought, std::int32_t left) {
  const auto* privileges = UIDataManager::GetVipPrivilege();
  // ClickBuy() needs this number to find the next price.
  ChangeBuy = bought;
  Txt_Num.show(formatText("{0}/{1}", left, privileges ? privileges->MapResourceAttackNum : 0));
}

void Page_Collection::ClickBuy() {
  // Until an answer has arrived, the number of purchases is unknown and no price can be given, so
  // the list is requested instead.
  if (!ChangeBuy) return GameMsgHandler::GetCollectList();
  const auto price = nextPrice(*ChangeBuy, &ConfigVipPrivilege::MapResourceBuyNum, &ConfigBuyCost::MapResourceCost);
  if (!price) return prompt("Ins_20190829_045");
  // Widens the price before the multiplication, so that the product can't overflow 32 bits.
  const auto inGold = std::int64_t(*price) * UIDataManager::constant(EGlobalId::元宝转换金币比例);
  // Compares the player's ingots only with the part of the price that paymentOf() assigns to them.
  // Nothing is bought yet: the request is sent when the player taps Btn_Sure.
  if (UserDataManagerClient::GetUserGem() < paymentOf(inGold).ingots) return prompt("LangIns_0225_133!");
  Txt_Info.say("BuySpirit_004", inGold, *price, paymentText(inGold));
  Tran_Buy.setActive(true);
}
