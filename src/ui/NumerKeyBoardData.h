#pragma once
#include <functional>
#include <string>

#include "engine/node.h"

enum class EnumNumerType { NumerTypeInt = 0, NumerTypeFloat = 1 };  // Float allows two decimals

// The settings of the number keypad.
struct NumerKeyBoardData {
  using OnRefersh = std::function<void(const std::string& numer)>;

  EnumNumerType NumerType = EnumNumerType::NumerTypeInt;
  double MinNumer = 0, MaxNumer = 99;
  OnRefersh CallBack;       // runs after each key, with the number within its limits
  OnRefersh CloseCallBack;  // runs at the end; the text is empty if no key was pressed
  Ref<Node> ParentObj;      // the field beside which the keypad opens
};
