#pragma once
// Panel that explains the rules of sieges in steps, each with its own picture.
#include "layouts/SiegeRules.h"
#include "ui/ScrollList.h"

class SolGongItem : public layout::SolGongItem<> {
public:
  void SetData(int index, const std::string& key);
};

class SiegeRules : public layout::SiegeRules<> {
public:
  void CreateGongChengScroll(std::string_view keys);  // text keys, separated by "|"

private:
  ScrollList<SolGongItem> steps_{*this, Tran_Steps, Sol_GongItem, {.cellsize = glm::vec2(820, 260)}};
};
