#pragma once
// The settings of the number keypad (Page_numerKeyBoard). NumberChooser and NumberPicker open the keypad by themselves.
#include <functional>
#include <string>

#include "engine/node.h"

enum class EnumNumerType { NumerTypeInt = 0, NumerTypeFloat = 1 };  // Float: up to two decimals

struct NumerKeyBoardData {
  using OnRefersh = std::function<void(const std::string& numer)>;

  EnumNumerType NumerType = EnumNumerType::NumerTypeInt;
  double MinNumer = 0, MaxNumer = 99;
  OnRefersh CallBack;       // runs after each key; `numer` lies between MinNumer and MaxNumer
  OnRefersh CloseCallBack;  // runs when the keypad closes, except by the device's back key; `numer` is "" if no key was pressed
  Ref<Node> ParentObj;      // the input field; the keypad opens above or below it
};
