#pragma once
// All bonuses that the player has, under their headings.
#include "protocol/core/Buff.h"
#include "ui/ScrollList.h"

class SolPersonalBuffItem : public UIBase {
public:
  void showTitle(const char* key);
  void showBuff(int id, float value);

private:
  Tran Tran_Title{this, "Tran_Title"}, Tran_Attribute{this, "Tran_Attribute"};
  Text Txt_TitleName{this, "Tran_Title/Txt_TitleName"}, Txt_BuffName{this, "Tran_Attribute/Txt_BuffName"};
  Text Txt_BuffNum{this, "Tran_Attribute/Txt_BuffNum"};
};

class BuffList : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_BuffItem{this, "Tran_BuffItem"};
  RowTemplate<SolPersonalBuffItem> Sol_PersonalBuffItem{this, "Sol_PersonalBuffItem"};
  ScrollList<SolPersonalBuffItem> rows{*this, Tran_BuffItem, Sol_PersonalBuffItem};

  struct Entry {
    const char* title;  // of a heading, else none
    int id = 0;
    float value = 0;
  };
  std::vector<Entry> _dataList;

  void RefreshPersonalBuff(const G2C_Buff_InfoAll& answer);
};
