#pragma once
// A short text that rises from its place, fades, and is gone after a second.
#include "ui/UIBase.h"

class Com_Prompt : public UIBase {
public:
  void SetPromptStr(const std::string& text);

private:
  Text Txt_Prompt{this, "Txt_Prompt"};
  Tran Tran_MovePos{this, "Tran_MovePos"};  // where it rises to
};
