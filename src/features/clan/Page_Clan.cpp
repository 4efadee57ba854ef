/*
 * Builds the clan screen from the registered panels and decides which one is visible. A tap or a
 * link runs a destination's action, which often just sends a request; the panel that receives the
 * answer then calls OpenUi(), which hides its siblings and calls opened(). When the details of the
 * player's clan arrive, ClanDetails() opens the main panel and then follows a waiting link or
 * reopens the panel used last. The details type in clan::data() says what the requested details
 * are for, and both ClanDetails() and goBack() depend on it.
 */
#include "features/clan/Page_Clan.h"

#include "data/lord.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "handlers/GuildServices.h"
#include "net/current_request.h"
#include "net/send.h"
#include "sdk/chat_records.h"
#include "ui/OpenUIManager.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Clan> screen;

namespace {

using namespace GameMsgHandler;

void open(const char* screen) { MainManager::UI().open(screen); }

// Button on the main panel, and its action. If `tab` isn't empty, a navigation link to `tab` runs the same action.
struct Destination {
  std::string_view button, tab;
  void (*go)(Page_Clan& screen);
};

// The screen keeps views of the button names in tapped_ and in the chosen tab. They stay valid
// because the names are string literals.
const Destination destinations[]{
    {"Btn_Main_Donate", "donate", [](Page_Clan&) { SendRequestDonateInfo(); }},
    {"Btn_Main_Government", {}, [](Page_Clan&) { open("Page_ClanAffairs"); }},
    {"Btn_Main_Military", "battle", [](Page_Clan&) { open("Page_ClanMilitary"); }},
    {"Btn_Main_Salary", {}, [](Page_Clan&) { open("Page_ClanSalary"); }},
    {"Btn_Main_CityBox", {}, [](Page_Clan&) { open("Page_ClanCityBox"); }},
    {"Btn_Main_chat", {}, [](Page_Clan&) { MainManager::OpenUI().OpenChat(PopChatData{.eRoom = EChatRoomType::GUILDE}); }},
    {"Btn_Clan_Main_Situation", "juqing", [](Page_Clan&) { SendRequestSituation(); }},
    {"Btn_Clan_Main_Diplomacy", {}, [](Page_Clan&) { SendRequestAllianceList(); }},
    {"Btn_Clan_Main_Memeber", {}, [](Page_Clan& screen) { screen.ClickClanMembersUI(); }},
    {"Btn_Clan_Main_City", "seizecity", [](Page_Clan&) { SendRequestCityList(); }},
    {"Btn_Clan_Main_Tech", "tech", [](Page_Clan&) { SendRequestCollegeInfo(); }},
    {"Btn_Clan_Main_Shop", "shop", [](Page_Clan&) { SendRequestClanShopInfo(); }},
    {"Btn_Clan_Main_Goddess", "girl", [](Page_Clan&) { send(C2G_Goddess_GetInfo{}); }},
};

// Shows the child with this name and hides the others; a name that no child has hides them all.
// Panels nested inside the shown child get their opened() call too, after the visibility has
// changed. During a background refresh it does nothing and returns false.
bool showOnly(Node& parent, std::string_view name) {
  if (isBackgroundRefresh()) return false;
  for (const auto& child : parent.children()) child->setActive(child->name == name);
  if (Node* shown = parent.child(name))
    shown->visit([](Node& node) {
      if (auto* panel = node.get<ClanPanel>()) panel->opened();
    });
  return true;
}

}  // namespace

// The list is a local static, so it exists as soon as the first Registration needs it.
// Registrations are global objects in several source files, and C++ doesn't fix the order in which
// those are initialised.
std::vector<ClanPanel::Kind>& ClanPanel::all() {
  static std::vector<Kind> kinds;
  return kinds;
}

void Page_Clan::OnLoadedUIObj() {
  // Read before anything can call OpenUi(), which overwrites the stored tab.
  panelToReopen_ = chosenTab<std::string_view>(*this);
  ShowTitle(*Tran_title, "teacher_sys_Guild", [this] { goBack(); });
  for (const auto& [place, add] : ClanPanel::all()) {
    Node* node = Tran_Clan->findDeep(place);
    if (!node) continue;
    ClanPanel& panel = add(*node);
    // Must be set before the panel calls screen(), so it comes ahead of attach().
    panel.screen_ = *this;
    mCommonUIList.push_back(panel);
    panel.attach(*node);
  }
  for (const auto& destination : destinations)
    if (Node* button = Tran_Clan_Main->findDeep(destination.button))
      setOnClick(
          [this, &destination] {
            clan::data().mIsGotoFunction = false;  // the player opened the panel himself, so "back" returns to the main panel
            tapped_ = destination.button;
            // The player's choice replaces a panel that was to open with the clan's data, which the server may have refused.
            panelToReopen_ = {};
            // Discards a waiting link; otherwise followLink() would open its panel over the one
            // that the player has just chosen.
            UIDataManager::takeLink("guild");
            destination.go(*this);
          },
          *button);
  listen(&Page_Clan::ClanDetails);
  listen<LordChanged>(&Page_Clan::followClan);

  // Starts with everything hidden. InitClatBaseInfo() then shows the main panel at once if the
  // clan's data is already known; otherwise it opens when the answer to the request below arrives.
  showOnly(*Tran_UiPar, {});
  OpenSecondUi();
  InitClatBaseInfo();
  Tran_Clan.setActive(clan::data().ShowClan);
  place_ = {clan::ownId(), lord().GuildOffice};
  if (!clan::ownId()) return;
  // Set before the request, because ClanDetails() ignores the answer for any other type.
  clan::data().SetClanDetails(ClanDetailsType::ThisClanOpen);
  SendRequestClanDetails(clan::ownId(), {}, false);
}

