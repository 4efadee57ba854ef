#include "features/social/friends/Page_Friend.h"

#include <algorithm>
#include <tuple>

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/tables/lord.h"
#include "handlers/Friend.h"
#include "net/send.h"
#include "protocol/core/player_flags.h"
#include "sdk/KestoSDK.h"
#include "ui/Com_GeneralPlayerInfo.h"
#include "ui/Com_LittleRedDot.h"

static const Screen<Page_Friend> screen;

void Page_Friend::OnLoadedUIObj() {
  const auto close = [this] { MainManager::UI().CloseUI(*this); };
  ShowTitle(*Tran_Hud, "LangFriend_01", close, {}, close);
  for (std::size_t tag = 0; tag < tabs.size(); ++tag) {
    if (!tabs[tag]) continue;
    (*tabs[tag])->changed.add(scope(), [this, tag](bool on) {
      if (on) choose(FriendCheckTag(tag));
    });
  }
  Btn_PassportFriend.setActive(false);
  Btn_InviteFriend.setActive(false);
  setOnClick([] { MainManager::UI().open("Page_FriendFind"); }, Btn_Add);
  setOnClick([this] { ClickAll(); }, Btn_All);
  setOnClick([this] { ClickApplyAll(); }, Btn_ApplyAll);
  Txt_Empty.setActive(false);
  Btn_Friend->setOn(true);

  listen([this](const G2C_Friend_List& answer) { received(FriendCheckTag::Friend, answer.ListItem); });
  listen([this](const G2C_Friend_ListRecommend& answer) { received(FriendCheckTag::Recom, answer.ListItem); });
  listen([this](const G2C_Friend_ListApply& answer) { received(FriendCheckTag::Apply, answer.ListItem); });
  listen<G2C_Friend_Apply>([this] { UpdateFriendData(); });
  listen<G2C_Friend_Add>([this] { UpdateFriendData(); });
  listen<G2C_Friend_Remove>([] { send(C2G_Friend_List{}); });
  listen([](const G2C_Friend_Give& answer) {
    MainManager::UI().setHurryPrompt(answer.total > 0 ? Util::StringFormat("LangIns190527_060", answer.total)
                                                      : "Friend_GivenToAll");
    send(C2G_Friend_List{});
  });
  listen([](const G2C_Friend_Receive& answer) {
    if (answer.total > 0) MainManager::UI().setHurryPrompt(Util::StringFormat("LangIns190527_038", answer.total));
    send(C2G_Friend_List{});
  });
  listen(DispatcherName::GMA_G2C_INFO_PUSHALL, [this] { ShowRedDot(); });
  Com_GeneralPlayerInfo::showOn(*this, *Img_info);

  send(C2G_Friend_Open{});
  UpdateFriendData();
}

void Page_Friend::refresh(const int& tag) {
  if (tag >= 0 && tag < int(tabs.size()) && tabs[std::size_t(tag)]) (*tabs[std::size_t(tag)])->setOn(true);
}

void Page_Friend::UpdateFriendData() {
  askPlatform();
  send(C2G_Friend_List{});
  send(C2G_Friend_ListApply{});
  send(C2G_Friend_ListRecommend{});
}

void Page_Friend::askPlatform() {
  if (AppMain::Instance().SDKType == ESDKType::None) return;
  KestoSDK::Instance().GetPassportGameFriends(
      [screen = Ref(*this)](const std::vector<KestoSDK::PassportFriendData>& friends) {
        Players players;
        for (const auto& each : friends)
          if (const auto id = parseLong(each.PlayerID))
            players.push_back({.Uid = *id, .Name = each.NickName, .bOnline = each.IsOnline});
        if (screen) screen->received(FriendCheckTag::PassportFriend, std::move(players));
      },
      [](KestoErrorType type, int, const std::string&) { logs::info("[KESTOSDK] : GetPassportGameFriends {}", nameOf(type)); });
}

void Page_Friend::received(FriendCheckTag tag, Players players) {
  if (tag != FriendCheckTag::PassportFriend) std::ranges::sort(players, {}, &CLS_FriendInfo::Uid);
  std::ranges::stable_sort(players, {}, [](const CLS_FriendInfo& player) { return std::tuple(player.bRecom, !player.bOnline); });
  if (tag == FriendCheckTag::Friend)
    Txt_Num.show(fmt::format("{}/{}", players.size(), UIDataManager::GetGlobalConfigData(EGlobalId::好友上限)));
  lists[std::size_t(tag)] = std::move(players);
  if (tag == ChooseTag) CreateScroll();
}

void Page_Friend::choose(FriendCheckTag tag) {
  ChooseTag = tag;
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
  const auto& shown = lists[std::size_t(ChooseTag)];
  Txt_All.say(giftWaits() ? "LangFriend_18" : "LangFriend_07");
  Txt_Empty.setActive(shown.empty() && Tran_Friend_Area->activeSelf());
  Txt_Empty.say(ChooseTag == FriendCheckTag::Friend ? "Friend_None" : "Friend_Nobody");
  rows.show(int(shown.size()), [this](SolFriendItem& row, int index) {
    row.SetFriendItem(lists[std::size_t(ChooseTag)][std::size_t(index)], ChooseTag);
  });
}

void Page_Friend::CreatePassportInvitePage() {
  awards.show(ConfigUtil::mConfigFriendAwardData, &SolFriendInviteFriend::InitInviteFriendData);
}

void Page_Friend::ShowRedDot() {
  constexpr glm::vec2 corner{62, 16};
  Com_LittleRedDot::Show(*this, Btn_Apply.node(), lordMisc()[EFlagBool::好友提示], 0, corner);
  Com_LittleRedDot::Show(*this, Btn_Friend.node(), lordMisc()[EFlagBool::好友体力提示], 0, corner);
}

bool Page_Friend::giftWaits() const {
  return std::ranges::any_of(lists[std::size_t(FriendCheckTag::Friend)],
                             [](const auto& player) { return player.GiveState == 1; });
}

void Page_Friend::ClickAll() {
  if (lists[std::size_t(FriendCheckTag::Friend)].empty()) MainManager::UI().setHurryPrompt("Friend_None");
  else if (giftWaits()) send(C2G_Friend_Receive{.bAll = true});
  else send(C2G_Friend_Give{.bAll = true});
}

void Page_Friend::ClickApplyAll() {
  if (!lists[std::size_t(FriendCheckTag::Apply)].empty()) send(C2G_Friend_Add{.bAgree = true, .bAll = true});
}
