#pragma once
// Chat screen: a room for all players, a room for the clan, and private conversations.
#include <array>

#include "features/social/chat/SolChatItem.h"
#include "features/social/chat/SolLastItem.h"
#include "features/social/chat/VoiceButton.h"
#include "layouts/Page_Chat.h"
#include "ui/ChoiceList.h"

class Page_Chat : public layout::Page_Chat<UIRefreshed<PopChatData>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const PopChatData& data) override;
  void onUpdate() override;

private:
  struct Tab {
    Tab(UIBase* owner, std::string_view button, std::string_view chosen, std::string_view caption)
        : button(owner, button), chosen(owner, chosen), caption(owner, caption) {}
    Button button;
    Image chosen;
    Text caption;
  };

  Tab world{this, "Tran_Tabs/Btn_World", "Tran_Tabs/Btn_World/Img_Choose", "Tran_Tabs/Btn_World/Txt_World"};
  Tab guild{this, "Tran_Tabs/Btn_Guild", "Tran_Tabs/Btn_Guild/Img_Choose", "Tran_Tabs/Btn_Guild/Txt_Guild"};
  Tab priv{this, "Tran_Tabs/Btn_Private", "Tran_Tabs/Btn_Private/Img_Choose", "Tran_Tabs/Btn_Private/Txt_Private"};
  const std::array<const Tab*, 3> tabs{&world, &guild, &priv};  // in the order of EChatRoomType
  ScrollList<SolChatItem> history{*this, Tran_ChatArea, Sol_ChatItem};
  ChoiceList<SolLastItem, ChatPlayerInfo, &ChatPlayerInfo::Puid> partners{*this, Tran_LastList, Sol_LastItem};
  Widget<VoiceButton> voice{this, "Tran_Say/Tran_Voice"};

  EChatRoomType eChatChannel = EChatRoomType::WORLD;
  std::int64_t partner = 0;            // id of the other player in the selected private conversation; 0: none
  std::vector<ChatMessage> mChatList;  // all messages of the selected chat
  bool isOutdated_ = false;            // true: messages have arrived that `mChatList` doesn't contain yet
  bool hasSpoken_ = false;             // true: one of them is the player's own
  bool isTouched_ = false;             // true if the last touch began on the list of messages

  void RefreshUi(EChatRoomType room);
  void redraw();
  void CreatScroll();
  void CreatPlayerScroll();
  void ClickPlayer(std::int64_t puid);
  void RemovePrivateChatMsg(std::int64_t puid);
  void BtnSendClick();
  void MessageSended(const ChatMessageState& state);
  void returnUnsentText();
  void received(const ChatMessage& message);
  bool isShown(const ChatMessage& message) const;
  bool isReadingOlder() const;

  std::string openChat() const;  // name of the open chat's room, or chat id of the partner
  struct Receiver {
    ChatMessage::Kind kind;
    std::string name;
  };
  // Returns the receiver of the next message. If the player can't write in the open chat, shows the reason and returns nullopt.
  std::optional<Receiver> receiver() const;
};
