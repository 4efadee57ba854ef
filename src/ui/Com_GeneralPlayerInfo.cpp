/*
 * Shows a player's card when the server sends his data, and handles its friend, block and chat
 * buttons. showOn() creates the card at the first answer and refills it through SetInfo() at later
 * ones. SetInfo() keeps the data in `player`, whose Puid the listeners use to pick the answers
 * that concern this card. The button handlers need the same data, so they must read it before
 * CloseGPinfo() clears it.
 */
#include "ui/Com_GeneralPlayerInfo.h"

#include <algorithm>
#include <utility>

#include "app/Util.h"
#include "data/countries.h"
#include "data/lord.h"
#include "engine/ui/plain.h"
#include "net/send.h"
#include "protocol/social/Friend.h"
#include "sdk/IMManager.h"
#include "stores/friend_lists.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

using LanguageManager::GetTextByKey;

void Com_GeneralPlayerInfo::showOn(UIBase& screen, Node& place) {
  screen.listen<G2C_Info_PlayerData>(
      [&screen, place = Ref(place), card = Ref<Com_GeneralPlayerInfo>()](const Payload& data) mutable {
        const auto* answer = data.get<G2C_Info_PlayerData>();
        if (!answer) return;
        // The lambda keeps the reference between calls, so later answers reuse the card, even a
        // closed one, which is only hidden. A new card is made only when the reference is empty.
        if (!card) card = MainManager::UI().createUI<Com_GeneralPlayerInfo>(screen, *place);
        card->SetInfo(answer->PlayerInfo, answer->bFriend, answer->bScreen);
      });
}

void Com_GeneralPlayerInfo::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_title, "player_info");
  setOnClick([this] { CloseGPinfo(); }, Btn_Close);
  setOnClick([this] { CloseGPinfo(); }, Img_ClosePlayerinfo);
  setOnClick([this] { Functionone(); }, Btn_functionone);
  setOnClick([this] { Functiontwo(); }, Btn_functiontwo);
  setOnClick([this] { Functionthree(); }, Btn_functionthree);
  listen([this](const G2C_Friend_Screen& answer) {
    // The chat service gets each answer, also one about another player. Only the button text
    // depends on whose card is shown.
    MainManager::Im().BlockUser(answer.Uid, answer.bScreen);
    if (answer.Uid == player.Puid) ChangeScreenBtn(answer.bScreen);
  });
  listen([this](const G2C_Friend_Apply& answer) {
    if (answer.Uid == player.Puid) ChangeFriendBtn(answer.bFriend);
  });
  listen<FriendsChanged>([this] {
    // While the friend list isn't there, the button keeps its state instead of treating the player
    // as a stranger.
    if (const auto& friends = FriendLists::Instance().friends)
      ChangeFriendBtn(std::ranges::count(*friends, player.Puid, &CLS_FriendInfo::Uid) > 0);
  });
}

void Com_GeneralPlayerInfo::SetInfo(const CLS_PlayerData& data, bool bFriend, bool bScreen) {
  player = data;
  LordHead{Img_headFrame, Img_head, Img_Vip}.show(data.HeadIndex, data.VipLevel);
  Txt_name->setPlain(data.Name);
  Txt_Puid.show(data.Puid);
  Txt_level.show(data.Level);
  Txt_PersonalSignature->setPlain(data.Signature.empty() ? GetTextByKey("Friend_info1") : data.Signature);
  Txt_Force->setPlain(data.GuildName.empty() ? GetTextByKey("Friend_info2") : data.GuildName);
  Img_address.show(UIDataManager::GetCountryIconNameByStateId(data.StateId));
  ChangeFriendBtn(bFriend);
  ChangeScreenBtn(bScreen);
  // The player can't befriend, block or message himself, so his own card has no buttons.
  Tran_Buttons.setActive(data.Puid != lord().Puid);
  showTeam();
  node().setActive(true);
}

