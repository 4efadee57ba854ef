#pragma once
// The title of a window, or of a part of a screen. Screens make it with UIBase::ShowErjiTitle.
#include "ui/UIBase.h"

class Com_erjiTitle : public UIBase {
public:
  void SetTitleName(const Node& parent, std::string_view titelName, bool fitParentSize);
  void ChangeTitleName(std::string_view titelName);

private:
  Text Txt_title_name{this, "Txt_title_name"};
};
