#pragma once
// Menu entry in a tip (Com_DecTip), for example to sell a piece of equipment.
#include "layouts/Com_DecTip.h"
#include "ui/RowAction.h"

class SolMoreOptionr : public layout::SolMoreOptionr<> {
public:
  void SetScreening(std::string name, std::function<void()> onClickBtn, bool last);

private:
  RowAction<> m_onClickBtn{this, Btn_MoreOptionr};
};
