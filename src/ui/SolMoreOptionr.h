#pragma once
// An entry of a small menu.
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class SolMoreOptionr : public UIBase {
public:
  void SetScreening(std::string name, std::function<void()> onClickBtn, bool last);

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_MoreOptionr{this, "Btn_MoreOptionr"};
  Text Txt_MoreOptionrName{this, "Btn_MoreOptionr/Txt_MoreOptionrName"};
  Tran Tran_Line{this, "Btn_MoreOptionr/Tran_Line"};  // between two entries

  RowAction<> m_onClickBtn;
};
