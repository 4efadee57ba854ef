/*
 * Runs the main screen of the event: requests the data, chooses a tab and fills that tab's window.
 * selected_ stays 0 until the first info answer, which leads through DoGotoCheck to select. From
 * then on, LoadTitles and LoadWindowInfo redraw everything from selected_, the config table and
 * the shared event data. Answers that bring awards trigger the same two redraws and then show the
 * awards.
 */
#include "features/jingzhou/Page_Jingzhou.h"

#include <map>

#include "app/UTLog.h"
#include "app/Util.h"
#include "data/LanguageManager.h"
#include "data/global_constants.h"
#include "data/screen_state.h"
#include "data/tables/events.h"
#include "data/tables/levels.h"
#include "handlers/FirstActivity.h"
#include "stores/ActivityLevelData.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/chosen_tab.h"
#include "ui/item_looks.h"
#include "ui/levels.h"

static const Screen<Page_Jingzhou> screen;

namespace {

using enum EGlobalId;
using LanguageManager::GetTextByKey;
using UIDataManager::constant;

// "battle" and "station" lead to the same tab, but DoGotoCheck also opens the level map for
// "station".
const std::map<std::string, EGlobalId> tabsOfLinks{
    {"battle", 荆州急报副本}, {"station", 荆州急报副本}, {"special", 荆州急报大战武圣}, {"shop", 荆州急报活动商城}};

EGetState GetFirstPassCode() { return EGetState(jingzhouEvent().WuShengInfo.FirstWinAward); }

// Decides on a tab's red dot: the sign-in tab has one until bSign is set, the boss tab while its
// first-win award can be claimed. The other tabs get none.
bool hasNews(std::int32_t tab) {
  return (tab == constant(荆州急报签到) && !jingzhouEvent().SignInfo.bSign) ||
         (tab == constant(荆州急报大战武圣) && GetFirstPassCode() == EGetState::可领取);
}

// `image` should hold a single entry, so a value such as "a|b" is logged. The caller fills the tab
// regardless.
void checkPicture(const ConfigJingzhouDispatch& tab) {
  if (tab.image.contains('|')) UTLog::Warn("荆州急报图片配置错误!");
}

}  // namespace

template <class Answer>
void Page_Jingzhou::onAwards() {
  // The lambda's parameter type selects the message, so each Answer needs a ListAward. The tabs
  // are redrawn first, which puts the new state and red dots in place before the awards open.
  listen([this](const Answer& answer) {
    LoadTitles();
    LoadWindowInfo();
    MainManager::OpenUI().OpenGeneralAward(answer.ListAward);
  });
}

void Page_Jingzhou::OnLoadedUIObj() {
  // The listeners are registered before the request below is sent, so its answer finds them in
  // place.
  listen<G2C_FirstActivity_Info>([this] { DoGotoCheck(); });
  onAwards<G2C_FirstActivity_SignDaily>();
  onAwards<G2C_FirstActivity_SignAward>();
  onAwards<G2C_FirstActivity_DispatchFirstAward>();
  setOnClick(OnGoToBattleBtnClick, Btn_GoToBattle);
  setOnClick(OnChallengeBtnClick, Btn_Challenge);
  setOnClick(OnFirstPassBtnClick, Btn_FirstPass);
  ShowTitle(*Tran_title, "Activity_jzjb_title");
  GameMsgHandler::RequestJingZhouInfo();
  // Draws the titles at once, though selected_ is still 0: all are gray and without red dots until
  // the data arrives.
  LoadTitles();
}

// --- tabs ---------------------------------------------------------------------------------------------------------------

void Page_Jingzhou::DoGotoCheck() {
  // Runs for every info answer, including those that other screens request, so it has to preserve
  // the player's tab. A known link word wins, then the tab chosen earlier, then sign-in. For
  // example, "shop" selects the store, while an unknown word keeps the earlier tab.
  const auto word = UIDataManager::takeLink().tab;
  const auto left = chosenTab<std::int32_t>(*this);
  if (tabsOfLinks.contains(word)) select(constant(tabsOfLinks.at(word)));
  else select(left != 0 ? left : constant(荆州急报签到));
  // Comes after select, so the fights' tab is already chosen when the level map opens.
  if (word == "station") OnGoToBattleBtnClick();
}

void Page_Jingzhou::OnTitleClick(std::int32_t tab) {
  // Before the data arrives, a tap only stores its tab in chosenTab. DoGotoCheck reads it from
  // there when the answer comes.
  if (selected_ != 0) return select(tab);
  chosenTab<std::int32_t>(*this) = tab;
  UIDataManager::takeLink("JingZhou");  // the player's choice replaces the tab of the link that opened the screen
  // The event's data hasn't arrived yet. Requests the data again, because the first request may have been refused.
  GameMsgHandler::RequestJingZhouInfo();
}

void Page_Jingzhou::select(std::int32_t tab) {
  // Sets both values together: selected_ controls the drawing below, and chosenTab is what
  // DoGotoCheck falls back on at the next answer.
  selected_ = chosenTab<std::int32_t>(*this) = tab;
  LoadTitles();
  LoadWindowInfo();
}

