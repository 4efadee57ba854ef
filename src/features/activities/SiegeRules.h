#pragma once
// The rules of sieges, step by step, each on a picture of its own.
#include "ui/ScrollList.h"

class SolGongItem : public UIBase {
public:
  void SetData(int index, const std::string& key);

private:
  Image Img_bg{this, "Image/Img_bg"};
  Text Txt_Dec{this, "Image/Img_bg/Txt_Dec"};
};

class SiegeRules : public UIBase {
public:
  void CreateGongChengScroll(std::string_view keys);  // joined by "|"

private:
  Tran Tran_Steps{this, "Tran_Steps"};
  RowTemplate<SolGongItem> Sol_GongItem{this, "Sol_GongItem"};
  ScrollList<SolGongItem> steps_{*this, Tran_Steps, Sol_GongItem, {.cellsize = glm::vec2(820, 260)}};
};
