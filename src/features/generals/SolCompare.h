#pragma once
// A value as it is, and as it will be.
#include <initializer_list>

#include "ui/Rows.h"

class SolCompare : public UIBase {
public:
  struct Value {
    const char* name;  // a text key
    int now, then;
  };
  void show(const Value& value);

private:
  Text Txt_Name{this, "Txt_Name"}, Txt_Now{this, "Txt_Now"}, Txt_Then{this, "Txt_Then"};
};

void showValues(Rows<SolCompare>& rows, std::initializer_list<SolCompare::Value> values);
