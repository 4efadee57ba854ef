#pragma once
// The content of a prompt, which UIManager::ShowPopUp opens. Each text can also be a text key, which LanguageManager translates.
#include <functional>
#include <memory>
#include <string>

#include "ui/EUI.h"

enum class ePopUpType { TypeOKCancel = 0, TypeCancelOK = 1, TypeOK = 2, TypeCancel = 3, TypeGoto = 4, TypeNoButton = 5 };

struct PopUpData {
  std::string Text;
  std::string TextTitle;  // the title; only Page_popUpShop shows it
  int commonIcon = 2;
  ePopUpType PopType = ePopUpType::TypeOK;
  std::function<void()> OKButtonClick, CancelButtonClick;
  std::function<void()> GoButtonClick;  // runs when the player taps the link in the message; null: no link
  std::string GoString;                 // text of the link
  bool mCanBack = true;                 // false: no close button, and the back key doesn't close the prompt
  std::string ButtonOk;                 // replaces the default caption of the OK button

  EUIDestroyType Destroy = EUIDestroyType::Destroy_Close;  // decides whether the prompt stays open when the scene changes
  // An earlier prompt, which reopens when the player has answered this prompt. Null: none.
  std::shared_ptr<const PopUpData> Covered;
};
