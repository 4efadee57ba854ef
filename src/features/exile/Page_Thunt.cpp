/*
 * Shows the schedule and awards of the hunt on one tab and the ranking on the other. Opening or
 * clicking a tab runs `ask`, which requests the data for the tab that is on. The answers arrive
 * later through the listeners and end in showInfo() or showRanking(). Each of these returns at
 * once if the other tab is on, so a late answer can't cover the wrong tab.
 */
#include "features/exile/Page_Thunt.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/countries.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/screen_state.h"
#include "data/tables/world.h"
#include "handlers/Thunt.h"
#include "stores/ExileMarch.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Thunt> screen;

using namespace huntLooks;

void SolThuntRank::InitData(int rank, const CLS_ThuntTop& data) {
  show(rank, data.CountryId, data.Name, holdingTimeText(data.TicksSpan));
  // Follows show(), so that show() can't overwrite this text for a player without a rank.
  if (rank == 0) Txt_RankText1.say("ZuiQiangShiLi_6");
  Tran_RankAward.show(ThuntData::rankAward(rank));
}

void Page_Thunt::OnLoadedUIObj() {
  ShowTitle(*Tran_Title, "MoJin_1");
  for (int level = 1; const auto& button : grades_) {
    const auto& grade = ThuntData::GetThuntCfg(level);
    CommonTool::SetString(*button.node().child("Txt_type")->get<ui::Text>(), grade.Name);
    MainManager::LoadSprite().setImageSprite(button.node().child("Img_Res")->get<ui::Image>(), grade.Resource);
    // The capture takes the level before the increment, so the buttons carry the grades 1, 2 and 3
    // in their order in `grades_`.
    setOnClick([this, grade = ETreasureHuntLevel(level++)] { showGradeAwards(grade); }, button);
  }
  setOnClick([] { MainManager::UI().open("Page_ThuntList"); }, Btn_List);
  listen<G2C_Thunt_Info>([this] { showInfo(); });
  listen([this](const G2C_Thunt_ThuntTop& answer) { showRanking(answer); });
  Tran_Info.setActive(false);
  Tran_Rank.setActive(false);
  everySecond([this] { showTime(); });

  // Has to precede the first ask(), which reads the state of Tog_Rank. A link to "Rank" selects
  // index 1, the second tab.
  openTab(*this, {&Tog_Info, &Tog_Rank}, UIDataManager::takeLink().tab == "Rank" ? std::optional(1) : std::nullopt);
  const auto ask = [this] {
    (Tog_Rank->on() ? Tran_Info : Tran_Rank).setActive(false);  // the server may refuse the content of the new tab
    // A default DtEnd means that no schedule has been stored yet. On the ranking tab showInfo()
    // does nothing.
    if (ThuntData::Instance().mThuntInfoTime.DtEnd != DateTime()) showInfo();  // the data from an earlier answer
    Tog_Rank->on() ? GameMsgHandler::Send_Thunt_ThuntTop() : GameMsgHandler::Send_Thunt_Info();
  };
  for (const auto* tab : {&Tog_Info, &Tog_Rank}) setOnClick(ask, *tab);
  showGradeAwards(ETreasureHuntLevel::低级龙脉);
  ask();
}

void Page_Thunt::showInfo() {
  if (Tog_Rank->on()) return;  // keeps the ranking open, because showInfo() is also called when an exile map is loaded
  Tran_Rank.setActive(false);
  Tran_Info.setActive(true);
  showTime();
}

// Grades run from 1 to 3. Grade 2, for example, highlights the second button and takes prompts[1],
// "MoJin_8".
void Page_Thunt::showGradeAwards(ETreasureHuntLevel grade) {
  static constexpr const char* prompts[]{"MoJin_9", "MoJin_8", "MoJin_7"};
  for (int level = 1; const auto& button : grades_) button.node().child("selectEffect")->setActive(level++ == int(grade));
  Txt_Prompt.say(prompts[int(grade) - 1]);
  Tran_AwardList.show(ThuntData::awardPreview(grade, UserDataManagerClient::GetUserLevel()));
}

void Page_Thunt::showTime() {
  const auto& time = ThuntData::Instance().mThuntInfoTime;
  // Counts down to the end of an open hunt, otherwise to the start of the next one.
  const auto left = UIDataManager::GetTimeStringBySeconds(secondsUntil(time.IsOpen ? time.DtEnd : time.DtStart));
  Txt_TimeTips.say(time.IsOpen ? "MoJin_4" : "MoJin_3", left);
}

void Page_Thunt::showRanking(const G2C_Thunt_ThuntTop& answer) {
  if (!Tog_Rank->on()) return;
  Tran_Info.setActive(false);
  Tran_Rank.setActive(true);
  mListTop = answer.ListTop;

  // Shows the player's rank only if this rank gives an award.
  const auto own = std::ranges::find(mListTop, UserDataManagerClient::GetPuid(), &CLS_ThuntTop::Puid);
  // The third entry has index 2 and so rank 3. For a player who isn't listed the number is
  // meaningless, and the test below discards it before rankAward() is called.
  const int rank = int(own - mListTop.begin()) + 1;
  const bool ranked = own != mListTop.end() && !ThuntData::rankAward(rank).empty();
  Tran_Self->InitData(
      ranked ? rank : 0,
      {.Name = lord().Name, .CountryId = UIDataManager::GetPlayerCountryId(), .TicksSpan = ranked ? own->TicksSpan : 0});

  // Pads the list to three rows, so one player is followed by two placeholders. This must come
  // after the last use of `own`, because growing the vector can invalidate the iterator.
  if (mListTop.size() < 3) mListTop.resize(3, {.Name = LanguageManager::GetTextByKey("MoJin_31")});
  mRankScroll.show(mListTop, [](SolThuntRank& row, const auto& entry, int i) { row.InitData(i + 1, entry); });
}
