#pragma once
// Row that compares a value before and after a change.
#include <initializer_list>

#include "layouts/SolCompare.h"
#include "ui/Rows.h"

class SolCompare : public layout::SolCompare<> {
public:
  struct Value {
    const char* name;  // text key
    int now, then;
  };
  void show(const Value& value);
};

void showValues(Rows<SolCompare>& rows, std::initializer_list<SolCompare::Value> values);
