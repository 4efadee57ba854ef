#pragma once
// A part of a tip's text, with a title or without. It is as high as its text.
#include "layouts/Com_DecContEle.h"

class Com_DecContEle : public layout::Com_DecContEle<> {
public:
  void AddText(std::string_view titleName, std::string_view content);  // keys or texts
  void AddText(std::string_view content);
};