void Com_GeneralPlayerInfo::showTeam() {
  constexpr int mainRow = 5;
  // Each call rebuilds the icons. The exchange empties the member first, so it never refers to an
  // icon that is being destroyed.
  for (const auto& icon : std::exchange(mWarriorIconlist, {})) icon->node().destroy();
  // The total starts at the player's score: a score of 1000 and two generals with 300 and 200 give
  // 1500.
  std::int64_t power = player.Score;
  for (const auto& [position, warrior] : player.DictArenaWarrior) {
    // Positions up to 5 go into the main row, 6 and above into the reinforcements.
    Node& row = position > mainRow ? *Tran_ReinforceScroll : *Tran_MainScroll;
    auto& icon = MainManager::UI().createUI<Com_HeroHeadIconBig>(*this, row);
    // The callback holds its own copy of `warrior`, because `player` can be replaced or cleared
    // later. The `{}` selects the overload with Marks, which adds level and stars but sets the
    // army marks with false; the next call sets them again with true.
    icon.SetHeroHeadIcon(warrior, [this, warrior, &icon](const auto&, Node&) { GPIWarriorClickEvert(warrior, icon); }, {});
    WarriorHelper::DoCheckInArmy(warrior, icon.Img_InArmy, icon.Img_InDefend, true);
    icon.SetChooseFrame(warrior.Id == chosen_);
    mWarriorIconlist.push_back(icon);
    power += warrior.CombatPower;
  }
  Txt_NOwjtx.setActive(player.DictArenaWarrior.empty());
  Txt_Grade.show(power);
}

void Com_GeneralPlayerInfo::GPIWarriorClickEvert(const CLS_WarriorInfo& warrior, const Com_HeroHeadIconBig& icon) {
  if (!warriorPopupWindow) warriorPopupWindow = MainManager::UI().createUI<Com_WarriorAttributeShow>(*this);
  warriorPopupWindow->SetWarriorInUi(warrior, *Tran_ShowPlayerDetails);
  chosen_ = warrior.Id;
  // Compares the addresses of the icons, so the frame moves to the tapped one and leaves the
  // others.
  for (const auto& each : mWarriorIconlist) each->SetChooseFrame(&*each == &icon);
}

void Com_GeneralPlayerInfo::CloseGPinfo() {
  // With the data cleared, a late answer about the former player no longer matches player.Puid and
  // can't change the buttons.
  player = {};
  chosen_ = 0;
  node().setActive(false);
}

void Com_GeneralPlayerInfo::ChangeFriendBtn(bool bFriend) {
  isFriend = bFriend;
  Txt_functionone.say(bFriend ? "Friend_delete" : "Friend_add");
}

void Com_GeneralPlayerInfo::ChangeScreenBtn(bool bScreen) {
  isScreen = bScreen;
  Txt_functiontwo.say(bScreen ? "Friend_info3" : "Friend_info4");
}

void Com_GeneralPlayerInfo::Functionone() {
  // The request goes out at once, but the button text changes only when the server's answer or a
  // new friend list arrives.
  if (!isFriend) return send(C2G_Friend_Apply{.Uid = player.Puid});
  MainManager::UI().ShowPopUp(Util::StringFormat("Friend_Isdelete", ui::plain(player.Name)), ePopUpType::TypeCancelOK,
                              [card = Ref(*this), uid = player.Puid] {
                                // `uid` is a copy, because the card can show another player, or
                                // none, by the time the popup is confirmed. `card` is checked
                                // because it may no longer exist.
                                send(C2G_Friend_Remove{.Uid = uid});
                                if (card) card->CloseGPinfo();
                              });
}

void Com_GeneralPlayerInfo::Functiontwo() {
  send(C2G_Friend_Screen{.Uid = player.Puid, .bScreen = !isScreen});
  CloseGPinfo();
}

void Com_GeneralPlayerInfo::Functionthree() {
  // Must be built before CloseGPinfo(), which empties `player`.
  const PopChatData chat{EChatRoomType::PRIAVATE, {.Puid = player.Puid, .Name = player.Name, .HeadIndex = player.HeadIndex}};
  CloseGPinfo();
  MainManager::OpenUI().OpenChat(chat);
}
