// Buttons at the edges of the city screen, which open other screens. Some of them show a red dot, or a lock while the player's
// level is too low.
#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/features.h"
#include "data/lord.h"
#include "data/red_dots.h"
#include "data/screen_state.h"
#include "data/unlocks.h"
#include "engine/device.h"
#include "engine/ui/exit.h"
#include "features/city/Page_CityUI.h"
#include "protocol/core/player_flags.h"
#include "sdk/IMManager.h"
#include "stores/ClanDataManager.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/GameGotoManager.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

void open(const char* screen) { MainManager::UI().open(screen); }

// --- actions of the buttons ---------------------------------------------------------------------------------------------

void OpenChat() {
  MainManager::Im().updateUnreadDot();  // the server may have switched on the red dot although no message is unread
  // A single unread private message is enough to open the private room. With none, the chat opens
  // in the world room.
  const bool unread = !MainManager::Im().HasUnreaPrivateMsg().empty();
  MainManager::OpenUI().OpenChat(PopChatData{.eRoom = unread ? EChatRoomType::PRIAVATE : EChatRoomType::WORLD});
}

void OpenRedEnvelopes() {
  // The clan check comes first, so a player without a clan gets this prompt and the unlock check
  // is never reached.
  if (!UserDataManagerClient::IsInClan()) return prompt("LangIns20190521_59");
  if (UIDataManager::IsUnlock("Function_guild_main", true)) open("Page_RedEnvelope");
}

void OpenResourcePoint() {
  if (UIDataManager::IsUnlock("BigMap_collection", true)) MainManager::OpenUI().OpenCollection();
}

void ShowClanInvite() {
  // Set before the clan window opens, so that the flag is already in place while the window loads.
  ClanDataManager::Instance().GotoInvite = true;
  MainManager::OpenUI().OpenClan();
}

void ClickTollamForum() {
  // The address is asked for again at each tap. If the answer is empty, the tap does nothing.
  if (const auto forum = device().call("Forum"); !forum.empty()) device().openUrl(forum);
}

// --- list of the buttons ------------------------------------------------------------------------------------------------

class MainButtons : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override;
  void refresh() override;
  // Reached through Page_CityUI::ResetPlane(), which toggleTasks() also calls.
  void collapse() override { screen.Tran_Tasks.setActive(false); }

private:
  // One row of the table below. An entry without `click` gets no tap handler, and an entry without
  // `feature` is skipped by showNews(). `control` is a reference into the screen, so an entry must
  // not outlive the screen.
  struct MainButton {
    const ControlBase& control;
    std::function<void()> click = {};
    std::optional<ENameSyOpen> feature = {};  // feature that the button needs. The red dot shows news of this feature
    // Set this only together with `feature`, because showLocks() reads the feature without testing
    // it.
    bool locks = false;                       // shows a lock until the player's level unlocks the feature
    // Position passed to Com_LittleRedDot::Show(). Btn_Mail overrides it with {21, 16}; entries
    // that leave it out keep {27, 27}.
    glm::vec2 dot = {27, 27};
  };
  // The tap handlers made in load() keep references to these entries. The vector is const, so its
  // elements stay where they are as long as the panel lives; a list that could grow would leave
  // the handlers with dangling references.
  const std::vector<MainButton> buttons_{
      {screen.Btn_Bag, [] { open("Page_bag"); }, ENameSyOpen::背包, true},
      {screen.Btn_Generals, [] { MainManager::Goto().OnGoTo("Function_warrior_main"); }, ENameSyOpen::武将背包, true},
      {screen.Btn_Clan, [] { MainManager::OpenUI().OpenClan(); }, ENameSyOpen::势力, true},
      {screen.Btn_Country, [] { MainManager::Goto().OnGoTo("Function_GuoJiaXiTong"); }, ENameSyOpen::国家, true},
      {screen.Btn_Rank, [] { MainManager::Goto().OnGoTo("Function_Rank_Clan_ClanScores"); }, ENameSyOpen::排行, true},
      {screen.Btn_TotalTask, [this] { toggleTasks(); }, ENameSyOpen::任务, true},
      {screen.Btn_GrowingTask, [] { MainManager::Goto().OnGoTo("Function_task_main"); }, ENameSyOpen::成长任务, true},
      {screen.Btn_DailyTask, [] { MainManager::Goto().OnGoTo("Function_dailymission"); }, ENameSyOpen::日常任务, true},
      {screen.Btn_MilitaryAffairs, [] { MainManager::Goto().OnGoTo("Function_jw_main"); }, ENameSyOpen::军务任务, true},
      {screen.Btn_Friend, [] { MainManager::Goto().OnGoTo("Function_friend_main"); }, ENameSyOpen::好友, true},
      {screen.Btn_Mail, [] { open("Page_Mail"); }, ENameSyOpen::邮件, false, {21, 16}},
      {screen.Btn_chat, OpenChat},
      {.control = screen.Btn_chat1, .feature = ENameSyOpen::聊天, .dot = {22, 15}},  // shows the red dot for Btn_chat
      {screen.Btn_Resource, OpenResourcePoint},
      {screen.Btn_world, [] { open("Page_WorldMap"); }},
      {screen.Img_InviteClan, ShowClanInvite},
      {screen.Btn_GoTollamForum, ClickTollamForum},
      {screen.Btn_GMA, [] { open("Page_GMAssistant"); }},

      // offers and events
      {screen.Btn_12, OpenRedEnvelopes},
      {screen.Btn_14, [] { open("Page_Recharge"); }},
      {screen.Btn_15, [] { MainManager::Goto().OnGoTo("Function_event_SignIn"); }, ENameSyOpen::签到},
      {screen.Btn_SpecialActivity, [] { MainManager::OpenUI().OpenSpecialActivityWindow(); }},
      {screen.Btn_event, [] { open("Page_Activity"); }},
      {screen.Btn_FirstTop, [] { MainManager::Goto().OnGoTo("Function_THFL_First"); }},
      {screen.Btn_Scramble, [] { open("Page_Scramble"); }},
  };

  void toggleTasks();
  void showNews();
  void showLocks();
};