void Page_Jingzhou::LoadTitles() {
  const auto& tabs = ConfigUtil::mConfigJingzhouDispatchData;
  jingZhouTitles.show(tabs, [&](SolJingZhouTitle& title, const auto& tab) {
    title.Txt_Name.say(tab.Name);
    title.Txt_Name->setColor(TextColorManager::GetColorByIndex(tab.Id == selected_ ? textColor::white : textColor::gray));
    title.Img_BGHighLight.setActive(tab.Id == selected_);
    // A selected_ of 0 means that the event's data isn't there yet, so no red dot can be judged.
    title.Img_Redot.setActive(selected_ != 0 && hasNews(tab.Id));
    setOnClick([this, id = tab.Id] { OnTitleClick(id); }, title.node());
  });
}

void Page_Jingzhou::LoadWindowInfo() {
  const auto* tab = ConfigUtil::mConfigJingzhouDispatchData.find(selected_);
  // An id without a row, such as the initial 0, leaves the windows as they are.
  if (!tab) return;
  // Shows or hides a window and tells whether it is now active. All four calls below must run,
  // because each one also hides its window when another tab is selected. An else-if chain would
  // leave old windows visible.
  const auto opens = [tab](const ControlBase& window, EGlobalId id) {
    window.setActive(tab->Id == constant(id));
    return window.node().activeSelf();
  };
  if (opens(Tran_DailyLogin, 荆州急报签到)) Tran_DailyLogin->LoadDailyLoginInfo(*tab);
  if (opens(Tran_Dispatch, 荆州急报副本)) LoadDispatchInfo(*tab);
  if (opens(Tran_Battle, 荆州急报大战武圣)) LoadBattleInfo(*tab);
  if (opens(Tran_Store, 荆州急报活动商城)) Tran_Store->LoadStoreInfo(*tab);
}

// --- levels -------------------------------------------------------------------------------------------------------------

void Page_Jingzhou::LoadDispatchInfo(const ConfigJingzhouDispatch& tab) {
  Txt_DispatchDes.say(tab.Desc1);
  Txt_DispatchDesContent.say(tab.Desc2);
  Txt_PassDes.say(tab.Desc3);
  checkPicture(tab);
  // An empty award list is only logged, and the award strip isn't touched.
  if (tab.ItemShow.empty()) UTLog::Warn("加载礼品栏错误，荆州急报配置表中，配置Id:{} 没有礼包奖励", tab.Id);
  else Tran_DispatchAward.show(tab.ItemShow);
}

void Page_Jingzhou::OnGoToBattleBtnClick() {
  // The level map starts from the shared CurrentSectionId, so the section is reset before the map
  // opens.
  ActivityLevelData::Instance().ResetSectionId();
  MainManager::OpenUI().OpenActivityLevel({}, false);
}

// --- battle against the saint of war ------------------------------------------------------------------------------------

void Page_Jingzhou::LoadBattleInfo(const ConfigJingzhouDispatch& tab) {
  const auto* station = ActivityLevelData::GetWuShengSectionConfig();
  const auto challenges = jingzhouEvent().WuShengInfo.WuShengTimes;
  // True for an award that can be claimed as well as for one already claimed.
  const bool earned = GetFirstPassCode() != EGetState::不可领取;
  checkPicture(tab);
  Txt_BattleDes1.say(tab.Desc1);
  Txt_BattleDes2.say(tab.Desc2);
  Txt_BattleDes3.say(tab.Desc3, challenges);
  // Without a station for the boss, the award is shown from an empty string and the challenge
  // button below is disabled, even if challenges remain.
  Tran_FirstPassItem.show(station ? station->AwardShow : "");
  UIDataManager::SetButtonToGrey(*Btn_FirstPass, ButtonType::yellow5, earned);
  Txt_FirstPass.say(earned ? "Activity_jzjb_DIFinstime2" : "Jingzhou_nothingToClaim");
  UIDataManager::setButtonEnable(*Btn_Challenge, station && challenges > 0);
}

void Page_Jingzhou::OnFirstPassBtnClick() {
  // Only a claimed award is stopped here. The other two states both send the request.
  if (GetFirstPassCode() == EGetState::已领取) MainManager::UI().ShowPopUp("LangIns_0225_144");
  else GameMsgHandler::RequestJingZhouFirstPass();
}

void Page_Jingzhou::OnChallengeBtnClick() {
  const auto* station = ActivityLevelData::GetWuShengSectionConfig();
  if (!station) return;
  // The details screen redraws the shared current station whenever belongings change, so it is
  // closed before the boss's station takes that place.
  MainManager::UI().CloseUI("Page_ActivityChapt");
  ActivityLevelData::Instance().CurrentStationId = station->Id;
  // Both callbacks work without `this`, and the id is copied, so they don't depend on this screen
  // or on later changes of the current station.
  levels::goToBattle(
      ETeamType::荆州急报高难, [id = station->Id] { GameMsgHandler::RequestJingZhouDispatchBattle(id); },
      [] { MainManager::Goto().OnGoTo("Function_JingZhou_special"); });
}
