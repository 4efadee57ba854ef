#pragma once
// A short text that rises, fades, and disappears after a second.
#include "layouts/Com_Prompt.h"

class Com_Prompt : public layout::Com_Prompt<> {
public:
  void SetPromptStr(const std::string& text);
};
