#pragma once
// Somebody with whom the player talks.
#include "sdk/chat_records.h"
#include "ui/UIBase.h"

class SolLastItem : public UIBase {
public:
  void SetData(const ChatPlayerInfo& data, bool chosen);
  void SetOnlineState(bool online) { ChangeSpriteToGray(*Img_Head, !online); }

  std::int64_t Puid = 0;
  Image Img_Remove{this, "Img_Remove"};

private:
  Image Img_choose{this, "Img_choose"}, Img_Head{this, "Img_Head"}, Img_Red{this, "Img_Red"};
  Text Txt_Name{this, "Txt_Name"};
};
