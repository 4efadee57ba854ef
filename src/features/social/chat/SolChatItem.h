#pragma once
// Row for a message in the chat. The player's own messages are on the right.
#include "layouts/Page_Chat.h"
#include "sdk/chat_records.h"
#include "ui/UIBase.h"

class SolChatItem : public layout::SolChatItem<> {
public:
  void SetData(const ChatMessage& data, EChatRoomType room);
  void PlayCompleted();  // hides the icon that is visible while a voice message plays

protected:
  void OnLoadedUIObj() override;

private:
  struct Side {
    Side(UIBase* owner, std::string_view root, std::string_view icon, std::string_view name, std::string_view bubble,
         std::string_view text, std::string_view voice, std::string_view playing)
        : root(owner, root),
          icon(owner, icon),
          name(owner, name),
          bubble(owner, bubble),
          text(owner, text),
          voice(owner, voice),
          playing(owner, playing) {}
    Tran root;
    Image icon;
    Text name;
    Image bubble;
    Text text;
    Image voice, playing;                        // icon of a voice message, and the icon that is visible while the message plays
    Color defaultBubbleColor, defaultTextColor;  // from the layout file; links have other colours
  };
  Side left{this,
            "Tran_ChatLeft",
            "Tran_ChatLeft/Img_IconL",
            "Tran_ChatLeft/Txt_NameL",
            "Tran_ChatLeft/Img_content_L",
            "Tran_ChatLeft/Img_content_L/Txt_ChatL",
            "Tran_ChatLeft/Img_content_L/Img_VoiceL",
            "Tran_ChatLeft/Img_content_L/Img_frame_L"};
  Side right{this,
             "Tran_ChatRight",
             "Tran_ChatRight/Img_IconR",
             "Tran_ChatRight/Txt_NameR",
             "Tran_ChatRight/Img_content_R",
             "Tran_ChatRight/Img_content_R/Txt_ChatR",
             "Tran_ChatRight/Img_content_R/Img_VoiceR",
             "Tran_ChatRight/Img_content_R/Img_frame_R"};

  ChatMessage msgData;
  std::int64_t Uid = 0;  // player id of the sender

  bool isOwn() const;
  const Side& side() const { return isOwn() ? right : left; }
  void tapped();
  void ClickHead();
};
