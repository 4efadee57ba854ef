#pragma once
// The offices of the country, from the lowest on: what each asks for, and what it brings.
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

struct ConfigCountryOfficial;

class SolClassInfo : public UIBase {
public:
  void InitData(const ConfigCountryOfficial& config);

private:
  Text Txt_ClassTitle{this, "Txt_ClassTitle"}, Txt_term1{this, "Txt_term1"}, Txt_term2{this, "Txt_term2"};
  Image Img_Symbol{this, "Img_Symbol"};  // the player's own
  AwardIcons Tran_AwardPos{this, "Tran_AwardPos"};
};

class CountryOffices : public UIBase {
public:
  void RefreshMilitaryOffice();

private:
  Tran Tran_ClassInfoPos{this, "Tran_ClassInfoPos"};
  RowTemplate<SolClassInfo> Sol_ClassInfo{this, "Sol_ClassInfo"};
  ScrollList<SolClassInfo> list_{*this,
                                 Tran_ClassInfoPos,
                                 Sol_ClassInfo,
                                 {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(370, 576)}};
};
