#pragma once
// Lists the country's offices (official ranks for players), lowest first, with their requirements and awards.
#include "layouts/Page_Country.h"
#include "ui/ScrollList.h"

struct ConfigCountryOfficial;

class SolClassInfo : public layout::SolClassInfo<> {
public:
  void InitData(const ConfigCountryOfficial& config);
};

class CountryOffices : public layout::CountryOffices<> {
public:
  void RefreshMilitaryOffice();

private:
  ScrollList<SolClassInfo> list_{*this,
                                 Tran_ClassInfoPos,
                                 Sol_ClassInfo,
                                 {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(370, 576)}};
};
