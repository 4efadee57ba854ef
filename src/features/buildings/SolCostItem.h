#pragma once
// What repairing a wall or building its works takes of one thing. A tap on its icon tells what it is.
#include "protocol/core/ItemRecords.h"
#include "ui/UIBase.h"

class Com_PropIcon;

class SolCostItem : public UIBase {
public:
  void SetData(EAwardType type, std::int32_t id, const std::string& amount);

private:
  Tran Img_icon{this, "Img_icon"};
  Text Txt_name{this, "Txt_name"}, Txt_num{this, "Txt_num"};
  Ref<Com_PropIcon> icon_;
};