// Runs during static initialization. Page_CityUI gets its panels from CityPanel::all(), so it
// doesn't have to name this class.
const CityPanel::Registration<MainButtons> registration{CityPanel::Place::MainButtons};

void MainButtons::load() {
  for (const auto& button : buttons_)
    if (button.click)
      onTap(
          [&button] {
            // The feature is tested at the time of the tap, not at load, so a button starts to
            // work as soon as its feature opens. Btn_world has no feature and runs its action at
            // once; Btn_Bag runs it only if 背包 is open.
            if (!button.feature || GameHelper::CheckIsSystemOpen(*button.feature, true)) button.click();
          },
          button.control);
  // This event redraws the red dots alone. Locks are redrawn by refresh().
  screen.listen(DispatcherName::Page_CityUI_RefreshRedPoint, [this] { showNews(); });
  screen.Btn_GMA.setActive(AppMain::mode == AppMode::Test || AppMain::mode == AppMode::Developing);
  screen.Btn_Gamefeatures.setActive(false);
  // The list starts folded, so the first tap on Btn_TotalTask unfolds it.
  screen.Tran_Tasks.setActive(false);
  ui::Exit::of(screen.Tran_Tasks.node(), [this] { toggleTasks(); });
}

void MainButtons::refresh() {
  auto& choices = UIDataManager::choices();
  // Hands over a flag that counts once: if it was true, this refresh marks the affairs and the
  // next one sets the mark back to false. This comes before showNews(), so the new value is in
  // place when the red dots are worked out.
  choices.marksAffairsInProgress = std::exchange(choices.FirstShowMilitaryAffairsRedDot, false);
  showNews();
  showLocks();
  screen.Img_InviteClan.setActive(lordMisc()[EFlagBool::是否显示势力邀请按钮]);
}

void MainButtons::showNews() {
  // The binding names every member of MainButton in order, so a member added to the struct must be
  // added here too.
  for (const auto& [control, click, feature, locks, dot] : buttons_) {
    if (!feature) continue;
    // A closed feature isn't asked for news. It gets a default RedDot, and Show() is still called
    // with it, so the button isn't left out of the redraw.
    const auto news = GameHelper::CheckIsSystemOpen(*feature) ? GameHelper::CheckIsShowRedDot(*feature) : GameHelper::RedDot{};
    Com_LittleRedDot::Show(screen, control.node(), news.show, news.count, dot);
  }
}

void MainButtons::showLocks() {
  for (const auto& button : buttons_)
    if (button.locks) GameHelper::DoCreateLockLevelTipsCheck(screen, button.control.node(), *button.feature);
}

void MainButtons::toggleTasks() {
  // Must be read before ResetPlane(), which calls collapse() on the panels and so hides the list.
  // Read afterwards, the state would be false each time, and a tap on an unfolded list would
  // unfold it again instead of folding it.
  const bool unfolded = screen.Tran_Tasks->activeSelf();
  screen.ResetPlane();
  screen.Tran_Tasks.setActive(!unfolded);
}

}  // namespace
