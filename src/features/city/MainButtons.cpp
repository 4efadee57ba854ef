// The buttons along the edges that open the rest of the game.
#include <deque>

#include "app/AppMain.h"
#include "app/UTLog.h"
#include "data/UserDataManagerClient.h"
#include "data/features.h"
#include "data/red_dots.h"
#include "data/screen_state.h"
#include "data/unlocks.h"
#include "engine/device.h"
#include "features/city/Page_CityUI.h"
#include "sdk/IMManager.h"
#include "stores/ClanDataManager.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

using enum EUIOderType;

void open(const char* screen, EUIOderType layer = StackUI) { MainManager::UI().OpenUI(screen, layer); }

// --- what they do -------------------------------------------------------------------------------------------------------

void nothing() {}

void OpenGenerals() {
  UIDataManager::ui_name_tab1 = "main";
  open("Page_General");
}

void OpenChat() {
  UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::聊天, 0, false);
  const bool unread = !MainManager::Im().HasUnreaPrivateMsg().empty();
  MainManager::OpenUI().OpenChat(PopChatData{.eRoom = unread ? EChatRoomType::PRIAVATE : EChatRoomType::WORLD});
}

void OpenRedEnvelopes() {
  if (!UserDataManagerClient::IsInClan()) return MainManager::UI().setHurryPrompt("LangIns20190521_59");
  if (UIDataManager::IsUnlock("Function_guild_main", true)) open("Page_RedEnvelope", SupUI);
}

void ShowClanInvite() {
  ClanDataManager::Instance().GotoInvite = true;
  MainManager::OpenUI().OpenClan();
}

void ClickTollamForum() {
  if (const auto forum = device().call("Forum")) device().openUrl(*forum);
}

// --- which there are ----------------------------------------------------------------------------------------------------

struct MainButton {
  std::string_view control;
  void (*click)();
  const char* unlock = nullptr;  // a function that must be open
};

constexpr MainButton buttons[]{
    {"Tran_RU/Img_Resource/Btn_Resource", [] { MainManager::OpenUI().OpenCollection(); }, "BigMap_collection"},
    {"Tran_RU/Img_World/Btn_world", [] { open("Page_WorldMap"); }},
    {"Tran_RD_bt/Btn_Bag", [] { open("Page_bag"); }},
    {"Tran_RD_bt/Btn_Generals", OpenGenerals, "Function_warrior_main"},
    {"Tran_RD_bt/Btn_Clan", [] { MainManager::OpenUI().OpenClan(); }},
    {"Tran_RD_bt/Btn_Country", [] { MainManager::Goto().OnGoTo("Function_GuoJiaXiTong"); }},
    {"Tran_RD_bt/Btn_Rank", [] { MainManager::Goto().OnGoTo("Function_Rank_Clan_ClanScores"); }},
    {"Tran_RD_bt/Btn_10", nothing},
    {"Tran_RD_bt/Btn_TotalTask/Tran_Tasks/TasksBg/Btn_GrowingTask", [] { MainManager::Goto().OnGoTo("Function_task_main"); }},
    {"Tran_RD_bt/Btn_TotalTask/Tran_Tasks/TasksBg/Btn_DailyTask", [] { open("Page_dailytask"); }, "Function_dailymission"},
    {"Tran_RD_bt/Btn_TotalTask/Tran_Tasks/TasksBg/Btn_MilitaryAffairs", [] { open("Page_MilitaryTask"); }, "Function_jw_main"},
    {"Tran_Mail/Btn_Mail", [] { open("Page_Mail"); }},
    {"Tran_Chat/Btn_chat", OpenChat},
    {"Tran_RightBtn/Btn_Friend", [] { open("Page_Friend"); }, "Function_friend_main"},
    {"Tran_LD/Img_CityMap/Btn_CityMap", nothing},
    {"Tran_Warnotice/Img_InviteClan", ShowClanInvite},
    {"Tran_TollamForum/Btn_GoTollamForum", ClickTollamForum},
    {"LU_Head/head_bg/Btn_17", nothing},
    {"Btn_GMA", [] { open("Page_GMAssistant"); }},

    // offers and events
    {"Tran_HideUI/Tran_Activities/ActivityMask2/Tran_RightUpButton/Btn_12", OpenRedEnvelopes},
    {"Tran_HideUI/Tran_Activities/ActivityMask2/Tran_RightUpButton/Btn_14", [] { open("Page_Recharge", SupUI); }},
    {"Tran_HideUI/Tran_SpecialActivity/Btn_SpecialActivity", [] { MainManager::OpenUI().OpenSpecialActivityWindow(); }},
    {"Tran_HideUI/Tran_TopRightBtn_Second/Tran_TopRightBtnList_Second/Btn_MagistrateActiveness", nothing},
    {"Tran_HideUI/Tran_TopRightBtn_Second/Tran_TopRightBtnList_Second/Btn_1", [] { UTLog::Log("神将兑换按钮点击"); }},
    {"Tran_HideUI/Tran_TopRightBtn_Second/Tran_TopRightBtnList_Second/Btn_15", [] { open("Page_SignIn", SupUI); },
     "Function_event_SignIn"},
    {"Tran_HideUI/Tran_TopRightBtn_Second/Tran_TopRightBtnList_Second/Btn_16", nothing},
    {"Tran_HideUI/Tran_TopRightBtn_Second/Tran_TopRightBtnList_Second/Btn_event", [] { open("Page_Activity"); }},
    {"Tran_HideUI/Tran_TopRightBtn_Second/Tran_TopRightBtnList_Second/Btn_FirstTop",
     [] { MainManager::Goto().OnGoTo("Function_THFL_First"); }},
    {"Tran_HideUI/Tran_TopRightBtn_Second/Tran_TopRightBtnList_Second/Btn_Scramble", [] { open("Page_Scramble"); }},
};

class MainButtons : public CityPanel {
public:
  explicit MainButtons(Page_CityUI& screen) : CityPanel(screen) {
    for (const auto& button : buttons) controls_.emplace_back(&screen, button.control);
  }

  void load() override {
    for (auto control = controls_.begin(); const auto& button : buttons)
      onTap(
          [&button] {
            if (!button.unlock || UIDataManager::IsUnlock(button.unlock, true)) button.click();
          },
          *control++);
    onTap([this] { unfoldTasks(); }, screen.Btn_TotalTask);
    const bool forTesters = AppMain::mode == AppMode::Test || AppMain::mode == AppMode::Developing;
    Btn_GMA.setActive(forTesters);
    Btn_Gamefeatures.setActive(false);
    Tran_Tasks.setActive(false);
  }

  void collapse() override { Tran_Tasks.setActive(false); }

private:
  std::deque<Tran> controls_;
  Tran Tran_Tasks{&screen, "Tran_RD_bt/Btn_TotalTask/Tran_Tasks"};
  Button Btn_GMA{&screen, "Btn_GMA"};
  Button Btn_Gamefeatures{&screen, "Tran_RightBtn/Btn_Gamefeatures"};

  void unfoldTasks() {
    if (!GameHelper::CheckIsSystemOpen(ENameSyOpen::任务, true)) return;
    const bool unfolded = Tran_Tasks->activeSelf();
    screen.ResetPlane();
    Tran_Tasks.setActive(!unfolded);
  }
};

const CityPanel::Joins<MainButtons> joins{CityPanel::Place::MainButtons};

}  // namespace
