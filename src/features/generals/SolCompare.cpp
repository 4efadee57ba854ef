#include "features/generals/SolCompare.h"

#include "app/CommonTool.h"

void SolCompare::show(const Value& value) {
  CommonTool::SetString(*Txt_Name, value.name);
  Txt_Now->setText(std::to_string(value.now));
  Txt_Then->setText(std::to_string(value.then));
}

void showValues(Rows<SolCompare>& rows, std::initializer_list<SolCompare::Value> values) {
  rows.show(int(values.size()), [&](SolCompare& row, int index) { row.show(values.begin()[index]); });
}
