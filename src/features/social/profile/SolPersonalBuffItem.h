#pragma once
// A heading of the bonuses, or one of them.
#include "ui/UIBase.h"

class SolPersonalBuffItem : public UIBase {
public:
  void showTitle(const char* key);
  void showBuff(int id, float value);

private:
  Tran Tran_Title{this, "Tran_Title"}, Tran_Attribute{this, "Tran_Attribute"};
  Text Txt_TitleName{this, "Tran_Title/Txt_TitleName"}, Txt_BuffName{this, "Tran_Attribute/Txt_BuffName"};
  Text Txt_BuffNum{this, "Tran_Attribute/Txt_BuffNum"};
};
