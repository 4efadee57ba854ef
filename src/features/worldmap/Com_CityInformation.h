#pragma once
// Buttons over the city that the player has tapped on the world map.
#include "engine/task.h"
#include "features/worldmap/SolCityInformationBtn.h"
#include "layouts/Com_CityInformation.h"
#include "stores/MapCityData.h"
#include "ui/Rows.h"

class Com_CityInformation : public layout::Com_CityInformation<> {
public:
  void SetData(const MapCityData& cdata);
  void update();  // call it when cities have changed: the city may have a new holder, and so other buttons

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  Rows<SolCityInformationBtn> BtnList{Sol_CityInformationBtn};
  MapCityData cData;

  struct Choice {
    std::string_view name;
    std::function<void()> act;
  };
  Task<> moveIntoSight();
  void showChoices();
  std::vector<Choice> choices();
  bool canBeAttacked() const;

  void attack();
  // Returns true if the player can fight for the city. Otherwise tells him why he can't. `mass` is true if he wants to call his
  // clan to a siege.
  bool canFight(bool mass) const;
  void OpenForcesinTheWar();
  void OnStrategyMassBtnClick();
  void Btn_huichengClick();
};
