#pragma once
// The screen over the fief, the main city and the maps. Its visible parts are panels, each in its own file (CityPanel.h).
#include "features/city/CityPanel.h"
#include "layouts/Page_CityUI.h"
#include "ui/CityScreen.h"

struct BuildingMenu;

class Page_CityUI : public layout::Page_CityUI<CityScreen> {
public:
  Page_CityUI() : panels_(CityPanel::all(*this)) {}

  void RefreshUserData();  // call this after the player's data has changed
  void RefreshCityUI() override;
  void ResetPlane() override;
  void SwitchPVP(bool show);  // shows or hides everything that a siege doesn't need
  void OpenGameTips();        // points at the current task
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
