/*
 * Fills the sign-in tab from the event's data and the configuration tables. LoadDailyLoginInfo()
 * is the entry point and calls the other loaders. Taps only send requests to the server, so the
 * button and the boxes keep their state until LoadDailyLoginInfo() runs again. Only the score
 * follows changes by itself, through BelongingsChanged.
 */
#include "features/jingzhou/JingzhouSignIn.h"

#include <algorithm>

#include "app/UTLog.h"
#include "app/Util.h"
#include "data/LanguageManager.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/events.h"
#include "engine/split.h"
#include "handlers/FirstActivity.h"
#include "stores/JingZhouMgr.h"
#include "ui/OpenUIManager.h"
#include "ui/item_looks.h"

void JingzhouSignIn::OnLoadedUIObj() {
  setOnClick([] { GameMsgHandler::RequestJingZhouDailySignAward(); }, Btn_Sign);
  setOnClick([] { MainManager::OpenUI().OpenSeasonActivityWindow(); }, Btn_SeasonActivity);
  listen<BelongingsChanged>([this] { showScore(); });
}

void JingzhouSignIn::showScore() { Txt_OwnScore.show(lordMisc().InfoSeason.InfoPlayer.SeasonScore1); }

void JingzhouSignIn::LoadDailyLoginInfo(const ConfigJingzhouDispatch& tab) {
  const auto& signs = jingzhouEvent().SignInfo;
  UIDataManager::SetButtonToGrey(*Btn_Sign, ButtonType::yellow5, !signs.bSign);
  Txt_Sign.say(signs.bSign ? "JZJB_DecTip1" : "sign_btn_sign");
  Txt_AddUpDes.say("Activity_jzjb_timeall", signs.SignTotal);
  // The award shown is the one for the next sign-in: after 4 days, that of day 5. If today's is
  // already done, this is the award of a later day.
  const int day = signs.SignTotal + 1;
  const auto* next = ConfigUtil::mConfigJingzhouSigninData.find(day);
  if (next && !next->Award.empty()) Tran_SignAward.show(next->Award);
  else UTLog::Warn("加载礼品栏错误，每日礼包配置表中，配置Id:{} 没有礼包奖励", day);
  showScore();
  LoadBanner(tab.image);
  LoadSignAwardBox();
  LoadActivityCountdown();
}

void JingzhouSignIn::LoadBanner(const std::string& pictures) {
  const auto names = split(pictures, '|');
  // Both banners need a picture, separated by a bar. With any other number of names, the banners
  // stay as they are.
  if (names.size() != 2) return UTLog::LogWarning("每日登录图片配置错误!");
  Img_Banner_1.show(std::string(names[0]));
  Img_Banner_2.show(std::string(names[1]));
}

// Shows the number of sign-in days as a bar. Each award box is placed on the bar at the number of days that it requires.
void JingzhouSignIn::LoadSignAwardBox() {
  const auto& boxes = ConfigUtil::mConfigJingzhouCumulateData;
  // std::ranges::max must not be called on an empty range.
  if (boxes.size() == 0) return;
  const auto& signs = jingzhouEvent().SignInfo;
  // Takes the largest requirement instead of the last row, so the order of the table doesn't
  // matter.
  const int last = std::ranges::max(boxes, {}, &ConfigJingzhouCumulate::Cumulate).Cumulate;
  // Day 1 is the left end of the bar and the last day the right end. If the last box requires 21
  // days, day 11 lies at 10 / 20 = 0.5. No sign-in gives a negative value, which becomes 0. The
  // inner max() avoids a division by zero if the last day is 1.
  const auto placeOf = [last](int days) { return std::clamp(float(days - 1) / float(std::max(last - 1, 1)), 0.f, 1.f); };
  if (last == 0) UTLog::Warn("最大累计数量不能为0");
  else Img_SignBar->setValue(placeOf(signs.SignTotal));
  awardBoxs.show(boxes, [&](Com_AwardBox& box, const auto& row) {
    const auto state = claimState(std::ranges::count(signs.ListAwardFlag, row.Id), signs.SignTotal, row.Cumulate);
    box.LoadData(state, row.Award);
    box.setLabel(LanguageManager::GetTextByKey(row.CuConfig));
    // Equal anchors tie the box to a single point of its parent, so it keeps its relative place at
    // any width of the bar.
    box.node().changeRect([&](Rect& rect) { rect.anchorMin = rect.anchorMax = {placeOf(row.Cumulate), 0.5f}; });
    // Copies the state and the id, because the tap comes after this loop has ended.
    box.HandleBoxClick = [state, id = row.Id] {
      if (state == EGetState::可领取) GameMsgHandler::RequestJingZhouDailySignGetBoxAward(id);
    };
  });
}

void JingzhouSignIn::LoadActivityCountdown() {
  switch (jingzhouEvent().state) {
    case 1: return Txt_Timer.say("ActivityStatus_forever");
    case 2: return Txt_Timer.say("LangIns_234");
    // Any state except 1 and 2 counts down to the end of the event.
    default: return Txt_Timer.countTo(jingzhouEvent().TimeEnd, {.prefix = "JZJB_RestTime"}, [this] { Txt_Timer.say(""); });
  }
}
