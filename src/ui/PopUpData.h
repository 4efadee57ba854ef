#pragma once
#include <functional>
#include <memory>
#include <string>

enum class ePopUpType { TypeOKCancel = 0, TypeCancelOK = 1, TypeOK = 2, TypeCancel = 3, TypeGoto = 4, TypeNoButton = 5 };

// A prompt. Texts may be keys or ready texts.
struct PopUpData {
  std::string Text;
  std::string TextTitle;  // only the shop's prompt has one
  int commonIcon = 2;
  ePopUpType PopType = ePopUpType::TypeOK;
  std::function<void()> OKButtonClick, CancelButtonClick;
  std::function<void()> GoButtonClick;  // with one, the prompt has a link
  std::string GoString;
  bool mCanBack = true;  // the device's back key may close it
  std::string ButtonOk;  // in place of the usual caption

  std::shared_ptr<const PopUpData> Covered;  // a prompt that must be answered: it comes back when this one is closed
};
