#pragma once
// An entry of a small menu.
#include "layouts/Com_DecTip.h"
#include "ui/RowAction.h"

class SolMoreOptionr : public layout::SolMoreOptionr<> {
public:
  void SetScreening(std::string name, std::function<void()> onClickBtn, bool last);

protected:
  void OnLoadedUIObj() override;

private:
  RowAction<> m_onClickBtn;
};
