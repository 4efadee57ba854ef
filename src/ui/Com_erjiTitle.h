#pragma once
// The title of a window or of a part of a screen. Screens create it with UIBase::ShowErjiTitle.
#include "layouts/Com_erjiTitle.h"

class Com_erjiTitle : public layout::Com_erjiTitle<> {
public:
  void SetTitleName(const Node& parent, std::string_view titelName, bool fitParentSize);
  void ChangeTitleName(std::string_view titelName);
};
