/*
 * Shows the progress towards the daily merit box and lets the player claim it. RefreshSlider()
 * compares the day's merit with the required amount and stores the result in _canget, which
 * decides whether GetAwardClick() sends a request. It runs on load, when LordChanged arrives, and
 * each time the countdown restarts.
 */
#include "features/country/Page_LegionBox.h"

#include "data/LanguageManager.h"
#include "data/global_constants.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "handlers/Country.h"
#include "stores/CountryManager.h"
#include "ui/GameGotoManager.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_LegionBox> screen;

void Page_LegionBox::OnLoadedUIObj() {
  ShowTitle(*Tran_Legintle, "JunBox_2", {}, {}, closer());
  setOnClick([this] { GetAwardClick(); }, Btn_Get);
  setOnClick([] { MainManager::Goto().OnGoTo("Function_SpecialActivity_PlayDes"); }, Img_Help);
  listen<LordChanged>([this] { RefreshSlider(); });
  onRefresh({});
}

void Page_LegionBox::onRefresh(const Payload&) {
  Tran_Awardpos.show(UIDataManager::GetEGlobalData(EGlobalId::军功宝箱奖励内容));
  ShowTimeLimit();
}

void Page_LegionBox::ShowTimeLimit() {
  const auto prefix = TextColorManager::GetHtmlColorStringByIndex(textColor::sand, LanguageManager::GetTextByKey("JunBox_5"));
  // Counts to the server's next midnight, then calls this method again to start on the following
  // day and redraw the progress.
  Txt_Restar.countTo(UIDataManager::ServerDateTime().Date().AddDays(1), {.prefix = prefix, .showZero = false},
                     [this] { ShowTimeLimit(); });
  RefreshSlider();
}

void Page_LegionBox::RefreshSlider() {
  const auto merit = CountryManager::ownMerit();
  const auto needed = UIDataManager::constant<std::int64_t>(EGlobalId::军功宝箱需求军功);
  // Merit above the goal is cut to the goal, so 1200 of 1000 shows as 1000 of 1000. This is why
  // the next line can test for equality.
  const auto earned = std::min(merit.MeritDaily, needed);
  _canget = earned == needed && !merit.MeritBoxGet;
  // A goal of 0 shows a full bar and avoids a division by zero.
  Img_Slider->setFill(needed > 0 ? float(earned) / float(needed) : 1);
  Txt_Jindu.show(LanguageManager::GetProgressString(1, earned, needed, true));
  Img_Chest.show(merit.MeritBoxGet ? "ui_icon_baoxiang03" : "ui_icon_baoxiang2", false, !merit.MeritBoxGet && !_canget);
  UIDataManager::SetButtonToGrey(*Btn_Get, ButtonType::yellow5, _canget);
}

void Page_LegionBox::GetAwardClick() {
  if (_canget) GameMsgHandler::Send_C2G_Country_MeritBoxGet();
}
