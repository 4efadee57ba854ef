#pragma once
// A block of text in a tip (Com_DecTip), with or without a title. The block is as high as its text.
#include "layouts/Com_DecContEle.h"

class Com_DecContEle : public layout::Com_DecContEle<> {
public:
  void AddText(std::string_view titleName, std::string_view content);  // both can be text keys
  void AddText(std::string_view content);
};
