/*
 * Implements the pages about summer and winter on a shared base. Each page passes its period,
 * texts and item ids to load(), which fills the widgets, connects the buttons and redraws the item
 * counts whenever the player's belongings change. The exchange button leads to the season screen
 * and closes the page.
 */
#include "features/activities/season/PeriodPage.h"

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/player_news.h"
#include "engine/split.h"
#include "stores/season.h"
#include "ui/GameGotoManager.h"
#include "ui/UIManager.h"

static const Screen<Page_SummerSystem> summer{EUIOderType::SupUI};
static const Screen<Page_WinterSystem> winter{EUIOderType::SupUI};

using LanguageManager::GetTextByKey;

void PeriodPage::load(ESeasonPeriod period, std::string_view title, std::string description, const std::vector<int>& items) {
  ShowErjiTitle(*Tran_uititle, title);
  Txt_Des.show(std::move(description));
  // Runs once below and again as a listener after load() has returned, so it holds its own copy of
  // the item ids. An id of 0 is left out, which is why cells are counted by `held` and not by
  // `items`.
  const auto showHeld = [this, items] {
    std::vector<CLS_AwardItem> held;
    for (const int item : items)
      if (item != 0)
        held.push_back({.Type = EAwardType::道具, .ConfigId = item, .Count = UserDataManagerClient::GetItemNumer(item)});
    Tran_Item.show(held);
    for (std::size_t i = 0; i < held.size(); ++i)  // icons hide a count of 0 by default, but it must be visible here
      if (auto* count = Tran_Item.cell(i).node().findDeep("Txt_Num")) count->setActive(true);
  };
  listen<BelongingsChanged>(showHeld);
  showHeld();
  Txt_RestTime.countTo(season::endOf(int(period)), {.showZero = false});

  setOnClick([this] { OnExchangeBtnClick(); }, Btn_Exchange);
  for (Node* closes : {&Btn_close.node(), &Img_shade.node()}) setOnClick(closer(), *closes);
}

void PeriodPage::OnExchangeBtnClick() {
  // The callback captures the page's name instead of `this`, so it doesn't touch the page object.
  MainManager::Goto().OnGoTo("Function_SeasonActivity_Personal", [name = mPfbName] { MainManager::UI().CloseUI(name); });
}

// The setting lists the ids with '|' between them: "11|12" shows two items.
void Page_SummerSystem::OnLoadedUIObj() {
  load(ESeasonPeriod::Summer, "SeasonActivity_Summer_01",
       GetTextByKey("SeasonActivity_Summer_03") + "\n" + GetTextByKey("SeasonActivity_Summer_04"),
       splitInts(UIDataManager::GetEGlobalData(EGlobalId::夏季活动专用道具配置), '|'));
}

void Page_WinterSystem::OnLoadedUIObj() {
  load(ESeasonPeriod::Winter, "SeasonActivity_Winter_01", GetTextByKey("SeasonActivity_Winter_03"),
       {UIDataManager::GetItemIdByAwardType(EAwardType::积分冬季)});
  // The figures stand in the order of the country ids, starting at 1. For country 2 only the
  // second one is visible, and for an id outside 1 to 3 none is.
  for (int country = 0; const auto& lord : lords_) lord.setActive(++country == UIDataManager::GetPlayerCountryId());
}
