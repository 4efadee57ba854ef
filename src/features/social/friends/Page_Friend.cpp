/*
 * Runs the friends screen: it requests the lists and redraws the rows when a list, the chosen tab
 * or the platform's answer changes. A tab is opened through its toggle: refresh() switches the
 * toggle on, and the toggle's handler calls choose(), which stores the tab and calls
 * CreateScroll(). The lists are read through list(), whose result can be without a value. That is
 * not the same as an empty list, and the code treats the two differently.
 */
#include "features/social/friends/Page_Friend.h"

#include <algorithm>
#include <tuple>

#include "app/AppMain.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/lord.h"
#include "handlers/Friend.h"
#include "net/send.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/player_flags.h"
#include "sdk/KestoSDK.h"
#include "ui/Com_GeneralPlayerInfo.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Friend> screen;

void Page_Friend::OnLoadedUIObj() {
  ShowTitle(*Tran_Hud, "LangFriend_01", {}, {}, closer());
  // These handlers must exist before refresh() below switches a toggle on, because choose() runs
  // only from them. The null entry belongs to Add, which has no tab.
  for (std::size_t tag = 0; tag < tabs.size(); ++tag) {
    if (!tabs[tag]) continue;
    (*tabs[tag])->changed.add(scope(), [this, tag](bool on) {
      if (on) choose(FriendCheckTag(tag));
    });
  }
  Btn_PassportFriend.setActive(false);
  Btn_InviteFriend.setActive(false);
  setOnClick([this] { findPlayer(); }, Btn_Add);
  setOnClick([this] { ClickAll(); }, Btn_All);
  setOnClick([this] { ClickApplyAll(); }, Btn_ApplyAll);
  Txt_Empty.setActive(false);
  const bool linked = UIDataManager::takeLink().tab == "recommend";
  // A link to the recommended players takes precedence over the tab that choose() has stored.
  refresh(int(linked ? FriendCheckTag::Recom : chosenTab<FriendCheckTag>(*this)));

  listen<FriendsChanged>([this] { CreateScroll(); });
  listen<G2C_Friend_Apply, G2C_Friend_Add>([this] { askPlatform(); });
  listen([](const G2C_Friend_Give& answer) {
    prompt(answer.total > 0 ? Util::StringFormat("LangIns190527_060", answer.total) : "Friend_GivenToAll");
  });
  listen([](const G2C_Friend_Receive& answer) {
    if (answer.total > 0) prompt(Util::StringFormat("LangIns190527_038", answer.total));
  });
  listen<LordChanged>([this] { followDots(); });
  Com_GeneralPlayerInfo::showOn(*this, *Img_info);

  // The requests come after the listeners, so that the answers find a receiver.
  send(C2G_Friend_Open{});
  askPlatform();
  GameMsgHandler::AskForFriendLists();
}

void Page_Friend::refresh(const int& tag) {
  // Tags outside 0 to 5 are ignored, and so is 3 (Add), which has a null entry in `tabs`. The
  // current tab then stays open.
  if (tag >= 0 && tag < int(tabs.size()) && tabs[std::size_t(tag)]) (*tabs[std::size_t(tag)])->setOn(true);
}

void Page_Friend::askPlatform() {
  if (AppMain::Instance().SDKType == ESDKType::None) return;
  KestoSDK::Instance().GetPassportGameFriends(
      [screen = Ref(*this)](const std::vector<KestoSDK::PassportFriendData>& friends) {
        std::vector<CLS_FriendInfo> players;
        // Friends whose id is not a number are left out. The last time is unknown here, and
        // DateTime(0) tells the row to show no number of days or hours.
        for (const auto& each : friends)
          if (const auto id = parseLong(each.PlayerID))
            players.push_back({.Uid = *id, .Name = each.NickName, .bOnline = each.IsOnline, .LastTime = DateTime(0)});
        // The answer can arrive after the screen was closed. The callback therefore holds a Ref
        // and not `this`, and drops the result if the screen is gone.
        if (!screen) return;
        screen->platformFriends = std::move(players);
        screen->CreateScroll();
      },
      [](KestoErrorType type, int, const std::string&) { logs::info("[KESTOSDK] : GetPassportGameFriends {}", nameOf(type)); });
}

const FriendLists::Players& Page_Friend::list(FriendCheckTag tag) const {
  // Static because the function returns a reference. It has no value, so a tag without a list
  // gives no rows and also no text about an empty list.
  static const Players none;
  const auto& lists = FriendLists::Instance();
  switch (tag) {
    case FriendCheckTag::Friend: return lists.friends;
    case FriendCheckTag::Recom: return lists.recommended;
    case FriendCheckTag::Apply: return lists.asking;
    case FriendCheckTag::PassportFriend: return platformFriends;
    default: return none;
  }
}

