// What the buttons tell of the features behind them: that something is new there, or at which level they open.
#include "app/DispatcherName.h"
#include "data/features.h"
#include "data/lord.h"
#include "data/red_dots.h"
#include "data/screen_state.h"
#include "data/unlocks.h"
#include "features/city/Page_CityUI.h"
#include "protocol/core/player_flags.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/GameHelper.h"

namespace {

// Decides for each button of the city screen whether it carries a dot and with what count. News
// comes from three sources: pushed messages in RefreshRedPoint, GameHelper's check in showNews,
// and the lord's flags in showAffairs. All of them end in show, which suppresses the dot while the
// feature is locked. The button over the task list sums up its entries from Dailynum,
// GrowTaskCanNum, junwuone and the flags, so showTasks must run after these have been updated.
class RedDots : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    // The order matters: RefreshRedPoint stores the counts for daily and growing tasks that
    // showTasks then reads.
    screen.listen(DispatcherName::Page_CityUI_RefreshRedPoint, [this](const CityUIMsg& told) {
      RefreshRedPoint(told);
      showTasks();
    });
  }

  void refresh() override;

private:
  struct Feature {
    const Button& button;
    ENameSyOpen system;
    const char* unlock = nullptr;  // nothing is new there while this function is locked
  };

  Button Btn_chat1{&screen, "Tran_Chat/Btn_chat1"};
  Button Btn_Friend{&screen, "Tran_RightBtn/Btn_Friend"};
  Button Btn_Generals{&screen, "Tran_RD_bt/Btn_Generals"}, Btn_Bag{&screen, "Tran_RD_bt/Btn_Bag"},
      Btn_Clan{&screen, "Tran_RD_bt/Btn_Clan"};
  Button Btn_Country{&screen, "Tran_RD_bt/Btn_Country"}, Btn_Rank{&screen, "Tran_RD_bt/Btn_Rank"};
  Button Btn_DailyTask{&screen, "Tran_RD_bt/Btn_TotalTask/Tran_Tasks/TasksBg/Btn_DailyTask"};
  Button Btn_GrowingTask{&screen, "Tran_RD_bt/Btn_TotalTask/Tran_Tasks/TasksBg/Btn_GrowingTask"};
  Button Btn_MilitaryAffairs{&screen, "Tran_RD_bt/Btn_TotalTask/Tran_Tasks/TasksBg/Btn_MilitaryAffairs"};
  Button Btn_15{&screen, "Tran_HideUI/Tran_TopRightBtn_Second/Tran_TopRightBtnList_Second/Btn_15"};  // signing in
  Image Img_InviteClan{&screen, "Tran_Warnotice/Img_InviteClan"};

  // Holds references to the buttons, so it is declared after them and is searched by address. A
  // row without a function name is judged by GameHelper::CheckIsSystemOpen instead. Buttons
  // without a row here, such as Btn_chat1, Btn_15 and screen.Btn_Mail, are not treated as locked
  // by show.
  const std::vector<Feature> features{
      {Btn_Friend, ENameSyOpen::好友, "Function_friend_main"},
      {screen.Btn_YiJian, ENameSyOpen::一键收取},
      {Btn_Generals, ENameSyOpen::武将背包, "Function_warrior_main"},
      {Btn_Bag, ENameSyOpen::背包, "Function_bag_item"},
      {Btn_Clan, ENameSyOpen::势力, "Function_guild_main"},
      {Btn_Country, ENameSyOpen::国家},
      {Btn_Rank, ENameSyOpen::排行},
      {screen.Btn_TotalTask, ENameSyOpen::任务},
      {Btn_DailyTask, ENameSyOpen::日常任务, "Function_dailymission"},
      {Btn_GrowingTask, ENameSyOpen::成长任务, "Function_task_main"},
      {Btn_MilitaryAffairs, ENameSyOpen::军务任务, "Function_jw_main"},
  };

  // Last counts received by message. They are kept because showTasks needs both, while a message
  // brings only one of them.
  int Dailynum = 0, GrowTaskCanNum = 0;
  bool junwuone = false;  // military affairs are under way, and the player hasn't seen that since the login

  void RefreshRedPoint(const CityUIMsg& told);
  void showAffairs();
  void showTasks();
  void DoSystemLockLevelCheck();
  void show(const Button& button, bool something, int count = 0, glm::vec2 at = {27, 27});
  void showNews(const Button& button, ENameSyOpen system, glm::vec2 at = {27, 27}) {
    const auto news = GameHelper::CheckIsShowRedDot(system);
    show(button, news.show, news.count, at);
  }
};

