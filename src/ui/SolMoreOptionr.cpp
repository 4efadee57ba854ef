/*
 * Fills one menu entry; the last entry hides Tran_Line.
 */
#include "ui/SolMoreOptionr.h"

void SolMoreOptionr::SetScreening(std::string name, std::function<void()> onClickBtn, bool last) {
  Txt_MoreOptionrName.show(std::move(name));
  m_onClickBtn = std::move(onClickBtn);
  Tran_Line.setActive(!last);
}