void Page_Friend::choose(FriendCheckTag tag) {
  // ChooseTag serves this screen, while chosenTab() is what OnLoadedUIObj() reads to select the
  // tab to open.
  ChooseTag = chosenTab<FriendCheckTag>(*this) = tag;
  Btn_All.setActive(tag == FriendCheckTag::Friend);
  Btn_ApplyAll.setActive(tag == FriendCheckTag::Apply);
  const bool invites = tag == FriendCheckTag::InviteFriend;
  Tran_Friend_Area.setActive(!invites);
  Tran_Friend_InviteFriend.setActive(invites);
  ShowRedDot();
  CreateScroll();
  if (invites) CreatePassportInvitePage();
}

void Page_Friend::CreateScroll() {
  if (const auto& friends = list(FriendCheckTag::Friend))
    Txt_Num.show(fmt::format("{}/{}", friends->size(), UIDataManager::GetGlobalConfigData(EGlobalId::好友上限)));
  // Must use the same test as ClickAll(), so that the caption matches what the button does.
  Txt_All.say(giftWaits() ? "LangFriend_18" : "LangFriend_07");

  const auto& received = list(ChooseTag);
  auto shown = received.value_or(std::vector<CLS_FriendInfo>());
  // The order by id breaks ties in the stable sort that follows. Platform friends skip this step
  // and keep the platform's order within each group.
  if (ChooseTag != FriendCheckTag::PassportFriend) std::ranges::sort(shown, {}, &CLS_FriendInfo::Uid);
  // Players with bRecom go last, and within both groups those online come first. For example, with
  // 7 and 5 online, 3 offline and 2 online with bRecom, the sort by id gives 2, 3, 5, 7 and this
  // one gives 5, 7, 3, 2.
  std::ranges::stable_sort(shown, {}, [](const CLS_FriendInfo& player) { return std::tuple(player.bRecom, !player.bOnline); });
  // Stays hidden while the list has no value, so the screen does not claim that a list is empty
  // before it is known.
  Txt_Empty.setActive(received && received->empty());
  Txt_Empty.say(ChooseTag == FriendCheckTag::Friend ? "Friend_None" : "Friend_Nobody");
  rows.show(
      std::move(shown), [this](SolFriendItem& row, const auto& player) { row.SetFriendItem(player, ChooseTag); },
      rows.switchTo(ChooseTag));
}

void Page_Friend::CreatePassportInvitePage() {
  awards.show(ConfigUtil::mConfigFriendAwardData, &SolFriendInviteFriend::InitInviteFriendData);
}

void Page_Friend::ShowRedDot() {
  constexpr glm::vec2 corner{62, 16};
  Com_LittleRedDot::Show(*this, Btn_Apply.node(), lordMisc()[EFlagBool::好友提示], 0, corner);
  Com_LittleRedDot::Show(*this, Btn_Friend.node(), lordMisc()[EFlagBool::好友体力提示], 0, corner);
}

void Page_Friend::followDots() {
  ShowRedDot();
  // One bit for each dot, so that the next line can tell which of them is new.
  const int dots = lordMisc()[EFlagBool::好友提示] + 2 * lordMisc()[EFlagBool::好友体力提示];
  // Keeps only bits that were not set before. From 1 to 3, the new bit is 2 and the lists are
  // requested. From 3 to 1, nothing is new and no request is sent.
  if (dots & ~std::exchange(dots_, dots)) GameMsgHandler::AskForFriendLists();
}

bool Page_Friend::giftWaits() const {
  const auto& friends = list(FriendCheckTag::Friend);
  // 1 is the state GiftWaits of SolFriendItem.cpp.
  return friends && std::ranges::count(*friends, 1, &CLS_FriendInfo::GiveState) > 0;
}

void Page_Friend::findPlayer() {
  const auto& friends = list(FriendCheckTag::Friend);
  // If the friends list has no value yet, the limit cannot be checked here and the dialog opens
  // anyway.
  if (friends && std::ssize(*friends) >= UIDataManager::constant(EGlobalId::好友上限))
    prompt(LanguageManager::GetResultTextByKey(EProtocolResult::好友数量达到上限));
  else MainManager::UI().open("Page_FriendFind");
}

void Page_Friend::ClickAll() {
  const auto& friends = list(FriendCheckTag::Friend);
  if (!friends) return;
  if (friends->empty()) prompt("Friend_None");
  else if (giftWaits()) send(C2G_Friend_Receive{.bAll = true});
  else send(C2G_Friend_Give{.bAll = true});
}

void Page_Friend::ClickApplyAll() {
  const auto& asking = list(FriendCheckTag::Apply);
  if (asking && !asking->empty()) send(C2G_Friend_Add{.bAgree = true, .bAll = true});
}
