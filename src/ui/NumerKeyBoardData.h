#pragma once
#include <functional>
#include <string>

#include "engine/node.h"

enum class EnumNumerType { NumerTypeInt = 0, NumerTypeFloat = 1 };  // decimal ones have at most two decimals

// What the number keypad is to be used for.
struct NumerKeyBoardData {
  using OnRefersh = std::function<void(const std::string& numer)>;

  EnumNumerType NumerType = EnumNumerType::NumerTypeInt;
  double MinNumer = 0, MaxNumer = 99;
  OnRefersh CallBack;       // after each key, with what was entered so far, within the bounds
  OnRefersh CloseCallBack;  // empty where nothing was entered
  Ref<Node> ParentObj;      // the field: the keypad stands above or below it
};