void Page_Clan::followClan() {
  const std::pair place{clan::ownId(), lord().GuildOffice};
  if (place_ == place) return;
  // True if the clan id differs, so also when the player leaves. From {7, 1} to {0, 0} the list of
  // clans is requested, from {0, 0} to {7, 1} the new clan's details, and from {7, 1} to {7, 2}
  // only the open panel is updated.
  const bool joined = std::exchange(place_, place).first != place.first;
  if (joined || !clan::ownId()) setCurrentRequestScreen(mPfbName);  // another panel will open
  // Must be tested before `joined`, which is also true for a player who has just left his clan.
  if (!clan::ownId()) return send(C2G_Guild_List{});
  if (joined) return clan::data().requestOwnClan(ClanDetailsType::ThisClanOpen);
  // The player's office has changed. The answers update the open panel, but don't return to it if he has left it meanwhile.
  if (Tran_Clan_Main->activeSelf()) sendInBackground(C2G_Guild_ListDetails{.Uid = clan::ownId()});
  if (Tran_Clan_Memeber->activeSelf()) OpenSecondUi(), sendInBackground(C2G_Guild_ListMbs{});
}

// Requests the list of clans if the player isn't in a clan. Otherwise, OnLoadedUIObj() has already requested his clan's data.
void Page_Clan::onRefresh(const Payload&) {
  if (!clan::ownId()) send(C2G_Guild_List{});
  clan::data().ShowClan = true;
  Tran_Clan.setActive(true);
}

bool Page_Clan::OpenUi(const Node& panel, std::string_view title) {
  if (!showOnly(*Tran_UiPar, panel.name)) return false;
  // Stores the button and not the panel, because followLink() looks up the destination by button.
  // The main panel stores an empty name, so nothing is reopened over it.
  chosenTab<std::string_view>(*this) = &panel == &*Tran_Clan_Main ? "" : tapped_;
  ShowTitle(*Tran_title, title);
  Tran_Clan.setActive(true);
  return true;
}

void Page_Clan::OpenSecondUi(std::string_view overlay) { showOnly(*Tran_secondUi, overlay); }

void Page_Clan::InitClatBaseInfo() {
  if (clan::data().GetClanDetails() != ClanDetailsType::ThisClanOpen || !clan::data().knowsOwnClan()) return;
  OpenUi(*Tran_Clan_Main, "LangGuild_02");
  OpenSecondUi();
}

void Page_Clan::ClickClanMembersUI() {
  // The list of members also serves to choose a governor. The flag is cleared before the request
  // so that the list opens for its normal use.
  replaceClanCityManagementMembersList = false;
  SendRequestClanMemeber();
}

void Page_Clan::view(const CLS_GuildInfoBase& other) {
  viewed = other;
  // With this type, ClanDetails() doesn't open the player's own main panel when the other clan's
  // details arrive.
  clan::data().SetClanDetails(ClanDetailsType::ClanView);
  SendRequestClanDetails(other.Uid, {}, true);
}

void Page_Clan::ClanDetails(const G2C_Guild_ListDetails&) {
  auto& state = clan::data();
  Tran_Clan.setActive(true);
  if (isBackgroundRefresh() || !isActive || state.GetClanDetails() != ClanDetailsType::ThisClanOpen) return;
  // The exchange clears the flag, so the chest screen opens once per request for it.
  if (std::exchange(state.GotoClanbox, false)) open("Page_ClanCityBox");
  else if (Tran_Clan_Main->activeSelf()) OpenUi(*Tran_Clan_Main, "LangGuild_02");  // windows over the main panel stay open
  else InitClatBaseInfo();
  // Comes last, so that a linked or remembered panel replaces the main panel and not the other way
  // round.
  followLink();
}

void Page_Clan::followLink() {
  // Both are consumed here even if only one is used, so neither can act again on a later answer.
  // The link has priority.
  const auto link = UIDataManager::takeLink("guild");
  const auto reopened = std::exchange(panelToReopen_, "");
  if (link.tab.empty() && reopened.empty()) return;
  // From here on, at least one of the two isn't empty. An empty tab mustn't be searched for,
  // because it would match the first destination that has none.
  linkedView = link.part;
  const auto wanted = link.tab.empty() ? std::ranges::find(destinations, reopened, &Destination::button)
                                       : std::ranges::find(destinations, link.tab, &Destination::tab);
  // Makes "back" close the screen after a link that led to a panel, instead of returning to the
  // main panel. Reopening a remembered panel leaves the flag alone.
  if (!link.tab.empty()) clan::data().mIsGotoFunction = wanted != std::end(destinations);
  if (wanted == std::end(destinations)) return;
  tapped_ = wanted->button;
  wanted->go(*this);
}

void Page_Clan::goBack() {
  auto& state = clan::data();
  const bool atHome = Tran_Clan_JoinIn->activeSelf() || Tran_Clan_Main->activeSelf();
  // The exchange is evaluated last, so the flag is cleared only if the player is in a clan and on
  // one of its inner panels.
  if (atHome || !clan::ownId() || std::exchange(state.mIsGotoFunction, false)) return MainManager::UI().CloseUI(*this);
  // With the type ClanMember, "back" leads to the list of members. Otherwise the clan's details
  // are requested again, and ClanDetails() opens the main panel when they arrive.
  if (state.GetClanDetails() == ClanDetailsType::ClanMember) ClickClanMembersUI();
  else state.requestOwnClan(ClanDetailsType::ThisClanOpen);
}
