#pragma once
// Row in the list of the player's private conversations. Shows the other player.
#include "layouts/Page_Chat.h"
#include "sdk/chat_records.h"
#include "ui/RowAction.h"

class SolLastItem : public layout::SolLastItem<> {
public:
  RowAction<> tapped{this}, remove{this, Img_Remove};

  void SetData(const ChatPlayerInfo& data, bool chosen);
  void SetOnlineState(bool online) { ChangeSpriteToGray(*Img_Head, !online); }

  std::int64_t Puid = 0;
};
