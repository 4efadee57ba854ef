#pragma once
// Main screen of the game: the controls that are visible in the player's own city, in the clan's city and on the maps. Its parts
// are panels (CityPanel.h), each in its own file.
#include "features/city/CityPanel.h"
#include "layouts/Page_CityUI.h"
#include "ui/CityScreen.h"

struct BuildingMenu;

class Page_CityUI : public layout::Page_CityUI<CityScreen> {
public:
  Page_CityUI() : panels_(CityPanel::all(*this)) {}

  void RefreshUserData();  // refreshes the panels with the player's current data
  void RefreshCityUI() override;
  void ResetPlane() override;
  void SwitchPVP(bool show);  // shows or hides controls that aren't needed during a siege
  void OpenGameTips();        // shows a hint that points at the current task
  void HideGameTips();

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onUpdate() override;

private:
  std::vector<std::unique_ptr<CityPanel>> panels_;

  void followCamera();
  void showBuildingMenu(const BuildingMenu& menu);
};
