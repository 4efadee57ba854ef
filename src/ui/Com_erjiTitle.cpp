/*
 * Sets the title text and, if `fitParentSize` is true, stretches the node over its parent.
 */
#include "ui/Com_erjiTitle.h"

void Com_erjiTitle::SetTitleName(const Node&, std::string_view titelName, bool fitParentSize) {
  ChangeTitleName(titelName);
  if (fitParentSize) node().setRect(Rect::fill());
}

void Com_erjiTitle::ChangeTitleName(std::string_view titelName) { Txt_title_name.say(titelName); }
