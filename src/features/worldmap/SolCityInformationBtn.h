#pragma once
// One thing that the player can do with the city that he has tapped.
#include "layouts/Com_CityInformation.h"
#include "ui/RowAction.h"

class SolCityInformationBtn : public layout::SolCityInformationBtn<> {
public:
  void SetData(std::string_view btnname, std::function<void()> tapped);  // its name is the key of its caption

protected:
  void OnLoadedUIObj() override;

private:
  RowAction<> tapped_;
};
