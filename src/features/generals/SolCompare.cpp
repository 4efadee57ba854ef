/*
 * Shows before-and-after values by handing each entry of a list to the show() of its own row.
 */
#include "features/generals/SolCompare.h"

void SolCompare::show(const Value& value) {
  Txt_Name.say(value.name);
  Txt_Now.show(value.now);
  Txt_Then.show(value.then);
}

void showValues(Rows<SolCompare>& rows, std::initializer_list<SolCompare::Value> values) { rows.show(values, &SolCompare::show); }
