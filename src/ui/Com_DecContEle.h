#pragma once
// A block of a tip's text, with or without a title. Its height follows its text.
#include "layouts/Com_DecContEle.h"

class Com_DecContEle : public layout::Com_DecContEle<> {
public:
  void AddText(std::string_view titleName, std::string_view content);  // text keys or texts
  void AddText(std::string_view content);
};
