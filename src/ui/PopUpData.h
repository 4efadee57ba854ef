#pragma once
#include <functional>
#include <memory>
#include <string>

enum class ePopUpType { TypeOKCancel = 0, TypeCancelOK = 1, TypeOK = 2, TypeCancel = 3, TypeGoto = 4, TypeNoButton = 5 };

// The content of a prompt. Each text can also be a text key, which LanguageManager translates.
struct PopUpData {
  std::string Text;
  std::string TextTitle;  // used only by the shop's prompt
  int commonIcon = 2;
  ePopUpType PopType = ePopUpType::TypeOK;
  std::function<void()> OKButtonClick, CancelButtonClick;
  std::function<void()> GoButtonClick;  // if set, the prompt shows a link
  std::string GoString;
  bool mCanBack = true;  // false: the player must answer; no cross, and Back doesn't close the prompt
  std::string ButtonOk;  // replaces the default caption of the OK button

  std::shared_ptr<const PopUpData> Covered;  // the prompt below this prompt; it reopens when this prompt closes
};