const CityPanel::Joins<RedDots> joins{CityPanel::Place::RedDots};

void RedDots::refresh() {
  showNews(screen.Btn_Mail, ENameSyOpen::邮件, {21, 16});
  // Replays the stored messages first. The showNews calls below for friends, bag and generals come
  // later, so their result is the one that stays for these three buttons.
  for (const auto& [button, told] : UIDataManager::redDots()) RefreshRedPoint(told);
  showNews(Btn_Friend, ENameSyOpen::好友);
  showNews(Btn_chat1, ENameSyOpen::聊天, {22, 15});
  showNews(Btn_Bag, ENameSyOpen::背包);
  showNews(Btn_Generals, ENameSyOpen::武将背包);
  showNews(Btn_15, ENameSyOpen::签到);
  showAffairs();
  showTasks();
  Img_InviteClan.setActive(lordMisc()[EFlagBool::是否显示势力邀请按钮]);
}

void RedDots::RefreshRedPoint(const CityUIMsg& told) {
  // A count of zero or less takes the dot away, so a message also serves to clear old news.
  const auto tell = [&](const Button& button) { show(button, told.num > 0, told.num); };
  switch (told.type) {
    case EnumRedDotBtn::角色: return tell(Btn_Friend);
    case EnumRedDotBtn::武将: return tell(Btn_Generals);
    case EnumRedDotBtn::背包: return tell(Btn_Bag);
    case EnumRedDotBtn::任务: GrowTaskCanNum = told.num; return tell(Btn_GrowingTask);
    case EnumRedDotBtn::日常任务: Dailynum = told.num; return tell(Btn_DailyTask);
    default: return;
  }
}

// Right after a login those under way count, later only those that are done.
void RedDots::showAffairs() {
  // Reads the flag and clears it in one step, so only one call gets true. With 2 affairs under way
  // and none done, that call shows a dot with count 0, and the next refresh removes it.
  const bool first = std::exchange(UIDataManager::choices().FirstShowMilitaryAffairsRedDot, false);
  junwuone = first && UIDataManager::IsUnlock("Function_jw_main", false) && lordMisc()[EFlagInt::军务数目进行中] > 0;
  const int done = lordMisc()[EFlagInt::军务数目已完成可领];
  show(Btn_MilitaryAffairs, first ? junwuone : done > 0, first ? 0 : done);
}

void RedDots::showTasks() {
  const auto open = [](const char* function) { return UIDataManager::IsUnlock(function, false); };
  const bool affairsDone = lordMisc()[EFlagInt::军务数目已完成可领] > 0;
  // Each entry of the list can light this button by itself. The unlock check for junwuone was
  // already made in showAffairs, so it isn't repeated here.
  show(screen.Btn_TotalTask, (Dailynum > 0 && open("Function_dailymission")) || junwuone ||
                                 (affairsDone && open("Function_jw_main")) || GrowTaskCanNum > 0);
  DoSystemLockLevelCheck();
}

void RedDots::show(const Button& button, bool something, int count, glm::vec2 at) {
  // Compares addresses, so callers must pass the member itself; a copy of a button would not be
  // found and would count as unlocked.
  const auto feature = std::ranges::find(features, &button, [](const Feature& each) { return &each.button; });
  const bool locked = feature != features.end() && (feature->unlock ? !UIDataManager::IsUnlock(feature->unlock, false)
                                                                    : !GameHelper::CheckIsSystemOpen(feature->system));
  Com_LittleRedDot::Show(screen, button.node(), something && !locked, count, at);
}

void RedDots::DoSystemLockLevelCheck() {
  // Runs at the end of each showTasks, so lock hints follow both a refresh and a pushed message.
  // The option ignoreShowCheck is true for screen.Btn_YiJian alone.
  for (const auto& feature : features)
    GameHelper::DoCreateLockLevelTipsCheck(screen, feature.button.node(), feature.system,
                                           {.ignoreShowCheck = &feature.button == &screen.Btn_YiJian});
}

}  // namespace
