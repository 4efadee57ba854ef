/*
 * Draws a player and gives the two buttons the meaning that fits the list. SetFriendItem() stores
 * a copy of the data and the tag, and the click handlers use both later to choose what to send. A
 * click changes nothing in the row itself; captions and colours stay as they are until
 * SetFriendItem() is called again.
 */
#include "features/social/friends/SolFriendItem.h"

#include "app/CommonTool.h"
#include "data/LanguageManager.h"
#include "data/server_clock.h"
#include "handlers/Friend.h"
#include "net/send.h"
#include "sdk/chat_records.h"
#include "ui/OpenUIManager.h"
#include "ui/item_looks.h"

using LanguageManager::GetTextByKey;

namespace {

// Values of CLS_FriendInfo::GiveState. The numbers are fixed by the data, and Page_Friend also
// compares with 1.
enum GiveState { GiftWaits = 1, CanGive = 2, NoGift = 3 };

// Returns a text such as "3 days ago offline". Returns an empty text if the player was online less than a minute ago.
std::string since(DateTime last) {
  if (last == DateTime(0)) return GetTextByKey("LangFriend_19");  // no time is known for friends from the publisher's platform
  const auto span = UIDataManager::ServerDateTime() - last;
  const std::pair<int, const char*> parts[]{
      {span.Days(), "LangFriend_15"}, {span.Hours(), "LangFriend_16"}, {span.Minutes(), "LangFriend_17"}};
  // Only the largest unit that is not zero is shown: 2 days and 5 hours give the text for 2 days,
  // and 40 minutes give the text for 40 minutes.
  for (const auto& [count, unit] : parts)
    if (count > 0) return std::to_string(count) + GetTextByKey(unit) + GetTextByKey("LangFriend_19");
  return "";
}

struct Look {
  const char* caption;
  ButtonType type = ButtonType::yellow5;
  bool enabled = true;
};

void show(const Button& button, const Text& text, const Look& look) {
  CommonTool::SetString(*text, look.caption);
  UIDataManager::SetButtonToGrey(*button, look.type, look.enabled);
}

}  // namespace

void SolFriendItem::OnLoadedUIObj() {
  // The handlers are set once and read mData and mTag at the time of the click, so they stay right
  // when the row gets another player.
  setOnClick([this] { GameMsgHandler::GetPlayerData(mData.Uid); }, node());
  setOnClick([this] { ClickChatBtn(); }, Btn_Chat);
  setOnClick([this] { ClickGiveBtn(); }, Btn_Give);
}

void SolFriendItem::SetFriendItem(const CLS_FriendInfo& data, FriendCheckTag tag) {
  mData = data;
  mTag = tag;
  LordHead{Img_HeadFrame, Img_Head, Img_Vip}.show(data.HeadIndex, data.VipLevel);
  Txt_Name->setPlain(data.Name);
  Txt_Lv.show(data.Level);
  Txt_Desc->setPlain(data.Signature);
  showPresence();

  using enum ButtonType;
  Btn_Chat.setActive(tag != FriendCheckTag::PassportFriend);
  Btn_Give.setActive(tag == FriendCheckTag::Friend || tag == FriendCheckTag::Apply);
  switch (tag) {
    case FriendCheckTag::Friend: {
      const bool waits = data.GiveState == GiftWaits;
      show(Btn_Chat, Txt_Chat, {"LangTalk_04"});
      // State 1 gives a green button for taking the gift, state 2 a yellow one for giving, and
      // state 3 the caption for giving on a disabled button.
      show(Btn_Give, Txt_Give, {waits ? "LangFriend_20" : "LangFriend_21", waits ? green6 : yellow5, data.GiveState != NoGift});
      break;
    }
    case FriendCheckTag::Recom:
      // With bRecom set, the button is disabled and has another caption, so no further request can
      // be sent from it.
      show(Btn_Chat, Txt_Chat, {data.bRecom ? "LangFriend_22" : "LangFriend_09", data.bRecom ? green6 : yellow5, !data.bRecom});
      break;
    case FriendCheckTag::Apply:
      show(Btn_Chat, Txt_Chat, {"LangFriend_13"});
      show(Btn_Give, Txt_Give, {"LangFriend_14"});
      break;
    default: break;
  }
}

void SolFriendItem::showPresence() {
  constexpr Color green{143, 207, 138, 255}, grey{150, 150, 150, 255};
  const auto away = mData.bOnline ? "" : since(mData.LastTime);
  // An empty text stands for online. A player who left 40 seconds ago is therefore still shown as
  // online, in green.
  Txt_Online.show(away.empty() ? GetTextByKey("LangFriend_08") : away);
  Txt_Online->setColor(away.empty() ? green : grey);
}

void SolFriendItem::ClickChatBtn() {
  switch (mTag) {
    case FriendCheckTag::Friend:
      return MainManager::OpenUI().OpenChat(
          PopChatData{EChatRoomType::PRIAVATE, {.Puid = mData.Uid, .Name = mData.Name, .HeadIndex = mData.HeadIndex}});
    case FriendCheckTag::Recom: return send(C2G_Friend_Apply{.Uid = mData.Uid});
    // In the list of requests, this button refuses and the other one accepts.
    case FriendCheckTag::Apply: return send(C2G_Friend_Add{.bAgree = false, .Uid = mData.Uid});
    default: break;
  }
}

void SolFriendItem::ClickGiveBtn() {
  // The tag is checked first because GiveState matters only for friends. In state NoGift, nothing
  // is sent.
  if (mTag == FriendCheckTag::Apply) send(C2G_Friend_Add{.bAgree = true, .Uid = mData.Uid});
  else if (mData.GiveState == GiftWaits) send(C2G_Friend_Receive{.Uid = mData.Uid});
  else if (mData.GiveState == CanGive) send(C2G_Friend_Give{.Uid = mData.Uid});
}
