#pragma once
// The screen over the fief, the main city and the maps. It is a frame: what the player sees of it are its panels, each in a file
// of its own (CityPanel.h).
#include "features/city/CityPanel.h"
#include "layouts/Page_CityUI.h"
#include "ui/CityScreen.h"

struct BuildingMenu;

class Page_CityUI : public layout::Page_CityUI<CityScreen> {
public:
  Page_CityUI() : panels_(CityPanel::all(*this)) {}

  void RefreshUserData();  // the player's data has changed
  void RefreshCityUI() override;
  void ResetPlane() override;
  void SwitchPVP(bool show);  // all that moves aside for a siege
  void OpenGameTips();        // points at the task in hand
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
