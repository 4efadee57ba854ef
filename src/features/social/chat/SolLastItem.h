#pragma once
// Row for the partner of a private conversation.
#include "layouts/Page_Chat.h"
#include "sdk/chat_records.h"

class SolLastItem : public layout::SolLastItem<> {
public:
  void SetData(const ChatPlayerInfo& data, bool chosen);
  void SetOnlineState(bool online) { ChangeSpriteToGray(*Img_Head, !online); }

  std::int64_t Puid = 0;
};
