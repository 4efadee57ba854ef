#pragma once
// An award in a list of what a chest holds.
#include "protocol/core/ItemRecords.h"
#include "ui/UIBase.h"

class SolShowAwakeItem : public UIBase {
public:
  void SetShowAwakeItem(EAwardType type, std::int32_t id, std::int64_t num);

private:
  Image Img_ShowAwakeFrame{this, "Img_ShowAwakeFrame"}, Img_ShowAwakeIcon{this, "Img_ShowAwakeFrame/Img_ShowAwakeIcon"};
  Image Img_ShowAwakeFram{this, "Img_ShowAwakeFrame/Img_ShowAwakeFram"}, Img_Bound{this, "Img_Bound"};
  Text Txt_ShowAwakeName{this, "Txt_ShowAwakeName"}, Txt_ShowAwakeNum{this, "Txt_ShowAwakeNum"};
};
